import { styled } from '@mui/material/styles';
import { type ComponentType, useEffect, useState } from 'react';
import { keepTermsWhole } from '@/core/language';
import { needsParser } from './needsParser';
import type { ParsedMarkdownProps } from './ParsedMarkdown';
import { removeMarkdown } from './removeMarkdown';

type Parser = ComponentType<ParsedMarkdownProps>;
type Syntax = 'markdown' | 'html';

// Loaded on demand, because the parsers are large. Most first screens need neither of them, and
// most texts contain no HTML.
const parsers: Record<Syntax, () => Promise<Parser>> = {
  markdown: async () => (await import('./ParsedMarkdown')).ParsedMarkdown,
  html: async () => (await import('./ParsedHtml')).ParsedHtml,
};

/** Loads the parser in advance, for a screen whose markdown must also render offline. */
export const preloadMarkdownParser = parsers.markdown;

const loaded: { [Name in Syntax]?: Parser } = {};

function useParser(syntax: Syntax | undefined) {
  const [, setLoadedSyntax] = useState<Syntax>();
  const parser = syntax && loaded[syntax];
  useEffect(() => {
    if (!syntax || parser) return;
    // If loading fails offline, the plain text stays, and the next markdown text tries to load
    // again.
    parsers[syntax]().then(
      (newParser) => {
        loaded[syntax] = newParser;
        setLoadedSyntax(syntax);
      },
      () => {},
    );
  }, [syntax, parser]);
  return parser;
}

const Waiting = styled('div')({ whiteSpace: 'pre-line' });

const paragraphsOf = (text: string) => text.split(/\n\s*\n/).filter((part) => part.trim());

function syntaxOf(source: string, allowsHtml: boolean): Syntax | undefined {
  if (!needsParser(source)) return undefined;
  return allowsHtml && source.includes('<') ? 'html' : 'markdown';
}

type Props = ParsedMarkdownProps & { allowsHtml?: boolean };

export function MarkdownText({ allowsHtml = false, ...text }: Props) {
  const { source, components } = text;
  const syntax = syntaxOf(source, allowsHtml);
  const Parser = useParser(syntax);
  if (Parser) return <Parser {...text} />;

  const Paragraph = components.p ?? 'p';
  const words = syntax ? removeMarkdown(source) : source;
  const paragraphs = paragraphsOf(words).map((paragraph, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs differ only in their position.
    <Paragraph key={place}>{keepTermsWhole(paragraph)}</Paragraph>
  ));
  // Keeps line breaks, so that the text has about the same height before and after parsing.
  return syntax ? <Waiting>{paragraphs}</Waiting> : paragraphs;
}
