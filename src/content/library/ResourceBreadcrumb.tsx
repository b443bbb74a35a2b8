/*
 * Turns the ordered pages of a trail into a navigation landmark, with links for the ancestors and
 * plain text for the last entry. The caller supplies the function that makes a URL from an id.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import type { RawComposition } from '@/fhir';
import { resourceSharingMessages } from '@/shell/sharing';
import { KitLink, KitText } from '@/ui';

const Trail = styled('ol')(({ theme }) => ({
  margin: theme.spacing(2, 0, 1),
  padding: 0,
  fontSize: '0.875rem',
  lineHeight: '1.5rem',
  '& li': { display: 'inline' },
}));

type Props = {
  /** The pages from the library's root to the current page. */
  compositionTree: readonly RawComposition[];
  buildCompositionUrl: (id: string) => string;
};

export function ResourceBreadcrumb({ compositionTree, buildCompositionUrl }: Props) {
  const { formatMessage } = useIntl();
  // A trail of one page, such as the library's root, has no ancestor to link to. An empty trail
  // ends here too.
  if (compositionTree.length < 2) return null;
  return (
    <nav aria-label={formatMessage(resourceSharingMessages.breadcrumb)}>
      <Trail>
        {compositionTree.slice(0, -1).map(({ id = '', title }) => (
          <li key={id}>
            <KitLink to={buildCompositionUrl(id)}>
              <KitText text={title} />
            </KitLink>
            <span aria-hidden>{' > '}</span>
          </li>
        ))}
        <li aria-current="page">{compositionTree.at(-1)?.title}</li>
      </Trail>
    </nav>
  );
}
