/*
 * Builds the pages of a small website as plain data and files them in one record under their
 * paths. Two helpers fix the language of a page, and two templates on top of them fill in the name
 * of a public authority. The record calls these functions while the module loads, so the constants
 * must stay above it. A page has one language: a French version is a separate entry with a path of
 * its own.
 */
import type { Locale } from './text';

/**
 * The paragraphs are separate strings without markup, so a new paragraph is a new item and not a
 * line break.
 */
export type WebsitePage = { locale: Locale; title: string; paragraphs: string[] };

/**
 * Takes each paragraph as an argument of its own; a call with just a title gives an empty
 * `paragraphs` array.
 */
export const english = (title: string, ...paragraphs: string[]): WebsitePage => ({
  locale: 'en',
  title,
  paragraphs,
});
export const french = (title: string, ...paragraphs: string[]): WebsitePage => ({
  locale: 'fr',
  title,
  paragraphs,
});

/**
 * `authority` lands in the middle of a sentence, after "on behalf of", so the caller supplies the
 * article where one is needed: "the Government of Estrevale", but "Health Velmora".
 */
const collectionNotice = (authority: string) =>
  english(
    'Collection Notice',
    `Solvane Health collects your self-check answers, your region and a device identifier on behalf of ${authority}.`,
    'They are used to give you advice and to follow the spread of COVID-19. You do not have to give your name.',
  );

/**
 * Here the name follows "from" and is followed by a full stop, so it must be a noun phrase without
 * punctuation at its end.
 */
const disclaimer = (authority: string) =>
  english(
    'Notice of Disclaimer',
    `This app passes on general guidance from ${authority}. It does not diagnose, and it does not replace a health professional.`,
    'In an emergency, call the emergency services at once.',
  );

/**
 * A constant and not a function, because no part of it varies. Two paths refer to this same
 * object, so an edit shows under both.
 */
const agreement = english(
  'Software Agreement',
  'Your organisation may use the service to screen its members for as long as its subscription lasts.',
  'It must tell its members what it sees of their answers, and use these for workplace safety only.',
);

/** Sample texts for the maker's website, by path. */
export const websitePages: Record<string, WebsitePage> = {
  '': english(
    'Solvane Health',
    'We make tools that help people and their care teams stay in touch.',
  ),
  support: english(
    'Support Centre',
    'Write to support@solvanehealth.example. We answer within one working day.',
  ),
  'privacy-notice': english(
    'Privacy Notice',
    'We keep your e-mail address, your answers and the organisations that you have joined, so that you find them again on any device.',
    'An organisation sees your status only after you have agreed to share it. We never sell your information.',
    'To see, correct or delete your information, write to info@solvanehealth.example.',
  ),
  'privacy-notice-francais': french(
    'Avis de confidentialité',
    'Nous conservons votre adresse courriel, vos réponses et vos organisations, afin que vous les retrouviez sur tous vos appareils.',
    'Une organisation ne voit votre statut qu’avec votre accord. Nous ne vendons jamais vos renseignements.',
    'Pour consulter, corriger ou supprimer vos renseignements, écrivez à info@solvanehealth.example.',
  ),
  'privacy-overview': english(
    'Privacy Overview',
    'You decide what you share and with whom. You can use the self-check without an account, and leave an organisation at any time.',
  ),
  'terms-of-use': english(
    'Terms of Use',
    'The app offers general health information, not medical advice.',
    'Answer truthfully, keep your password to yourself, and answer for others only with their permission.',
  ),
  'terms-of-use-francais': french(
    'Conditions d’utilisation',
    'L’application offre de l’information générale sur la santé, et non un avis médical.',
    'Répondez honnêtement, ne communiquez pas votre mot de passe et ne répondez pour autrui qu’avec sa permission.',
  ),
  'software-agreement': agreement,
  'standard-software-agreement': agreement,
  'rudir19-collection-notice': collectionNotice('Health Velmora'),
  'estrevale-collection-notice': collectionNotice('the Government of Estrevale'),
  'notice-of-disclaimer': disclaimer('the public health authorities'),
  'ev-covid-19-disclaimer': disclaimer('the Government of Estrevale'),
};
