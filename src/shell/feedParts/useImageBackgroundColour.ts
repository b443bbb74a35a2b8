import { useTheme } from '@mui/material/styles';
import { useEffect, useState } from 'react';
import { readFirstPixelColour } from './readFirstPixelColour';

/**
 * Returns the colour of an image's top left pixel, as a background around the image. The colour is
 * undefined until the first image is read. When `address` changes, the previous colour stays until
 * the new one is known.
 */
export function useImageBackgroundColour(address: string | null | undefined): string | undefined {
  const { palette } = useTheme();
  const [colour, setColour] = useState<string>();
  const fallback = palette.gray.lightest;
  useEffect(() => {
    if (!address) return;
    const picture = readFirstPixelColour(address, { fallback, onColour: setColour });
    return () => {
      picture.onload = null;
    };
  }, [address, fallback]);
  return colour;
}
