import { gfmStrikethroughFromMarkdown } from 'mdast-util-gfm-strikethrough';
import { gfmTableFromMarkdown } from 'mdast-util-gfm-table';
import { gfmStrikethrough } from 'micromark-extension-gfm-strikethrough';
import { gfmTable } from 'micromark-extension-gfm-table';
import ReactMarkdown, { type Components, type Options } from 'react-markdown';
import rehypeRaw from 'rehype-raw';
import rehypeSanitize, { defaultSchema } from 'rehype-sanitize';
import { safeHref } from '../../core/safety';
import { safeImageSource } from './safeImageSource';

type Plugins = NonNullable<Options['remarkPlugins']>;

// The whole of GitHub's dialect would bring expressions that iPhones before 2023 cannot read.
const tablesAndStrikethrough: Plugins[number] = function () {
  Object.assign(this.data(), {
    micromarkExtensions: [gfmTable(), gfmStrikethrough()],
    fromMarkdownExtensions: [gfmTableFromMarkdown(), gfmStrikethroughFromMarkdown()],
  });
};

const allowedHtml = {
  ...defaultSchema,
  tagNames: [...(defaultSchema.tagNames ?? []), 'u'],
  protocols: {
    ...defaultSchema.protocols,
    href: ['http', 'https', 'mailto', 'tel', 'sms'],
    src: ['http', 'https', 'data'],
  },
};

const safeHtml: Options['rehypePlugins'] = [rehypeRaw, [rehypeSanitize, allowedHtml]];

const safeAddress = (address: string, attribute: string) =>
  attribute === 'src' ? safeImageSource(address) : safeHref(address);

export type ParsedMarkdownProps = {
  source: string;
  components: Components;
  /** Otherwise tags show as they were written. */
  allowsHtml?: boolean;
  plugins?: Plugins;
};

export function ParsedMarkdown(props: ParsedMarkdownProps) {
  const { source, components, allowsHtml, plugins = [] } = props;
  return (
    <ReactMarkdown
      components={components}
      remarkPlugins={[tablesAndStrikethrough, ...plugins]}
      rehypePlugins={allowsHtml ? safeHtml : undefined}
      urlTransform={safeAddress}
    >
      {source}
    </ReactMarkdown>
  );
}
