import { styled } from '@mui/material/styles';
import { type ComponentType, memo, type ReactNode } from 'react';
import type { Components } from 'react-markdown';
import { MarkdownImage } from './MarkdownImage';
import { type LinkRules, LinkRulesContext, MarkdownLink } from './MarkdownLink';
import { MarkdownParagraph } from './MarkdownParagraph';
import { MarkdownText } from './MarkdownText';
import type { ParsedMarkdownProps } from './ParsedMarkdown';

const Root = styled('div')(({ theme }) => ({
  overflowWrap: 'break-word',
  '& li + li': { marginTop: theme.spacing(0.5) },
}));

const ownRenderers: Components = {
  a: MarkdownLink,
  img: MarkdownImage,
  p: MarkdownParagraph,
};

type Renderer = ComponentType<{ children?: ReactNode }>;

/** Components that replace the default ones, by element name or as `paragraph` and `heading`. */
type Renderers = Components & { paragraph?: Renderer; heading?: Renderer };

function toComponents({ paragraph, heading, ...elements }: Renderers): Components {
  return {
    ...ownRenderers,
    ...(paragraph && { p: paragraph }),
    ...(heading && {
      h1: heading,
      h2: heading,
      h3: heading,
      h4: heading,
      h5: heading,
      h6: heading,
    }),
    ...elements,
  };
}

type Props = LinkRules & {
  source: string;
  /** False renders HTML tags, except unsafe ones. Set it to false only for editorial content. */
  escapeHtml?: boolean;
  renderers?: Renderers;
  /** Remark plugins that extend the syntax. */
  plugins?: ParsedMarkdownProps['plugins'];
  className?: string;
};

export const MarkdownRenderer = memo(function MarkdownRenderer(props: Props) {
  const { source, escapeHtml = true, renderers = {}, plugins, className, ...linkRules } = props;
  return (
    <LinkRulesContext value={linkRules}>
      {/* Content may be in another language than the app, and so in another text direction. */}
      <Root className={className} dir="auto">
        <MarkdownText
          source={source}
          components={toComponents(renderers)}
          allowsHtml={!escapeHtml}
          plugins={plugins}
        />
      </Root>
    </LinkRulesContext>
  );
});
