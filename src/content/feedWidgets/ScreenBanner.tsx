import { styled } from '@mui/material/styles';
import { BannerImage, ImageColourBackground, NarrowContainer } from '@/shell/feedParts';

const [width, height] = [600, 333];

const Placeholder = styled('div')({ paddingTop: `${(100 * height) / width}%` });

/** A decorative picture at the top of a screen. Its space is reserved until the URL is known. */
export const ScreenBanner = ({ src }: { src: string | undefined }) => (
  <ImageColourBackground imgSource={src}>
    <NarrowContainer>
      {src ? (
        <BannerImage bannerImage={src} bannerText="" arWidth={width} arHeight={height} />
      ) : (
        <Placeholder />
      )}
    </NarrowContainer>
  </ImageColourBackground>
);
