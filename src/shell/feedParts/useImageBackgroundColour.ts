import { useTheme } from '@mui/material/styles';
import { useEffect, useState } from 'react';
import { readFirstPixelColour } from './readFirstPixelColour';

/**
 * The colour of a picture's top left pixel, for what lies around it. Nothing until the first
 * picture is read; then each colour stays until that of the next picture is known.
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
