import { styled } from '@mui/material/styles';
import { useEffect, useState } from 'react';
import { needsParser } from './needsParser';
import type { ParsedMarkdown, ParsedMarkdownProps } from './ParsedMarkdown';
import { removeMarkdown } from './removeMarkdown';

// The parser is large, and most first screens do without it.
let loadedParser: typeof ParsedMarkdown | undefined;

async function loadParser() {
  loadedParser ??= (await import('./ParsedMarkdown')).ParsedMarkdown;
  return loadedParser;
}

function useParser(isNeeded: boolean) {
  const [parser, setParser] = useState(() => loadedParser);
  useEffect(() => {
    if (!isNeeded || parser) return;
    // Without a network the words alone stay, and the next text tries again.
    loadParser().then(
      (loaded) => setParser(() => loaded),
      () => {},
    );
  }, [isNeeded, parser]);
  return isNeeded ? parser : undefined;
}

const Waiting = styled('div')({ whiteSpace: 'pre-line' });

const paragraphsOf = (text: string) => text.split(/\n\s*\n/).filter((part) => part.trim());

export function MarkdownText(props: ParsedMarkdownProps) {
  const { source, components } = props;
  const isMarkdown = needsParser(source);
  const Parser = useParser(isMarkdown);
  if (Parser) return <Parser {...props} />;

  const Paragraph = components.p ?? 'p';
  const words = isMarkdown ? removeMarkdown(source) : source;
  const paragraphs = paragraphsOf(words).map((text, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs have nothing but their order.
    <Paragraph key={place}>{text}</Paragraph>
  ));
  // As tall as the finished text will be, so that nothing jumps.
  return isMarkdown ? <Waiting>{paragraphs}</Waiting> : paragraphs;
}
