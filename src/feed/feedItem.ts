/** One piece of editorial content: a card, an alert, an update, a status text. */
export type FeedItem = {
  id: number;
  /** Key under which the device stores its own data about the item, such as its assignment. */
  guid: string;
  /** The same for all versions of one content. */
  contentId?: string | null;
  screen: string;
  title: string;
  /** Markdown. */
  content: string;
  /** An app path or an address that begins with "http". */
  link?: string | null;
  media?: { url: string; alternativeText?: string | null } | null;
  /** A region's code; the whole country when absent. */
  region?: string | null;
  priority?: 'critical' | 'urgent' | 'normal' | 'low' | null;
  pubDate: string;
  updated_at?: string | null;
  locale?: string;
  brand?: string | null;
  /** Absent once published. */
  status?: string | null;
  categories?: FeedCategory[];
  author?: { name: string; profileImage?: { url: string } | null } | null;
  /** Each reference is a comma-separated list of audience tags. */
  audiences?: { reference: string }[];
};

type FeedCategory = { id: number; [field: string]: unknown };
