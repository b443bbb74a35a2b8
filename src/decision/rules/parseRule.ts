/*
 * Turns the text of a rule into the tree that `evaluateRule` walks. The word operators are added
 * to jexl's grammar once, when the module loads. The lexer, the parsers and `operators` share that
 * one grammar object, so an operator that parses is also found at evaluation.
 */
import { getGrammar } from 'jexl/dist/grammar.js';
import Lexer from 'jexl/dist/Lexer.js';
import Parser from 'jexl/dist/parser/Parser.js';
import { ruleOperators } from './ruleOperators';

export type RuleNode =
  | { type: 'Literal'; value: unknown }
  | { type: 'ArrayLiteral'; value: RuleNode[] }
  | { type: 'Identifier'; value: string; from?: RuleNode; relative?: boolean }
  | { type: 'FilterExpression'; subject: RuleNode; expr: RuleNode; relative: boolean }
  | { type: 'UnaryExpression'; operator: string; right: RuleNode }
  | { type: 'BinaryExpression'; operator: string; left: RuleNode; right: RuleNode }
  | { type: 'ConditionalExpression'; test: RuleNode; consequent?: RuleNode; alternate: RuleNode }
  | { type: 'FunctionCall'; pool: 'functions' | 'transforms'; name: string; args: RuleNode[] }
  | { type: 'ObjectLiteral'; value: Record<string, RuleNode> };

const grammar = getGrammar();
// Because these bind tightest, `a gt 2 + 1` is read as `(a gt 2) + 1`. A sum on the right needs
// brackets.
for (const [name, operator] of Object.entries(ruleOperators)) {
  // Higher than the precedence of all of jexl's own operators.
  grammar.elements[name] = { type: 'binaryOp', precedence: 100, eval: operator };
}

export const operators = grammar.elements;

const lexer = new Lexer(grammar);
const parsed = new Map<string, RuleNode>();

/** Parses a rule. The result is cached, since the same rules run at each submit. */
export function parseRule(text: string): RuleNode {
  const known = parsed.get(text);
  // Callers share this tree, so they must not change it.
  if (known) return known;

  // A parser holds the state of one expression, so each new text gets its own.
  const parser = new Parser(grammar);
  parser.addTokens(lexer.tokenize(text));
  const rule = parser.complete() as RuleNode;
  parsed.set(text, rule);
  return rule;
}
