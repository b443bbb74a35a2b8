/*
 * Builds GraphQL documents as plain syntax tree objects. Small helpers make names, types, values
 * and fields, which nest through selection sets. The result is wrapped either as a fragment on one
 * type or as an operation with one root field.
 */
import {
  type DocumentNode,
  type FieldNode,
  type InlineFragmentNode,
  Kind,
  type OperationTypeNode,
  type SelectionNode,
  type SelectionSetNode,
  type ValueNode,
  type VariableNode,
} from 'graphql';

// GraphQL documents are built from AST nodes, because the `gql` parser would add 8 kB to the first
// screen.

const nameNode = (value: string) => ({ kind: Kind.NAME, value }) as const;

const namedType = (name: string) => ({ kind: Kind.NAMED_TYPE, name: nameNode(name) }) as const;

const selectionSet = (selections: readonly SelectionNode[]): SelectionSetNode => ({
  kind: Kind.SELECTION_SET,
  selections,
});

/**
 * The name goes in without the dollar sign: "id" stands for what a query writes as $id.
 */
export const variableNode = (name: string): VariableNode => ({
  kind: Kind.VARIABLE,
  name: nameNode(name),
});

/** The node for a string, a boolean or an array of them. */
export function valueNode(value: unknown): ValueNode {
  if (Array.isArray(value)) return { kind: Kind.LIST, values: value.map(valueNode) };
  if (typeof value === 'boolean') return { kind: Kind.BOOLEAN, value };
  // Anything else becomes text: 5 turns into "5", and null into the string "null" rather than a
  // GraphQL null.
  return { kind: Kind.STRING, value: String(value) };
}

/**
 * Without selections the field is a leaf. Its arguments are ready-made nodes, so plain values must
 * go through `valueNode` first.
 */
export function field(
  name: string,
  selections?: readonly SelectionNode[],
  fieldArguments: Record<string, ValueNode> = {},
): FieldNode {
  return {
    kind: Kind.FIELD,
    name: nameNode(name),
    arguments: Object.entries(fieldArguments).map(([argument, value]) => ({
      kind: Kind.ARGUMENT,
      name: nameNode(argument),
      value,
    })),
    selectionSet: selections && selectionSet(selections),
  };
}

/**
 * The arrow function matters: passing `field` straight to `map` would hand it the index as its
 * selections.
 */
export const fields = (...names: string[]): FieldNode[] => names.map((name) => field(name));

/** An inline fragment: `... on Type { selections }`. */
export const onType = (type: string, selections: readonly SelectionNode[]): InlineFragmentNode => ({
  kind: Kind.INLINE_FRAGMENT,
  typeCondition: namedType(type),
  selectionSet: selectionSet(selections),
});

/**
 * The fragment's name derives from the type, so "Bundle" gives "BundleFragment".
 */
export const fragmentDocument = (
  type: string,
  selections: readonly SelectionNode[],
): DocumentNode => ({
  kind: Kind.DOCUMENT,
  definitions: [
    {
      kind: Kind.FRAGMENT_DEFINITION,
      name: nameNode(`${type}Fragment`),
      typeCondition: namedType(type),
      selectionSet: selectionSet(selections),
    },
  ],
});

/**
 * Each variable is declared as a nullable JSON, so one type fits all kinds of values and a
 * variable may be left out.
 */
export const operationDocument = (
  operation: OperationTypeNode,
  name: string,
  variables: readonly string[],
  root: FieldNode,
): DocumentNode => ({
  kind: Kind.DOCUMENT,
  definitions: [
    {
      kind: Kind.OPERATION_DEFINITION,
      operation,
      name: nameNode(name),
      variableDefinitions: variables.map((variable) => ({
        kind: Kind.VARIABLE_DEFINITION,
        variable: variableNode(variable),
        type: namedType('JSON'),
      })),
      selectionSet: selectionSet([root]),
    },
  ],
});
