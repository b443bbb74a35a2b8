// Only jexl's parser is used and typed here. `evaluateRule` replaces its evaluation.

declare module 'jexl/dist/grammar.js' {
  export type Element = {
    type: string;
    precedence?: number;
    /**
     * Optional because punctuation such as a bracket has no function to apply. `evaluateRule`
     * therefore calls it with `?.`.
     */
    eval?: (...operands: unknown[]) => unknown;
  };
  export type Grammar = { elements: Record<string, Element> };
  export function getGrammar(): Grammar;
}

declare module 'jexl/dist/Lexer.js' {
  import type { Grammar } from 'jexl/dist/grammar.js';

  export default class Lexer {
    constructor(grammar: Grammar);
    tokenize(text: string): { type: string }[];
  }
}

declare module 'jexl/dist/parser/Parser.js' {
  import type { Grammar } from 'jexl/dist/grammar.js';

  export default class Parser {
    constructor(grammar: Grammar);
    addTokens(tokens: { type: string }[]): void;
    /**
     * The tree comes back untyped. `parseRule` casts it to `RuleNode` with no check at runtime.
     */
    complete(): unknown;
  }
}
