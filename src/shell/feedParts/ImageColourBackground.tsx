import { useTheme } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useImageBackgroundColour } from './useImageBackgroundColour';

type Props = {
  imgSource: string | null | undefined;
  /** Background until the colour of the image is known. */
  defaultBgColour?: string;
  children?: ReactNode;
};

/** The band around a banner, in the colour of the banner's top left corner. */
export function ImageColourBackground({ imgSource, defaultBgColour, children }: Props) {
  const { palette } = useTheme();
  const backgroundColor =
    useImageBackgroundColour(imgSource) ?? defaultBgColour ?? palette.gray.lightest;
  return <div style={{ backgroundColor }}>{children}</div>;
}
