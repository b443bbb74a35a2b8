/*
 * Parses a source file and collects the object literals that have both an `id` and a
 * `defaultMessage`. The visitor reaches objects at any depth, `readField` picks a property and
 * `literalText` evaluates it without running code.
 */
import { type ESTree, parseSync, Visitor } from 'vite';

export type SourceMessage = { id: string; text: string; file: string };

/** Returns the value of a string literal, or of several literals joined by `+`. */
function literalText(node: ESTree.Expression): string | undefined {
  switch (node.type) {
    case 'Literal':
      return typeof node.value === 'string' ? node.value : undefined;
    case 'TemplateLiteral':
      // Without expressions a template has exactly one quasi, whose cooked value has its escapes
      // resolved.
      return node.expressions.length === 0 ? (node.quasis[0]?.value.cooked ?? '') : undefined;
    case 'BinaryExpression': {
      if (node.left.type === 'PrivateIdentifier') return undefined;
      const [left, right] = [literalText(node.left), literalText(node.right)];
      // One part that isn't a literal makes the whole text unknown.
      return left === undefined || right === undefined ? undefined : left + right;
    }
    default:
      return undefined;
  }
}

function readField(record: ESTree.ObjectExpression, name: string): string | undefined {
  for (const property of record.properties) {
    // Spreads and quoted keys are passed over.
    if (property.type !== 'Property' || property.key.type !== 'Identifier') continue;
    if (property.key.name === name) return literalText(property.value);
  }
  return undefined;
}

/** Returns all message descriptors that a source file contains as object literals. */
export function extractMessages(file: string, source: string): SourceMessage[] {
  const messages: SourceMessage[] = [];
  new Visitor({
    ObjectExpression(record) {
      const id = readField(record, 'id');
      const text = readField(record, 'defaultMessage');
      // Other objects with an `id` are left out here.
      if (id !== undefined && text !== undefined) messages.push({ id, text, file });
    },
  }).visit(parseSync(file, source).program);
  return messages;
}
