import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';
import type { FeedItem } from '@/feed';
import { MarkdownRenderer } from '@/ui';
import { Languages } from '@/vocabulary';

const Title = styled('h2')(({ theme }) => ({
  margin: theme.spacing(0, 0, 2),
  color: theme.palette.text.primary,
  fontFamily: theme.typography.h2.fontFamily,
  fontSize: '1.5rem',
  lineHeight: 1.25,
  textWrap: 'balance',
}));

const AnnouncedTitle = (title: ComponentProps<typeof Title>) => <Title data-announced {...title} />;

const Block = styled('div')({ '&[dir="rtl"] li': { textAlign: 'right' } });

/**
 * The title and content of a recommendation, marked with the language of the feed item. Screen
 * readers read the title aloud as soon as it appears.
 */
export function RecommendationText({ item }: { item: FeedItem }) {
  const { title, content, locale } = item;
  return (
    <Block lang={locale} dir={locale && Languages.isRtl(locale) ? 'rtl' : undefined}>
      <MarkdownRenderer
        source={title}
        escapeHtml={false}
        renderers={{ paragraph: AnnouncedTitle }}
      />
      <MarkdownRenderer source={content} escapeHtml={false} openLinksInNewTab />
    </Block>
  );
}
