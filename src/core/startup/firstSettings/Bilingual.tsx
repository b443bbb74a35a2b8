import { styled } from '@mui/material/styles';

// Each language keeps to its own lines where both don't fit into one.
const Half = styled('span')({ display: 'inline-block' });

type Props = { en: string; fr: string; separator?: string };

/** For the time before a language is chosen. */
export const Bilingual = ({ en, fr, separator = ' / ' }: Props) => (
  <>
    <Half lang="en">{en}</Half>
    {separator}
    <Half lang="fr">{fr}</Half>
  </>
);
