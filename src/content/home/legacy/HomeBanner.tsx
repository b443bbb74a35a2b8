/*
 * Picks a banner by region, language and visit count, then turns its picture name into a bundled
 * URL. The pictures are collected at build time, so only files in the pictures folder beside this
 * component can be found.
 */
import { useIntl } from 'react-intl';
import { useAppSelector } from '@/core/store';
import { BannerImage, ImageColourBackground, NarrowContainer } from '@/shell/feedParts';
import { selectAppVisitNum, selectProvince } from '@/state';
import { chooseHomeBanner } from './chooseHomeBanner';

// `no-inline` bundles only the URLs of the pictures, not the pictures themselves.
const pictures = import.meta.glob<string>('./pictures/*.svg', {
  eager: true,
  query: '?no-inline',
  import: 'default',
});

/** A public-health message, another one at each visit. */
export function HomeBanner() {
  const { locale, formatMessage } = useIntl();
  const region = useAppSelector(selectProvince);
  const count = useAppSelector(selectAppVisitNum);
  const banner = chooseHomeBanner({ region, locale, count });
  // The key must match the glob path exactly: a picture named example becomes
  // ./pictures/example.svg. An unknown name gives undefined, and then nothing is rendered.
  const picture = banner && pictures[`./pictures/${banner.picture}.svg`];
  if (!picture) return null;
  return (
    <ImageColourBackground imgSource={picture}>
      <NarrowContainer>
        <BannerImage
          bannerImage={picture}
          bannerText={formatMessage(banner.text)}
          textPosition={banner.textPosition}
          arWidth={600}
          arHeight={283}
        />
      </NarrowContainer>
    </ImageColourBackground>
  );
}
