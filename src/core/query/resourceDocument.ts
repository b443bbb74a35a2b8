import type { DocumentNode } from 'graphql';

declare const result: unique symbol;

/** What the builders of `resourceFactory` make of a definition; it knows what it answers. */
export type ResourceDocument<Result = unknown> = DocumentNode & { readonly [result]?: Result };
