/*
 * Holds three bilingual pages about recovery as plain data. Each text is a single Markdown-like
 * string per language, with blank lines between paragraphs and tokens such as `!VID{file}{id}`
 * where media belong. The two languages are separate strings, so a change to a paragraph, link or
 * token in one has to be repeated by hand in the other.
 */
import type { Page } from './library';

/**
 * The numbers in the text depend on each other: four seconds in and six out make ten, and six
 * rounds make the one minute that the description promises. Film, chimes and picture are the same
 * files in both languages, while the PDF card has one file per language, `breathing-card-en.pdf`
 * and `breathing-card-fr.pdf`.
 */
export const breathing: Page = {
  id: 'breathing',
  title: {
    en: 'A breathing exercise for anxious moments',
    fr: 'Un exercice de respiration pour les moments d’angoisse',
  },
  description: {
    en: 'One minute, with a film or with chimes.',
    fr: 'Une minute, avec une vidéo ou quelques notes.',
  },
  picture: 'calm-mind',
  text: {
    en: `Slow breathing tells your body that it may relax. Breathe in for four seconds and __out for six__, six times over.

**Follow the circle.** Breathe in while it grows, and out while it shrinks. The film is silent.

!VID{breathing-circle.webm}{breathing-circle}

**Or close your eyes.** Breathe in while the chimes rise, and out while they fall.

!AUD{breathing-chimes.webm}{breathing-chimes}

It is easiest beside an open window.

!IMG{fresh-air.svg}{fresh-air}

Stop if you feel dizzy. If worries stay with you, read how to [look after your mind](Composition/calm-mind).

!PDF{breathing-card-en.pdf}{breathing-card-en}`,
    fr: `Respirer lentement indique à votre corps qu’il peut se détendre. Inspirez pendant quatre secondes et __expirez pendant six__, six fois de suite.

**Suivez le cercle.** Inspirez quand il grandit, expirez quand il rétrécit. La vidéo est muette.

!VID{breathing-circle.webm}{breathing-circle}

**Ou fermez les yeux.** Inspirez quand les notes montent, expirez quand elles descendent.

!AUD{breathing-chimes.webm}{breathing-chimes}

C’est plus facile près d’une fenêtre ouverte.

!IMG{fresh-air.svg}{fresh-air}

Arrêtez en cas d’étourdissement. Si l’inquiétude persiste, voyez comment [prendre soin de votre moral](Composition/calm-mind).

!PDF{breathing-card-fr.pdf}{breathing-card-fr}`,
  },
};

/**
 * Has no `picture` and no media tokens, so code that reads these pages must cope with a missing
 * picture.
 */
export const afterIllness: Page = {
  id: 'after-illness',
  title: { en: 'When you feel better', fr: 'Quand vous allez mieux' },
  description: {
    en: 'Going back to everyday life, step by step.',
    fr: 'Reprendre le quotidien, pas à pas.',
  },
  text: {
    en: `Tiredness and a cough can linger after the fever has gone. Begin with short walks, and rest when your body asks for it.

Call a health professional if your symptoms come back, get worse or last longer than four weeks.`,
    fr: `La fatigue et la toux peuvent persister après la fièvre. Commencez par de courtes promenades et reposez-vous quand votre corps le demande.

Appelez un professionnel de la santé si vos symptômes reviennent, s’aggravent ou durent plus de quatre semaines.`,
  },
};

/**
 * The only page here with `isDraft`, and the only one without a `description`, so a list that
 * shows descriptions must allow for none.
 */
export const longRecovery: Page = {
  id: 'long-recovery',
  isDraft: true,
  title: { en: 'When recovery takes months', fr: 'Quand la guérison prend des mois' },
  picture: 'health-line',
  text: {
    en: 'Some people have symptoms for months. Keep a diary of yours, and take it to your next appointment.',
    fr: 'Certaines personnes ont des symptômes pendant des mois. Notez les vôtres dans un journal et apportez-le à votre prochain rendez-vous.',
  },
};
