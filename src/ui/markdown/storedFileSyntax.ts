import type { Code, Extension, State, Tokenizer } from 'micromark-util-types';

type Place = 'name' | 'nameEnd' | 'idStart' | 'id' | 'escape' | 'idEnd' | 'title' | 'titleEnd';

const isSpace = (character: string) => character === ' ';
const isQuote = (character: string) => character === '"' || character === "'";

/** Where a character leads from the place before it; nothing where it must not stand. */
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

// Spares a long text without an end from being searched over and over.
const greatestLength = 1000;

// To the parser a tab is a negative number, and so is the end of a line; that of the text is null.
function characterOf(code: Code): string | undefined {
  if (code === null || code < -2) return undefined;
  return code < 0 ? ' ' : String.fromCharCode(code);
}

/**
 * `!PDF{leaflet.pdf}{12 "A leaflet"}` names a stored file and gives its id. It becomes what other
 * markdown has for a picture, with the id as its address.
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
