/*
 * Tests how a questionnaire reads its summaries, decision modules, help texts and family from the
 * raw resource. The tests build plain resources, wrap them in `Questionnaire` and compare what its
 * properties return, and for help texts also the extensions that are stored. The summary tests
 * share small builders for sections and for the stored formats.
 */
import { describe, expect, test } from 'vitest';
import {
  CLINICAL_CAT_EXT_URL,
  HELPTEXT_MODAL_EXT_URL,
  Questionnaire,
  type RawExtension,
  SUMMARY_CONFIG_EXT_URL,
  SUMMARY_CONFIG_V2_EXT_URL,
  SUMMARY_TEMPLATE_EXT_URL,
} from '../index';

describe('the summaries of a questionnaire', () => {
  const category = (name: string): RawExtension[] => [
    { url: CLINICAL_CAT_EXT_URL, valueString: name },
  ];
  // `Travel` occurs twice and `Symptoms` is nested one level down, so the expected sections prove
  // both the removal of duplicates and the walk into child questions. The last question has no
  // extension at all.
  const item = [
    { extension: category('Travel'), item: [{ extension: category('Symptoms') }] },
    { extension: category('') },
    { extension: category('Travel') },
    {},
  ];
  const template = { url: SUMMARY_TEMPLATE_EXT_URL, valueString: 'table' };
  const [plain, demographic] = [{ name: 'a' }, { name: 'b', showOnDemographicSummaryPage: true }];
  // The stored `type` must not show up in a result, because the value of the template extension
  // replaces it even when there is no template.
  const older = (...sections: object[]) => ({
    url: SUMMARY_CONFIG_EXT_URL,
    valueObject: { id: 7, type: 'stored', sections },
  });
  const newer = { url: SUMMARY_CONFIG_V2_EXT_URL, valueObject: { name: 'newer' } };

  // `toEqual` ignores undefined properties, so the case without a template simply leaves out
  // `type`. The first case holds both formats and expects the newer one to win. The `id` of the
  // older format stays with the default summary only.
  test.each([
    { stored: 'the new format', extension: [older(plain), newer], summaries: [{ name: 'newer' }] },
    {
      stored: 'the old format',
      extension: [older(plain, demographic), template],
      summaries: [
        { id: 7, name: 'default', type: 'table', sections: [plain] },
        { name: 'demographics', type: 'table', sections: [demographic] },
      ],
    },
    {
      stored: 'the old format with demographics alone',
      extension: [older(demographic)],
      summaries: [
        { id: 7, name: 'default', sections: [] },
        { name: 'demographics', sections: [demographic] },
      ],
    },
    {
      stored: 'the categories of its questions',
      extension: [template],
      summaries: [
        { name: 'default', type: 'table', sections: [{ name: 'Travel' }, { name: 'Symptoms' }] },
      ],
    },
  ])('summaryConfigurations of a questionnaire reads $stored', ({ extension, summaries }) => {
    expect(new Questionnaire({ item, extension }).summaryConfigurations).toEqual(summaries);
  });

  test('decisionSupportModules lists each module of the summaries once', () => {
    const section = (...references: string[]) => ({
      params: { decisionSupportModules: references.map((reference) => ({ reference })) },
    });
    // `M/2` occurs in two sections and `plain` has no `params`. The result keeps the order of
    // first occurrence.
    const extension = [older(section('M/1', '', 'M/2'), plain, section('M/2', 'M/3'))];
    expect(new Questionnaire({ extension }).decisionSupportModules).toEqual([
      { reference: 'M/1' },
      { reference: 'M/2' },
      { reference: 'M/3' },
    ]);
    expect(new Questionnaire({}).decisionSupportModules).toEqual([]);
  });
});

test('helpTextModalConfig reads and stores only complete help texts', () => {
  const complete = { url: 'fever', title: 'Fever', sections: [{ label: 'What', content: 'Heat' }] };
  // A help text extension without a `valueObject` must be skipped, not returned as undefined.
  const questionnaire = new Questionnaire({
    extension: [{ url: HELPTEXT_MODAL_EXT_URL }, { url: 'other' }],
  });
  expect(questionnaire.helpTextModalConfig).toEqual([]);

  questionnaire.helpTextModalConfig = [{ ...complete, sections: [] }, complete];
  expect(questionnaire.helpTextModalConfig).toEqual([complete]);
  // The unrelated extension survives and comes first, while the empty help text extension is gone
  // because the setter replaces the whole set.
  expect(questionnaire.resource.extension).toEqual([
    { url: 'other' },
    { url: HELPTEXT_MODAL_EXT_URL, valueObject: complete },
  ]);
});

test('setting questionnaireFamily replaces the previous family', () => {
  const questionnaire = new Questionnaire({});
  expect(questionnaire.questionnaireFamily).toBeUndefined();

  // If the setter appended, these two assignments would leave two identifiers, which the length
  // check below would reveal.
  questionnaire.questionnaireFamily = { reference: 'QuestionnaireFamily/1' };
  questionnaire.questionnaireFamily = { reference: 'QuestionnaireFamily/2' };
  expect(questionnaire.questionnaireFamily).toEqual({ reference: 'QuestionnaireFamily/2' });
  expect(questionnaire.questionnaireFamilies).toHaveLength(1);
});
