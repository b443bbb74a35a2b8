/*
 * Shows the given image across the full width, with a fixed alternative text.
 */
import { styled } from '@mui/material/styles';

const Picture = styled('img')({ display: 'block', width: '100%' });

type Props = { bannerImage: string; className?: string };

export const TaskBanner = ({ bannerImage, className }: Props) => (
  <Picture className={className} src={bannerImage} alt="Solvane Health" />
);
