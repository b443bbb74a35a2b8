import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

// Each language keeps to its own lines where both don't fit into one.
const Half = styled('span')({ display: 'inline-block' });

type Props = { en: string; fr: ReactNode; separator?: string };

/** For the time before a language is chosen. */
export const Bilingual = ({ en, fr, separator = ' / ' }: Props) => (
  <>
    <Half lang="en">
      {en}
      {separator.trimEnd()}
    </Half>
    {separator.endsWith(' ') && ' '}
    <Half lang="fr">{fr}</Half>
  </>
);
