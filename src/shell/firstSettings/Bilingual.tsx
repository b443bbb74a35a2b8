import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';

// If both languages don't fit on one line, the second starts on a new line.
const Half = styled('span')({ display: 'inline-block' });

type Props = { en: string; fr: ReactNode; separator?: string };

/** Shows a text in both languages, for screens that precede the choice of a language. */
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
