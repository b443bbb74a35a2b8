import type { Code, Extension, State, Tokenizer } from 'micromark-util-types';

type Place = 'name' | 'nameEnd' | 'idStart' | 'id' | 'escape' | 'idEnd' | 'title' | 'titleEnd';

const isSpace = (character: string) => character === ' ';
const isQuote = (character: string) => character === '"' || character === "'";

/**
 * The state machine that reads a token such as `!PDF{leaflet.pdf}{12}`. Each state has a function
 * that returns the next state for a character, or undefined if the character is not allowed.
 */
const places: Record<Place, (character: string) => Place | 'end' | undefined> = {
  name: (character) => (character === '}' ? 'nameEnd' : 'name'),
  nameEnd: (character) => (character === '{' ? 'idStart' : places.name(character)),
  idStart(character) {
    if (isSpace(character) || character === '<') return 'idStart';
    return character === '}' || character === '>' ? undefined : places.id(character);
  },
  id(character) {
    if (character === '}') return 'end';
    if (isSpace(character) || character === '>') return 'idEnd';
    return character === '\\' ? 'escape' : 'id';
  },
  escape: () => 'id',
  idEnd(character) {
    if (character === '}') return 'end';
    if (isQuote(character)) return 'title';
    return isSpace(character) ? 'idEnd' : undefined;
  },
  title: (character) => (isQuote(character) ? 'titleEnd' : 'title'),
  titleEnd(character) {
    if (character === '}') return 'end';
    return isSpace(character) ? 'titleEnd' : places.title(character);
  },
};

const exclamationMark = 33;
const openings = ['!IMG{', '!AUD{', '!VID{', '!PDF{'];

// Maximum length of a token. It limits the search for a closing brace in a long text.
const greatestLength = 1000;

// The parser encodes the end of the text as null, line endings as -5 to -3, and tabs as -2 and -1.
function characterOf(code: Code): string | undefined {
  if (code === null || code < -2) return undefined;
  return code < 0 ? ' ' : String.fromCharCode(code);
}

/**
 * Parses a token such as `!PDF{leaflet.pdf}{12 "A leaflet"}`, which holds the name and the id of a
 * stored file, as a markdown image whose URL is that id.
 */
const tokenize: Tokenizer = (effects, ok, nok) => {
  let opening = '';
  let place: Place = 'name';
  let length = 0;

  const inOpening: State = (code) => {
    opening += characterOf(code);
    if (!openings.some((known) => known.startsWith(opening))) return nok(code);
    effects.consume(code);
    return openings.includes(opening) ? inBraces : inOpening;
  };

  const inBraces: State = (code) => {
    const character = characterOf(code);
    const next = character && places[place](character);
    length += 1;
    if (!next || length > greatestLength) return nok(code);

    const wasInId = place === 'id' || place === 'escape';
    const isInId = next === 'id' || next === 'escape';
    if (isInId && !wasInId) {
      effects.exit('resourceMarker');
      effects.enter('resourceDestinationString');
      effects.enter('data');
    }
    if (wasInId && !isInId) {
      effects.exit('data');
      effects.exit('resourceDestinationString');
      effects.enter('resourceMarker');
    }
    effects.consume(code);
    if (next !== 'end') {
      place = next;
      return inBraces;
    }
    effects.exit('resourceMarker');
    effects.exit('image');
    return ok;
  };

  return (code) => {
    effects.enter('image');
    effects.enter('resourceMarker');
    return inOpening(code);
  };
};

export const storedFileSyntax: Extension = {
  text: { [exclamationMark]: { name: 'storedFile', tokenize } },
  disable: { null: ['labelStartImage', 'headingAtx'] },
};
