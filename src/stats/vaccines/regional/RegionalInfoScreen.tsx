/*
 * Shows regional vaccine guidance for a postal code that the user types in. The guidance feed is
 * loaded independently of the postal code, which is looked up to get a list of audiences. The
 * loaded items are then filtered by those audiences on the device, so a new code needs a new
 * lookup but no new feed query key.
 */
import { type ReactNode, useState } from 'react';
import { defineMessages } from 'react-intl';
import { QueryStatus, ScreenBanner } from '@/content/feedWidgets';
import { useAppSelector } from '@/core/store';
import { type FeedItem, matchesAudience, useFeedQuery } from '@/feed';
import { fetchPostalCodeAudiences } from '@/shell/location';
import { selectContentStatus } from '@/state';
import {
  BodyText,
  Container,
  Heading1,
  Heading2,
  Heading3,
  MarkdownRenderer,
  SmallText,
} from '@/ui';
import { PostalCodeField, SearchStatus } from '../PostalCodeSearch';
import banner from '../pictures/vaccine.svg?no-inline';
import { useLookup } from '../useLookup';
import { ExitBar, VaccineScreen } from '../VaccineScreen';
import { VaccinesGate } from '../VaccinesGate';
import { vaccineMessages } from '../vaccineMessages';

const messages = defineMessages({
  lookupFailed: {
    id: 'omv.containers.vaccines.regional.lookupFailed',
    defaultMessage:
      'Your region can’t be looked up right now. Check your connection and try again.',
  },
});

/**
 * Defined outside the component, so the renderers keep their identity between renders and React
 * does not remount the text.
 */
const renderers = {
  // Ignores the level given in the Markdown: each heading becomes a `Heading3`, below the
  // `Heading2` of the item's title.
  heading: ({ children }: { children?: ReactNode }) => <Heading3 text={children} />,
  paragraph: ({ children }: { children?: ReactNode }) => <BodyText text={children} />,
};

const Guidance = ({ item: { title, content } }: { item: FeedItem }) => (
  <section>
    <Heading2 text={title} />
    <MarkdownRenderer source={content} escapeHtml={false} openLinksInNewTab renderers={renderers} />
  </section>
);

/**
 * The code lives in this component's state alone, so it is gone once the screen unmounts.
 */
function RegionalInfo() {
  const contentStatus = useAppSelector(selectContentStatus);
  const guidance = useFeedQuery({ screen: 'vaccine:regionalGuidance', contentStatus });
  const [postalCode, setPostalCode] = useState('');
  // The empty initial code resolves to no audiences without a request.
  const lookup = useLookup(postalCode, async (code) =>
    code ? fetchPostalCodeAudiences(code) : [],
  );

  // A pending or failed lookup counts as no audiences, so the results of an earlier code are not
  // shown under a new one.
  const audience = lookup.status === 'ready' ? lookup.value : [];
  // Stays undefined until the feed has data, which keeps the search status and its count hidden.
  // An empty array, by contrast, shows a count of 0.
  const items = guidance.data?.filter((item) => matchesAudience(item, audience));
  // Submitting the same code again calls `retry`, since setting state to an equal string would not
  // render again or start a lookup. This lets the user repeat a failed lookup with the same
  // button.
  return (
    <VaccineScreen
      title={vaccineMessages.regionalInfoHeader}
      header={<ExitBar text={vaccineMessages.regionalInfoHeader} />}
      onRefresh={guidance.refetch}
    >
      <ScreenBanner src={banner} />
      <Container.Basic>
        <Heading1 text={vaccineMessages.regionalInfoHeader} />
        <SmallText text={vaccineMessages.regionalInfoDescription} />
        <Heading2 text={vaccineMessages.postalCodeHeader} />
        <PostalCodeField
          onSubmit={(code) => (code === postalCode ? lookup.retry() : setPostalCode(code))}
        />
        <QueryStatus name="regionalInfo" {...guidance} />
        {items && (
          <SearchStatus lookup={lookup} count={items.length} failure={messages.lookupFailed} />
        )}
        {items?.map((item) => (
          <Guidance key={item.id} item={item} />
        ))}
      </Container.Basic>
    </VaccineScreen>
  );
}

/**
 * Shows the vaccine guidance for any postal code. The postal code stored on the device is neither
 * read nor changed.
 */
export const RegionalInfoScreen = () => (
  <VaccinesGate>
    <RegionalInfo />
  </VaccinesGate>
);

export default RegionalInfoScreen;
