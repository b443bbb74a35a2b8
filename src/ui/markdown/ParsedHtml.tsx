import rehypeRaw from 'rehype-raw';
import rehypeSanitize, { defaultSchema } from 'rehype-sanitize';
import { ParsedMarkdown, type ParsedMarkdownProps } from './ParsedMarkdown';

const allowedHtml = {
  ...defaultSchema,
  tagNames: [...(defaultSchema.tagNames ?? []), 'u'],
  protocols: {
    ...defaultSchema.protocols,
    href: ['http', 'https', 'mailto', 'tel', 'sms'],
    src: ['http', 'https', 'data'],
  },
};

/** Markdown with HTML in it, of which nothing but the allowed elements is left. */
export const ParsedHtml = (props: ParsedMarkdownProps) => (
  <ParsedMarkdown {...props} htmlPlugins={[rehypeRaw, [rehypeSanitize, allowedHtml]]} />
);
