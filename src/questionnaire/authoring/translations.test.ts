/*
 * Tests the path of a translation: texts are read out as entries, stored in an extension of the
 * questionnaire and written back into a copy. `written` builds one small questionnaire with its
 * translatable texts passed through a function, so a translated version can be made for import and
 * again as the expected result of the export. Each test builds its own questionnaire, because
 * importing and applying a translation change it in place.
 */
import { expect, test } from 'vitest';
import {
  ALT_TEXT_EXT_URL,
  CODING_OPTION_HELP_TEXT_EXT_URL,
  HELPTEXT_MODAL_EXT_URL,
  type RawQuestionnaire,
  SUMMARY_CONFIG_V2_EXT_URL,
  UNIT_EXT_URL,
} from '@/fhir';
import { Questionnaire } from '../engine';
import {
  applyTranslation,
  exportTranslation,
  importTranslation,
  isTranslationEnabled,
  setTranslations,
  translationEntries,
  translations,
} from '.';

/** Builds the same questionnaire in another "language": `say` changes each text. */
const written = (say = (text: string) => text): RawQuestionnaire => ({
  title: say('Check'),
  extension: [
    {
      url: HELPTEXT_MODAL_EXT_URL,
      valueObject: {
        url: 'help',
        title: say('Help'),
        sections: [{ label: say('Mild'), content: say('A little') }],
      },
    },
    {
      url: SUMMARY_CONFIG_V2_EXT_URL,
      valueObject: { name: 'main', sections: [{ id: 's', name: say('Signs') }, { name: 'No id' }] },
    },
  ],
  item: [
    {
      linkId: 'page',
      type: 'group',
      item: [
        {
          linkId: 'a.b',
          text: say('Pain'),
          extension: [
            { url: ALT_TEXT_EXT_URL, valueString: say('Today') },
            { url: UNIT_EXT_URL, valueCoding: { display: say('days') } },
          ],
          option: [
            {
              valueCoding: {
                code: 'y',
                display: say('Yes'),
                extension: [{ url: CODING_OPTION_HELP_TEXT_EXT_URL, valueString: say('Any') }],
              },
            },
          ],
        },
      ],
    },
  ],
});

/**
 * Upper case changes every text of `written` that goes through it, so a text that the export left
 * untranslated would fail the comparison.
 */
const shout = (text: string) => text.toUpperCase();

test('translationEntries lists every text by its key, in the order title, questions, help, summary', () => {
  // Comparing arrays of entries also checks their order, which a comparison of objects would
  // ignore. The question's missing placeholder and short text are not listed, and neither is the
  // summary section without an id. The dot in the link id `a.b` shows that keys may contain dots
  // of their own.
  expect(Object.entries(translationEntries(new Questionnaire(written())))).toEqual([
    ['title', 'Check'],
    ['a.b.text', 'Pain'],
    ['a.b.helpText', 'Today'],
    ['a.b.unitText', 'days'],
    ['a.b.options.y.display', 'Yes'],
    ['a.b.options.y.helpText', 'Any'],
    ['help.title', 'Help'],
    ['help.Mild.label', 'Mild'],
    ['help.Mild.content', 'A little'],
    ['main.s.name', 'Signs'],
  ]);
});

test('exportTranslation returns all texts of the last imported translation, help texts included', () => {
  const questionnaire = new Questionnaire(written());
  importTranslation(
    questionnaire,
    'fr',
    written((text) => `old ${text}`),
  );
  // A second import into the same language replaces the first, so none of the "old" texts may
  // remain.
  importTranslation(questionnaire, 'fr', written(shout));
  // The expected array has one element, so a leftover first import would fail here.
  // `toMatchObject` ignores the `entries` field, which the export below covers.
  expect(translations(questionnaire)).toMatchObject([{ language: 'fr', enabled: false }]);

  const exported = new Questionnaire(exportTranslation(questionnaire, 'fr'));
  // The export copies the whole resource, stored translations included. They are removed so that
  // the rest can be compared with a questionnaire written in the other language.
  setTranslations(exported, []);
  expect(exported.resource).toEqual({
    ...new Questionnaire(written(shout)).resource,
    language: 'fr',
  });
  // The export must write into its copy only, so the source still has its original texts.
  expect(translationEntries(questionnaire)).toEqual(
    translationEntries(new Questionnaire(written())),
  );
  // A language that was never imported gives an error and not an untranslated copy.
  expect(() => exportTranslation(questionnaire, 'de')).toThrow('no translation to de defined');
});

test('applyTranslation keeps texts without a translation, and can add a missing text', () => {
  const questionnaire = new Questionnaire(written());
  const before = translationEntries(questionnaire);
  // The two empty entries are skipped, so the help title and the question text stay. The
  // placeholder is absent from `before`, yet it is written, because texts that are not listed can
  // also be set.
  applyTranslation(questionnaire, {
    language: 'fr',
    entries: { 'help.title': '', 'a.b.text': '', 'a.b.placeholder': 'Ici' },
  });
  expect(translationEntries(questionnaire)).toEqual({ ...before, 'a.b.placeholder': 'Ici' });
});

test('a translation is enabled unless its field `enabled` is false', () => {
  const questionnaire = new Questionnaire(written());
  // The three languages cover a translation without the field, one that is switched off, and `de`,
  // which has no translation at all and so counts as not enabled.
  setTranslations(questionnaire, [{ language: 'fr' }, { language: 'ko', enabled: false }]);
  expect(
    ['fr', 'ko', 'de'].map((language) => isTranslationEnabled(questionnaire, language)),
  ).toEqual([true, false, false]);
});
