import { Children, type ReactNode } from 'react';

const hyphenatedTerm = /(\b[A-Za-z\d]+(?:-\d+)+\b)/;

/**
 * Splits a text at terms in which no line may break, such as "9-1-1" and "COVID-19". The terms stand
 * at the odd places of the result.
 */
export const splitAtTerms = (text: string): string[] => text.split(hyphenatedTerm);

/** CSS keeps the terms whole, because other characters would hinder searching and copying. */
const termStyle = { whiteSpace: 'nowrap' } as const;

export function keepTermsWhole(text: ReactNode): ReactNode {
  const parts = typeof text === 'string' ? splitAtTerms(text) : [];
  if (parts.length < 2) return text;
  // One element around the whole text, since a flex container would lay out each part by itself.
  return (
    <span>
      {parts.map((part, place) =>
        place % 2 ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: parts differ only in their position.
          <span key={place} style={termStyle}>
            {part}
          </span>
        ) : (
          part
        ),
      )}
    </span>
  );
}

/** Renders the texts of all messages. */
export const MessageText = ({ children }: { children?: ReactNode }) =>
  typeof children === 'string' ? keepTermsWhole(children) : Children.map(children, keepTermsWhole);
