import type { MessageDescriptor } from 'react-intl';
import { homeBannerMessages } from './homeBannerMessages';

export type Banner = {
  /** The picture's name. */
  picture: string;
  text: MessageDescriptor;
  /** Without it the text describes the picture and does not stand on it. */
  textPosition?: 'left' | 'right' | 'bottom' | 'center';
};

const mentalHealth: Banner = {
  picture: 'mentalHealth',
  text: homeBannerMessages.homeBannerMentalHealth,
  textPosition: 'left',
};

/** One for each visit, again and again in this order. */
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
