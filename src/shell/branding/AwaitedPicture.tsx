import { type ComponentProps, useState } from 'react';
import { LoadingStatus } from '@/ui';
import { LogoPicture } from './LogoPicture';

/** An image that reports a loading state until it has loaded or failed. */
export function AwaitedPicture({ alt, ...picture }: ComponentProps<'img'>) {
  const [isLoading, setIsLoading] = useState(true);
  const settle = () => setIsLoading(false);
  return (
    <>
      <LoadingStatus name="welcome" loading={isLoading} />
      <LogoPicture {...picture} alt={alt} onLoad={settle} onError={settle} />
    </>
  );
}
