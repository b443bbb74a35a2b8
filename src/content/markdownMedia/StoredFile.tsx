import { styled } from '@mui/material/styles';
import { useEffect, useRef, useState } from 'react';
import { DocumentReferenceViewer } from '@/ui';

const Place = styled('div')(({ theme }) => ({
  margin: theme.spacing(2, 0),
  // About the height of a picture, so that the text below moves little when the picture appears.
  '&:empty': { minHeight: '12rem' },
  '& video, & audio': { display: 'block', width: '100%' },
}));

type Props = { src?: string; alt?: string; className?: string };

/** Loads a file of the library shortly before it comes into view. */
export function StoredFile({ src: id, alt, className }: Props) {
  const place = useRef<HTMLDivElement>(null);
  const [isNear, setIsNear] = useState(false);
  useEffect(() => {
    const watcher = new IntersectionObserver(
      (entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) setIsNear(true);
      },
      { rootMargin: '100%' },
    );
    if (place.current) watcher.observe(place.current);
    return () => watcher.disconnect();
  }, []);
  return (
    <Place ref={place} className={className}>
      {id && isNear && <DocumentReferenceViewer id={id} altText={alt} showsFailure />}
    </Place>
  );
}
