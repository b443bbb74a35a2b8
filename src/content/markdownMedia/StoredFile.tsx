import { styled } from '@mui/material/styles';
import { useEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { documentReferenceResource, useResourceQuery } from '@/core/query';
import { DocumentReferenceViewer } from '@/ui';

const Place = styled('div')(({ theme }) => ({
  margin: theme.spacing(2, 0),
  // About the height of a picture, so that the text below moves little when the picture appears.
  '&:empty': { minHeight: '12rem' },
  '& video, & audio': { display: 'block', width: '100%' },
}));

type Props = { src?: string; alt?: string; className?: string };

/** Loads a file of the library shortly before it comes into view, or when the page is printed. */
export function StoredFile({ src: id, alt, className }: Props) {
  const place = useRef<HTMLDivElement>(null);
  const [isNeeded, setIsNeeded] = useState(false);
  // Loads the URL of the file in advance. A browser that prints waits for pictures, but not for this.
  useResourceQuery(documentReferenceResource, { variables: { id }, skip: !id });

  useEffect(() => {
    const load = () => setIsNeeded(true);
    const watcher = new IntersectionObserver(
      (entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) load();
      },
      { rootMargin: '100%' },
    );
    if (place.current) watcher.observe(place.current);
    // The browser looks for pictures right after this event.
    const loadAtOnce = () => flushSync(load);
    window.addEventListener('beforeprint', loadAtOnce);
    return () => {
      watcher.disconnect();
      window.removeEventListener('beforeprint', loadAtOnce);
    };
  }, []);
  return (
    <Place ref={place} className={className}>
      {id && isNeeded && <DocumentReferenceViewer id={id} altText={alt} showsFailure />}
    </Place>
  );
}
