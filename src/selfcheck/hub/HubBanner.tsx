/*
 * Shows the hub's title with a short description below it in a banner.
 */
import { Heading1, PageBanner, SmallText } from '@/ui';
import { selfCheckMessages } from '../selfCheckMessages';
import { hubMessages } from './hubMessages';

export const HubBanner = () => (
  <PageBanner>
    <Heading1 text={selfCheckMessages.selfCheck} />
    <SmallText text={hubMessages.description} />
  </PageBanner>
);
