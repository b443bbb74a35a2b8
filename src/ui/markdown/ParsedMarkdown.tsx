/*
 * Turns markdown into React elements through react-markdown, adding just tables and strikethrough
 * to the basic syntax. The source passes the remark plugins, becomes an HTML tree, passes the
 * rehype plugins and is then drawn by the renderers.
 */
import { styled } from '@mui/material/styles';
import { gfmStrikethroughFromMarkdown } from 'mdast-util-gfm-strikethrough';
import { gfmTableFromMarkdown } from 'mdast-util-gfm-table';
import { gfmStrikethrough } from 'micromark-extension-gfm-strikethrough';
import { gfmTable } from 'micromark-extension-gfm-table';
import ReactMarkdown, { type Components, type Options } from 'react-markdown';
import { safeHref } from '@/core/safety';
import { ColumnName } from '../layout/FittingTable';
import { MarkdownTable } from './MarkdownTable';
import { safeImageSource } from './safeImageSource';
import { columnNameElement, tableColumnsPlugin } from './tableColumnsPlugin';
import { wholeTermsPlugin } from './wholeTermsPlugin';

type Plugins = NonNullable<Options['remarkPlugins']>;

// Only two extensions of GitHub Flavored Markdown. The complete set contains regular expressions
// that iPhones before 2023 cannot parse.
const tablesAndStrikethrough: Plugins[number] = function () {
  // This replaces extension lists that are already there, so the plugin must run before those that
  // append to them, as `markdownMediaRules` does.
  Object.assign(this.data(), {
    micromarkExtensions: [gfmTable(), gfmStrikethrough()],
    fromMarkdownExtensions: [gfmTableFromMarkdown(), gfmStrikethroughFromMarkdown()],
  });
};

const safeAddress = (address: string, attribute: string) =>
  attribute === 'src' ? safeImageSource(address) : safeHref(address);

/**
 * The caller's `components` are spread after these, so they win for the same tag name.
 */
const ownRenderers = {
  table: MarkdownTable,
  [columnNameElement]: ColumnName,
  pre: styled('pre')({ whiteSpace: 'pre-wrap' }),
} as Components;

export type ParsedMarkdownProps = {
  source: string;
  components: Components;
  plugins?: Plugins;
};

type Props = ParsedMarkdownProps & { htmlPlugins?: Plugins };

/** Renders HTML tags in the source as plain text, unless one of `htmlPlugins` parses them. */
export function ParsedMarkdown({ source, components, plugins = [], htmlPlugins = [] }: Props) {
  // `htmlPlugins` must come first: HTML tables have to be parsed before their columns can be
  // named, and sanitizing later would remove the column names and the nowrap styles.
  return (
    <ReactMarkdown
      components={{ ...ownRenderers, ...components }}
      remarkPlugins={[tablesAndStrikethrough, ...plugins]}
      rehypePlugins={[...htmlPlugins, tableColumnsPlugin, wholeTermsPlugin]}
      urlTransform={safeAddress}
    >
      {source}
    </ReactMarkdown>
  );
}
