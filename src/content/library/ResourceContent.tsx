/*
 * Joins the markdown of one composition with the cards built from the same props, with the layout
 * fixed to `image`.
 */
import { styled } from '@mui/material/styles';
import { MarkdownView } from '../markdownMedia';
import { readPageText } from './compositionTree';
import { TableOfContents, type TableOfContentsProps } from './TableOfContents';

/**
 * `MarkdownView` receives these class names and the selectors in `Text` match them, so both must
 * keep reading them from here.
 */
const styles = { container: 'page-text', media: 'page-media' };

const Text = styled('div')(({ theme }) => ({
  marginBlock: theme.spacing(2, 4),
  fontSize: '1rem',
  lineHeight: 1.5,
  [`& .${styles.container} > *`]: { marginBlock: '0 1.5em' },
  [`& .${styles.media}`]: { maxWidth: 600, marginInline: 'auto' },
}));

/** A page's own text, then the cards of its children. */
export function ResourceContent(props: Omit<TableOfContentsProps, 'layout'>) {
  const text = readPageText(props.composition);
  return (
    <>
      {text && (
        <Text>
          <MarkdownView value={text} styles={styles} />
        </Text>
      )}
      <TableOfContents {...props} layout="image" />
    </>
  );
}
