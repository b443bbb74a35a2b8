import type { Question } from '../facts/question';

type Method = 'linkId' | 'syncId' | 'snomed' | 'source';
type Piece = { text: string; identifier?: string; method?: Method };

const lookup = /(?:"([^"]*)"|'([^']*)'|(\d+))\s*\|\s*(linkId|syncId|snomed|source)/g;

/** Splits the code of a rule into lookups of facts and the text between them. */
export function splitCodeWithLookup(code: string): Piece[] {
  const pieces: Piece[] = [];
  let end = 0;
  for (const match of code.matchAll(lookup)) {
    const [text, inDoubleQuotes, inQuotes, digits, method] = match;
    pieces.push({ text: code.slice(end, match.index) });
    pieces.push({
      text,
      identifier: inDoubleQuotes ?? inQuotes ?? digits,
      method: method as Method,
    });
    end = match.index + text.length;
  }
  pieces.push({ text: code.slice(end) });
  return pieces.filter(({ text }) => text);
}

/** Splits the code of a rule, and adds to each lookup the questions that it refers to. */
export function getReferencesFromCode(code: string, questions: readonly Question[]) {
  return splitCodeWithLookup(code).map(({ text, identifier, method }) =>
    identifier && method ? { text, resources: dslLookup(identifier, method, questions) } : { text },
  );
}

export function dslLookup(
  identifier: string,
  method: Method,
  questions: readonly Question[],
): Question[] {
  if (!identifier.trim()) return [];
  return questions.filter((question) => {
    switch (method) {
      case 'linkId':
        return question.linkId === identifier;
      case 'source':
        return `Question/${question.id}` === identifier;
      default:
        return question[method].some(({ code }) => code === identifier);
    }
  });
}
