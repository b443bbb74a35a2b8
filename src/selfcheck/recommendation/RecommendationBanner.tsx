/*
 * Shows the image of a feed item as a banner on a background made from the same image, or nothing
 * without media.
 */
import type { FeedItem } from '@/feed';
import { BannerImage, ImageColourBackground, NarrowContainer } from '@/shell/feedParts';

export function RecommendationBanner({ item: { media } }: { item: FeedItem }) {
  if (!media) return null;
  return (
    <ImageColourBackground imgSource={media.url}>
      <NarrowContainer>
        <BannerImage bannerImage={media.url} bannerText="" arWidth={600} arHeight={333} />
      </NarrowContainer>
    </ImageColourBackground>
  );
}
