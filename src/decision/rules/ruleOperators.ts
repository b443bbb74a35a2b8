/*
 * Defines the operators that `parseRule` adds to jexl's grammar. Operands arrive evaluated. If one
 * side holds facts, the facts do the comparison themselves, and plain values go to `looselyEqual`
 * or `compare`.
 */
import { compare } from '../facts/compare';
import { Fact } from '../facts/fact';
import { Facts } from '../facts/facts';
import { looselyEqual } from './looselyEqual';

type Comparison = 'is' | 'lt' | 'gt' | 'lte' | 'gte';
type Operator = (left: unknown, right: unknown) => unknown;

/**
 * Gives the operator that keeps the meaning when the sides are swapped: `5 lt facts` is asked as
 * `facts gt 5`.
 */
const mirrored: Record<Comparison, Comparison> = {
  is: 'is',
  lt: 'gt',
  gt: 'lt',
  lte: 'gte',
  gte: 'lte',
};

/** Compares facts by their value. A collection matches if at least one of its facts does. */
const comparison =
  (operator: Comparison): Operator =>
  (left, right) => {
    if (holdsFacts(left)) return left[operator](right);
    if (holdsFacts(right)) return right[mirrored[operator]](left);
    return operator === 'is' ? looselyEqual(left, right) : compare[operator](left, right);
  };

export const ruleOperators: Record<string, Operator> = {
  // Without facts on the left, the three includes operators give false, and the right side is not
  // checked.
  includes: (left, right) => holdsFacts(left) && left.includesData(String(right)),
  'includes all': (left, right) => holdsFacts(left) && left.includesAll(readTexts(right)),
  'includes any': (left, right) => holdsFacts(left) && left.includesAny(readTexts(right)),
  is: comparison('is'),
  lt: comparison('lt'),
  gt: comparison('gt'),
  lte: comparison('lte'),
  gte: comparison('gte'),
  concat: (left, right) => {
    if (left instanceof Facts && right instanceof Facts) return left.concat(right);
    // `[1] concat [2, 3]` gives `[1, 2, 3]`, and `[1] concat 2` gives `[1, 2]`.
    if (Array.isArray(left)) return left.concat(right);
    if (typeof left === 'string') return left.concat(String(right));
    throw new Error('Only lists and texts can be joined by concat');
  },
};

function holdsFacts(operand: unknown): operand is Fact | Facts {
  return operand instanceof Fact || operand instanceof Facts;
}

function readTexts(operand: unknown): string[] {
  if (!Array.isArray(operand)) throw new Error('Expected a list of texts');
  return operand.map(String);
}
