import type { FeedItem } from '@/feed';
import { type Glyph, glyphs, InheritColourIcon } from '@/ui';

type Row = { starts: string; icon: Glyph; bold?: Glyph };

// The icon comes from the first row whose `starts` is the beginning of an item's link.
const rows: readonly Row[] = [
  { starts: '/home', icon: glyphs.home, bold: glyphs.homeSolid },
  { starts: '/updates', icon: glyphs.rssSquare, bold: glyphs.rssSquareSolid },
  { starts: '/stats', icon: glyphs.chartLine, bold: glyphs.chartLineSolid },
  { starts: '/resources', icon: glyphs.bookOpen, bold: glyphs.bookOpenSolid },
  { starts: '/selfcheck', icon: glyphs.diagnoses, bold: glyphs.diagnosesSolid },
  { starts: '/action', icon: glyphs.diagnoses, bold: glyphs.diagnosesSolid },
  { starts: '/settings', icon: glyphs.cog },
  { starts: '/travelStatus', icon: glyphs.passport },
  { starts: '/kindness', icon: glyphs.heart, bold: glyphs.heartSolid },
  { starts: 'http', icon: glyphs.externalLink },
];

type Props = { item?: Pick<FeedItem, 'link'> | null; bold?: boolean };

/** Icon for the part of the app that an item's link opens, or for an external site. */
export function FeedLinkIcon({ item, bold }: Props) {
  const row = rows.find(({ starts }) => item?.link?.startsWith(starts));
  if (!row) return null;
  return <InheritColourIcon icon={(bold && row.bold) || row.icon} style={{ fontSize: '0.8em' }} />;
}
