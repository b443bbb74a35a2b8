import { type ComponentProps, useMemo } from 'react';
import { MarkdownRenderer, type MarkdownRules, markdownMediaRules } from '@/ui';
import { StoredFile } from './StoredFile';

type Props = {
  value: string;
  /** Class names, for the whole text and for each media element. */
  styles?: { container?: string; media?: string };
  /** Applied after the default rules. */
  rules?: MarkdownRules;
  /** Replaces `markdownMediaRules`. */
  customDefaultRules?: MarkdownRules;
};

/** A page of the resource library: text, with the pictures, films and files that belong to it. */
export function MarkdownView({ value, styles = {}, rules, customDefaultRules }: Props) {
  const { container, media } = styles;
  // Memoised: new rules would parse the text again, and a new renderer would restart every player.
  const syntax = useMemo(() => {
    const img = (file: ComponentProps<typeof StoredFile>) => (
      <StoredFile {...file} className={media} />
    );
    return {
      plugins: [customDefaultRules ?? markdownMediaRules, ...(rules ? [rules] : [])],
      renderers: { img },
    };
  }, [customDefaultRules, rules, media]);
  return <MarkdownRenderer source={value} className={container} {...syntax} openLinksInNewTab />;
}
