/*
 * Renders feed items as articles: a title, the publication date, then optional Markdown content
 * and a picture. The list component draws items in the order it is given, so a caller that wants
 * them ranked passes them through byPriority first, which sorts a copy and leaves the query's
 * array as it was.
 */
import { styled } from '@mui/material/styles';
import { Fragment, type ReactNode } from 'react';
import { LastUpdated } from '@/content/feedWidgets';
import { runtimeConfig } from '@/core/settings';
import { type FeedItem, feedPriorityWeight } from '@/feed';
import { Divider, MarkdownRenderer } from '@/ui';

const Title = styled('h2')(({ theme }) => ({
  margin: theme.spacing(0, 0, 0.5),
  color: theme.palette.text.primary,
  fontSize: '1.125rem',
  lineHeight: 1.3,
}));

const Content = styled(MarkdownRenderer)({
  marginBlock: '1em',
  '& ul, & ol': { marginInlineStart: '1em', paddingInlineStart: '0.25em' },
});

const Picture = styled('img')({ display: 'block', maxWidth: '100%', borderRadius: 8 });

const TitleLine = ({ children }: { children?: ReactNode }) => <Title>{children}</Title>;
/**
 * A Markdown title parses to a paragraph or, with a leading #, to a heading. Both become the same
 * h2, so each item keeps one heading of the same level.
 */
const titleRenderers = { paragraph: TitleLine, heading: TitleLine };

export function StatsFeedItemView({ item }: { item: FeedItem | undefined }) {
  // The item may be undefined, in which case nothing is drawn, not even an empty article.
  if (!item) return null;
  const { title, pubDate, content, media } = item;
  return (
    <article>
      {runtimeConfig.isEVApp ? (
        <Title>{title}</Title>
      ) : (
        <MarkdownRenderer source={title} escapeHtml={false} renderers={titleRenderers} />
      )}
      <LastUpdated dates={[pubDate]} />
      {content && <Content source={content} escapeHtml={false} openLinksInNewTab />}
      {media?.url && <Picture src={media.url} alt={media.alternativeText ?? ''} />}
    </article>
  );
}

/** Sorts the items by priority, highest first. Items of equal priority keep their order. */
export const byPriority = (items: readonly FeedItem[]) =>
  [...items].sort((one, other) => feedPriorityWeight(other) - feedPriorityWeight(one));

/**
 * The guid is the React key, so it must be unique within the list. Three items get two dividers.
 */
export const StatsFeedItems = ({ items }: { items: readonly FeedItem[] }) =>
  items.map((item, index) => (
    <Fragment key={item.guid}>
      {index > 0 && <Divider />}
      <StatsFeedItemView item={item} />
    </Fragment>
  ));
