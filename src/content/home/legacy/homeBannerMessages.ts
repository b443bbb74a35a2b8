/*
 * Defines the texts of the home banners. chooseHomeBanner uses the welcome itself, while
 * homeBanners pairs the others with pictures and says where each text stands on its picture.
 */
import { defineMessages } from 'react-intl';

/**
 * A changed id no longer finds its existing translations, and react-intl then falls back to the
 * English defaultMessage. The welcome is used without a textPosition, so it serves only as
 * alternative text. The mental health text stands in the rotation three times, at the remainders
 * 3, 7 and 11, so an edit to it shows on a quarter of the counted visits.
 */
export const homeBannerMessages = defineMessages({
  homeBannerWelcome: { id: 'omv.containers.home.homeBannerWelcome', defaultMessage: 'Welcome' },
  homeBannerGreetingTip: {
    id: 'omv.containers.home.homeBannerGreetingTip',
    defaultMessage: 'Remember to greet with your hand over your heart',
  },
  homeBannerHandWashing: {
    id: 'omv.containers.home.homeBannerHandWashing',
    defaultMessage: 'Wash your hands for 20 seconds',
  },
  homeBannerStayHome: {
    id: 'omv.containers.home.homeBannerStayHome',
    defaultMessage: 'Stay at home if you are sick',
  },
  homeBannerMentalHealth: {
    id: 'omv.containers.home.homeBannerMentalHealth',
    defaultMessage: 'Remember to take care of your mental health',
  },
  homeBannerFlattenTheCurve: {
    id: 'omv.containers.home.homeBannerFlattenTheCurve',
    defaultMessage: 'Help to flatten the curve',
  },
  homeBannerKeepUsSafe: {
    id: 'omv.containers.home.homeBannerKeepUsSafe',
    defaultMessage: 'Help keep us all safe',
  },
  homeBannerSupportConnect: {
    id: 'omv.containers.home.homeBannerSupportConnect',
    defaultMessage: 'Now is a time for compassion and supporting each other',
  },
  homeBannerWave: {
    id: 'omv.containers.home.homeBannerWave',
    defaultMessage: 'Protect yourself and others with physical distancing',
  },
  homeBannerCoughIntoElbow: {
    id: 'omv.containers.home.homeBannerCoughIntoElbow',
    defaultMessage: 'Cover your nose and mouth when sneezing and coughing',
  },
  homeBannerTalkToAFriend: {
    id: 'omv.containers.home.homeBannerTalkToAFriend',
    defaultMessage: "Talk to a friend about how you're doing",
  },
});
