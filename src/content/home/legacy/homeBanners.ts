import type { MessageDescriptor } from 'react-intl';
import { homeBannerMessages } from './homeBannerMessages';

export type Banner = {
  /** Name of the image file in `pictures/`, without its extension. */
  picture: string;
  text: MessageDescriptor;
  /**
   * Where the text is placed on the picture. Without it, the text is only the picture's alternative
   * text.
   */
  textPosition?: 'left' | 'right' | 'bottom' | 'center';
};

const mentalHealth: Banner = {
  picture: 'mentalHealth',
  text: homeBannerMessages.homeBannerMentalHealth,
  textPosition: 'left',
};

/**
 * The banners of the home screen. Each visit shows the next one, and the first follows the last.
 */
export const homeBanners: readonly Banner[] = [
  {
    picture: 'greeting',
    text: homeBannerMessages.homeBannerGreetingTip,
    textPosition: 'right',
  },
  {
    picture: 'handWashing',
    text: homeBannerMessages.homeBannerHandWashing,
    textPosition: 'left',
  },
  {
    picture: 'stayHome',
    text: homeBannerMessages.homeBannerStayHome,
    textPosition: 'right',
  },
  mentalHealth,
  {
    picture: 'flattenTheCurve',
    text: homeBannerMessages.homeBannerFlattenTheCurve,
    textPosition: 'bottom',
  },
  {
    picture: 'keepUsSafe',
    text: homeBannerMessages.homeBannerKeepUsSafe,
    textPosition: 'right',
  },
  {
    picture: 'support',
    text: homeBannerMessages.homeBannerSupportConnect,
    textPosition: 'bottom',
  },
  mentalHealth,
  {
    picture: 'wave',
    text: homeBannerMessages.homeBannerWave,
    textPosition: 'center',
  },
  {
    picture: 'coughIntoElbow',
    text: homeBannerMessages.homeBannerCoughIntoElbow,
    textPosition: 'left',
  },
  {
    picture: 'talkToAFriend',
    text: homeBannerMessages.homeBannerTalkToAFriend,
    textPosition: 'bottom',
  },
  mentalHealth,
];
