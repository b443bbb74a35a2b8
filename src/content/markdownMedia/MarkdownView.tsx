import { MarkdownRenderer } from '@/ui';
import { markdownMediaRules } from './markdownMediaRules';
import { StoredFile } from './StoredFile';

const rules = [markdownMediaRules];
const renderers = { img: StoredFile };

type Props = { value: string; className?: string };

/** A page of the resource library: words, with the pictures, films and files that belong to them. */
export const MarkdownView = ({ value, className }: Props) => (
  <MarkdownRenderer
    source={value}
    className={className}
    plugins={rules}
    renderers={renderers}
    openLinksInNewTab
  />
);
