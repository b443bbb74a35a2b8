/** One piece of editorial content: a card, an alert, an update, a status text. */
export type FeedItem = {
  id: number;
  /** Key of the data that the device stores about the item, such as when it was assigned. */
  guid: string;
  /** Id that all versions of the same content share. */
  contentId?: string | null;
  screen: string;
  title: string;
  /** Markdown. */
  content: string;
  /** An app path or an address that begins with "http". */
  link?: string | null;
  media?: { url: string; alternativeText?: string | null } | null;
  /** A region's code. An item without a region is for the whole country. */
  region?: string | null;
  priority?: 'critical' | 'urgent' | 'normal' | 'low' | null;
  pubDate: string;
  updated_at?: string | null;
  locale?: string;
  brand?: string | null;
  /** "draft", or absent once the item is published. */
  status?: string | null;
  categories?: FeedCategory[];
  author?: { name: string; profileImage?: { url: string } | null } | null;
  /** Each reference is a comma-separated list of audience tags. */
  audiences?: { reference: string }[];
};

type FeedCategory = { id: number; [field: string]: unknown };
