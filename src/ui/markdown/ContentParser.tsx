/*
 * Maps the elements of a markdown text to the app's own typography, links and images.
 * `MarkdownText` parses the source and runs `kitElementsOnly`, which also receives the starting
 * heading level. The elements that come out are rendered through the `components` map. What the
 * plugin marks with `refusedElement` ends up in a component that renders nothing and logs a
 * warning.
 */
import { styled } from '@mui/material/styles';
import { type ReactNode, useEffect } from 'react';
import { useIntl } from 'react-intl';
import type { Components } from 'react-markdown';
import { KitLink } from '../buttons/KitLink';
import { safeLinkTarget } from '../buttons/safeLinkTarget';
import * as glyphs from '../icons/glyphs';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { linkMessages } from '../messages/linkMessages';
import { Heading1, Heading2, Heading3 } from '../text/Headings';
import { BodyText } from '../text/Paragraphs';
import { kitElementsOnly, refusedElement } from './kitElementsOnly';
import { FittingImage } from './MarkdownImage';
import { MarkdownText } from './MarkdownText';

const ExternalLinkIcon = styled(InheritColourIcon)({ marginInlineStart: 4 });

type LinkProps = { href?: string; title?: string; children?: ReactNode };

/**
 * Adds an icon, titled with the message about a new tab, to links whose target is of the kind
 * "web". A link without an `href`, or one for which `safeLinkTarget` returns nothing, is handed to
 * `KitLink` without the icon.
 */
function ContentLink({ href = '', title, children }: LinkProps) {
  const { formatMessage } = useIntl();
  const leavesApp = safeLinkTarget(href)?.kind === 'web';
  return (
    <KitLink to={href} title={title}>
      {children}
      {leavesApp && (
        <ExternalLinkIcon
          icon={glyphs.externalLink}
          size="xs"
          title={formatMessage(linkMessages.opensInNewTab)}
        />
      )}
    </KitLink>
  );
}

const ListItem = styled('li')(({ theme }) => ({
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
  lineHeight: '1.25rem',
}));

/**
 * Warns in an effect, so a new render with the same `content` does not repeat the message.
 */
function Refused({ content }: { content: string }) {
  useEffect(() => {
    console.warn(
      `Unsupported markdown used in ContentParser. Markdown used in relation to "${content}" is not supported`,
    );
  }, [content]);
  return null;
}

type TextProps = { children?: ReactNode };

/**
 * Kept outside the component so that the types stay the same between renders; new functions on
 * each render would make React remount the whole text. The headings and paragraphs need small
 * adapters, because the typography components take their content as `text` instead of `children`.
 */
const components = {
  h1: ({ children }: TextProps) => <Heading1 text={children} />,
  h2: ({ children }: TextProps) => <Heading2 text={children} />,
  h3: ({ children }: TextProps) => <Heading3 text={children} />,
  p: ({ children }: TextProps) => <BodyText text={children} />,
  li: ListItem,
  a: ContentLink,
  img: FittingImage,
  [refusedElement]: Refused,
} as Components;

type Props = {
  content: string;
  /** Heading level at which a markdown heading of level 1 is rendered. */
  startingHeadingLevel?: number;
};

/**
 * Renders a short markdown text with the typography components of `src/ui`, and omits elements for
 * which there is no such component.
 */
export const ContentParser = ({ content, startingHeadingLevel = 1 }: Props) => (
  <MarkdownText
    source={content}
    components={components}
    plugins={[[kitElementsOnly, { startingHeadingLevel }]]}
  />
);
