import { type ComponentProps, useState } from 'react';
import { LoadingStatus } from '@/ui';

/** The page counts as loading until the picture shows, or turns out to be missing. */
export function AwaitedPicture({ alt, ...picture }: ComponentProps<'img'>) {
  const [isLoading, setIsLoading] = useState(true);
  const settle = () => setIsLoading(false);
  return (
    <>
      <LoadingStatus name="welcome" loading={isLoading} />
      <img {...picture} alt={alt} onLoad={settle} onError={settle} />
    </>
  );
}
