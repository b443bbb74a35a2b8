/*
 * Builds the two closing pages of the health history form: one to mark and describe a complaint,
 * one to attach pictures, recordings and documents. Each text goes through `say` as an English and
 * French pair, and what it returns is placed in the item.
 */
import { IMAGE_EXT_URL, type RawQuestionnaireItem } from '@/fhir';
import { controlQuestion, page } from '../questionnaires/items';
import type { Say } from '../selfCheck/say';

/**
 * Last in `pagesOfGroups`, so these pages follow those of the other groups. The second argument of
 * `controlQuestion` names the input, and the optional fourth carries further item fields, such as
 * the picture to mark on.
 */
export function filePages(say: Say): RawQuestionnaireItem[] {
  // The result must stay a flat list of pages, because `flatMap` in `healthHistory` removes one
  // level of nesting.
  return [
    page('show-us', say('Show and describe', 'Montrer et décrire'), [
      controlQuestion(
        'pain-places',
        'diagram',
        say('Mark where it hurts.', 'Marquez où vous avez mal.'),
        {
          extension: [{ url: IMAGE_EXT_URL, valueString: '/pictures/body-outline.svg' }],
        },
      ),
      controlQuestion(
        'care-notes',
        'richtext',
        say('What should your care team know?', 'Que devrait savoir votre équipe de soins?'),
      ),
    ]),
    page('documents', say('Photos and documents', 'Photos et documents'), [
      controlQuestion(
        'rash-photo',
        'photo',
        say(
          'If you have a rash, add a photo of it.',
          'Si vous avez une éruption, ajoutez-en une photo.',
        ),
      ),
      controlQuestion(
        'cough-recording',
        'media',
        say(
          'Add a recording or a video of your cough.',
          'Ajoutez un enregistrement ou une vidéo de votre toux.',
        ),
      ),
      controlQuestion(
        'referral',
        'file',
        say('Add your referral letter.', 'Ajoutez votre lettre de recommandation.'),
        { type: 'attachment' },
      ),
      controlQuestion(
        'leaflet',
        'resourceAttachment',
        say(
          'Share a leaflet with your organization’s library.',
          'Proposez un dépliant à la bibliothèque de votre organisation.',
        ),
        { type: 'reference' },
      ),
    ]),
  ];
}
