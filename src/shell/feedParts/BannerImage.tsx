import { styled } from '@mui/material/styles';
import { type CSSProperties, useState } from 'react';

const Banner = styled('div')({
  position: 'relative',
  width: '100%',
  textAlign: 'center',
  transition: 'opacity 1.5s ease',
});

const Picture = styled('img')({
  display: 'block',
  width: '100%',
  height: 'auto',
  maxHeight: 500,
  objectFit: 'cover',
});

const Overlay = styled('div')(({ theme }) => ({
  position: 'absolute',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  color: theme.palette.primary.main,
  fontSize: '4vw',
  [theme.breakpoints.up('sm')]: { fontSize: 25 },
}));

const beside = { top: '15%', width: '40%', height: '60%', textAlign: 'left' } as const;

const overlayPlaces = {
  center: { top: '20%', left: '27.5%', width: '45%', height: '70%' },
  bottom: { top: '70%', left: '7.5%', width: '85%', height: '25%' },
  right: { ...beside, right: '5%' },
  left: { ...beside, left: '5%' },
} satisfies Record<string, CSSProperties>;

type Props = {
  bannerImage: string;
  /** Alternative text of the image. With a `textPosition` it is also shown on top of the image. */
  bannerText: string;
  textPosition?: keyof typeof overlayPlaces;
  className?: string;
  /** Aspect ratio of the image, which reserves its space while it loads. */
  arWidth?: number;
  arHeight?: number;
};

/** The image at the top of a screen. It fades in once it is loaded. */
export function BannerImage(props: Props) {
  const { bannerImage, bannerText, textPosition, className, arWidth, arHeight } = props;
  const [loadedImage, setLoadedImage] = useState<string>();
  const isLoaded = loadedImage === bannerImage;
  return (
    <Banner className={className} style={{ opacity: isLoaded ? 1 : 0 }}>
      <Picture
        src={bannerImage}
        alt={bannerText}
        width={arHeight && arWidth}
        height={arWidth && arHeight}
        onLoad={() => setLoadedImage(bannerImage)}
      />
      {isLoaded && textPosition && (
        <Overlay aria-hidden style={overlayPlaces[textPosition]}>
          {bannerText}
        </Overlay>
      )}
    </Banner>
  );
}
