import { nativeBridge } from '@/core/native';
import { glyphs, InheritColourIcon, KitText } from '@/ui';
import { singlePageMessages } from './singlePageMessages';

/** `url` must be a result of `documentHref`, which rejects unsafe URLs. */
export const NoPreview = ({ url }: { url?: string }) => (
  <p>
    <InheritColourIcon icon={glyphs.image} /> <KitText text={singlePageMessages.notAvailable} />{' '}
    {url && (
      <a
        href={url}
        target="_blank"
        rel="noreferrer noopener"
        onClick={(event) => nativeBridge.openExternalLink(event, url)}
      >
        <KitText text={singlePageMessages.downloadLink} />
      </a>
    )}
  </p>
);
