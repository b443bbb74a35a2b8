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

/** Renders markdown that contains HTML, and removes all HTML that is not in `allowedHtml`. */
export const ParsedHtml = (props: ParsedMarkdownProps) => (
  <ParsedMarkdown {...props} htmlPlugins={[rehypeRaw, [rehypeSanitize, allowedHtml]]} />
);
