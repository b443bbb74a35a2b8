import type { DocumentNode } from 'graphql';
import type { ParseReply } from './parseReply';

declare const result: unique symbol;

/** A GraphQL document built by `resourceFactory`, tagged with its result type. */
export type ResourceDocument<Result = unknown> = DocumentNode & {
  readonly [result]?: Result;
  parseReply?: ParseReply;
};
