import { MarkdownRenderer } from '../../ui';

type Props = {
  value: string;
  styles?: { container?: string; media?: string };
};

/** A text of the resource library: markdown with pictures, films, recordings and files. */
export const MarkdownView = ({ value, styles }: Props) => (
  <MarkdownRenderer source={value} className={styles?.container} />
);
