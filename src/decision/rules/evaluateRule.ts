import { Fact } from '../facts/fact';
import { Facts } from '../facts/facts';
import { operators, type RuleNode } from './parseRule';
import { applyTransform } from './ruleTransforms';

type Scope = { facts: Facts; context: Readonly<Record<string, unknown>> };

/**
 * Evaluates a parsed rule. Rules are not trusted: they can read the facts and the context and use
 * our operators and transforms, but cannot call functions or read inherited properties.
 */
export function evaluateRule(rule: RuleNode, scope: Scope): unknown {
  const evaluate = (node: RuleNode) => evaluateRule(node, scope);

  switch (rule.type) {
    case 'Literal':
      return rule.value;
    case 'ArrayLiteral':
      return rule.value.map(evaluate);
    case 'ObjectLiteral':
      return Object.fromEntries(
        Object.entries(rule.value).map(([key, node]) => [key, evaluate(node)]),
      );
    case 'Identifier':
      if (!rule.from) return readVariable(scope, rule.value);
      return readMember(firstOf(evaluate(rule.from)), rule.value);
    case 'FilterExpression':
      if (rule.relative) throw new Error('A rule cannot filter a list');
      return readMember(asList(evaluate(rule.subject)), String(evaluate(rule.expr)));
    case 'UnaryExpression':
      return operators[rule.operator]?.eval?.(evaluate(rule.right));
    case 'BinaryExpression':
      if (rule.operator === '&&') return evaluate(rule.left) && evaluate(rule.right);
      if (rule.operator === '||') return evaluate(rule.left) || evaluate(rule.right);
      return operators[rule.operator]?.eval?.(evaluate(rule.left), evaluate(rule.right));
    case 'ConditionalExpression': {
      const test = evaluate(rule.test);
      if (!test) return evaluate(rule.alternate);
      return rule.consequent ? evaluate(rule.consequent) : test;
    }
    case 'FunctionCall':
      if (rule.pool !== 'transforms') throw new Error(`A rule cannot call ${rule.name}`);
      return applyTransform(rule.name, scope.facts, rule.args.map(evaluate));
  }
}

/** The grammar has no literals for null and undefined, and reads them as variables. */
const constants: Scope['context'] = { null: null, undefined };

function readVariable({ context }: Scope, name: string): unknown {
  if (Object.hasOwn(context, name)) return context[name];
  if (Object.hasOwn(constants, name)) return constants[name];
  throw new Error(`Unknown variable ${name}`);
}

/** For an array or a collection of facts, members are read from the first element. */
function firstOf(value: unknown): unknown {
  const list = asList(value);
  return Array.isArray(list) ? list[0] : list;
}

function asList(value: unknown): unknown {
  return value instanceof Facts ? [...value] : value;
}

function readMember(target: unknown, name: string): unknown {
  if (target === null || target === undefined) return undefined;
  if (target instanceof Fact) {
    return Fact.fields.includes(name) ? target[name as keyof Fact] : undefined;
  }
  return Object.hasOwn(Object(target), name) ? target[name as keyof typeof target] : undefined;
}
