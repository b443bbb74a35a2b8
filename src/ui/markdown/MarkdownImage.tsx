/*
 * Renders images that never exceed the width of their surroundings.
 */
import { styled } from '@mui/material/styles';
import type { ComponentProps } from 'react';

export const FittingImage = styled('img')({ maxWidth: '100%', height: 'auto' });

/**
 * Needs both numbers: "?x=300" alone gives no size. The page's address serves as the base, so
 * relative addresses work too.
 */
function sizeIn(address: string) {
  const { searchParams } = new URL(address, window.location.href);
  const width = searchParams.get('x');
  const height = searchParams.get('y');
  return width && height ? { width: `${width}px`, height: `${height}px` } : {};
}

type Props = Pick<ComponentProps<'img'>, 'src' | 'alt' | 'title'>;

/** An image whose URL may give its size in px: "…?x=300&y=200". */
export const MarkdownImage = ({ src, alt = '', title }: Props) =>
  src && <FittingImage src={src} alt={alt} title={title} {...sizeIn(src)} />;
