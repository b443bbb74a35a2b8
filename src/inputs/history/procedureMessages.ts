/*
 * Holds the translatable texts of the procedure question: field labels, help texts, the error for
 * a missing choice, and the labels of the anesthesia problems. `defineMessages` returns the
 * descriptors as they are; a text is produced only when a caller formats one, with
 * `defaultMessage` as the fallback for an id without a translation. Problem labels are looked up
 * by the code stored in the answer, so `rash` gives "Rash". The keys must equal those codes
 * exactly, including spaces, slashes and capitals. A code without an entry, such as "no problems
 * with anesthesia", gives undefined, which the `Partial` type makes callers handle.
 */
import { defineMessages, type MessageDescriptor } from 'react-intl';

/**
 * Whoever formats one of the three "Any … problems" messages must pass a value for `anesthesia`:
 * with the value "anesthesia", `anyProblems` becomes "Any problems with anesthesia". Translations
 * are found by id, so renaming an id detaches its translations, while renaming a key only affects
 * the code that uses it. `anesthesiaHelptext` is written in Markdown, with a blank line between
 * paragraphs, asterisks for bold words and list items, so it needs a renderer that understands
 * these. Its apostrophe in "person's" stays literal, because in the ICU message syntax a single
 * apostrophe starts quoted text only directly before a special character such as a brace.
 */
export const procedureMessages = defineMessages({
  operationOrProcedure: {
    id: 'app.components.FormInputs.procedure.operationOrProcedure',
    defaultMessage: 'Operation or Procedure',
  },
  locationTitle: {
    id: 'app.components.FormInputs.procedure.locationTitle',
    defaultMessage: 'Location',
  },
  locationHelptext: {
    id: 'app.components.FormInputs.procedure.locationHelptext',
    defaultMessage: 'Record the hospital name, office location, or just the city',
  },
  year: { id: 'app.components.FormInputs.procedure.year', defaultMessage: 'Year (approximate)' },
  anesthesia: {
    id: 'app.components.FormInputs.procedure.anesthesia',
    defaultMessage: 'anesthesia',
  },
  anyProblems: {
    id: 'app.components.FormInputs.procedure.anyProblems',
    defaultMessage: 'Any problems with {anesthesia}',
    description: 'The placeholder {anesthesia} will be replaced by the translated word anesthesia',
  },
  anyPhysicalProblems: {
    id: 'app.components.FormInputs.procedure.anyPhysicalProblems',
    defaultMessage: 'Any physical problems with {anesthesia}',
    description: 'The placeholder {anesthesia} will be replaced by the translated word anesthesia',
  },
  anyAnxietyProblems: {
    id: 'app.components.FormInputs.procedure.anyAnxietyProblems',
    defaultMessage: 'Any anxiety problems with {anesthesia}',
    description: 'The placeholder {anesthesia} will be replaced by the translated word anesthesia',
  },
  pleaseSelectOption: {
    id: 'app.components.FormInputs.procedure.pleaseSelectOption',
    defaultMessage: 'Please select an option',
  },
  anesthesiaHelptext: {
    id: 'app.components.FormInputs.procedure.anesthesiaHelptext',
    defaultMessage:
      '**Anesthesia** is a term for medicines that are used to sedate ("put to sleep"), or to reduce the feeling of pain. This includes general, spinal, epidural, nerve block, or local freezing anesthesia.\n\nTerms in the dropdown list:\n* **Difficult intubation** is when medical staff have a hard time placing a breathing tube down a person\'s windpipe.\n* **Anaphylaxis** is a sudden and severe allergic reaction that can be life threatening. Immediate treatment at a health center is required.\n* **Malignant Hyperthermia** is an inherited disease that causes a severe reaction when a person is exposed to general anesthesia. Symptoms after receiving the anesthetic can include severe muscle rigidity, rapid heart rate, and a serious fever.',
  },
});

/** Labels of the anesthesia problems, keyed by the codes of the `PROCEDURE_*_OPTIONS` lists. */
export const problemMessages: Partial<Record<string, MessageDescriptor>> = defineMessages({
  'difficult intubation': {
    id: 'app.components.FormInputs.procedure.problems.difficultIntubation',
    defaultMessage: 'Difficult intubation',
  },
  anaphylaxis: {
    id: 'app.components.FormInputs.procedure.problems.anaphylaxis',
    defaultMessage: 'Anaphylaxis',
  },
  'malignant hyperthermia': {
    id: 'app.components.FormInputs.procedure.problems.malignantHyperthermia',
    defaultMessage: 'Malignant Hyperthermia',
  },
  'persistent nausea/vomiting': {
    id: 'app.components.FormInputs.procedure.problems.persistentNauseaVomiting',
    defaultMessage: 'Persistent nausea/vomiting',
  },
  confusion: {
    id: 'app.components.FormInputs.procedure.problems.confusion',
    defaultMessage: 'Confusion',
  },
  rash: { id: 'app.components.FormInputs.procedure.problems.rash', defaultMessage: 'Rash' },
  'breathing problem': {
    id: 'app.components.FormInputs.procedure.problems.breathingProblem',
    defaultMessage: 'Breathing problem',
  },
  'difficult to wake up': {
    id: 'app.components.FormInputs.procedure.problems.difficultToWakeUp',
    defaultMessage: 'Difficult to wake up',
  },
  'nausea/vomiting': {
    id: 'app.components.FormInputs.procedure.problems.nauseaVomiting',
    defaultMessage: 'Nausea/vomiting',
  },
  pain: { id: 'app.components.FormInputs.procedure.problems.pain', defaultMessage: 'Pain' },
  'allergy to medication': {
    id: 'app.components.FormInputs.procedure.problems.allergyToMedication',
    defaultMessage: 'Allergy to medication',
  },
  'allergy to anesthetic': {
    id: 'app.components.FormInputs.procedure.problems.allergyToAnesthetic',
    defaultMessage: 'Allergy to anesthetic',
  },
  'difficulty with breathing/airway': {
    id: 'app.components.FormInputs.procedure.problems.difficultyWithBreathingAirway',
    defaultMessage: 'Difficulty with breathing/airway',
  },
  'distressing experience going off to sleep': {
    id: 'app.components.FormInputs.procedure.problems.distressingExperienceGoingOffToSleep',
    defaultMessage: 'Distressing experience going off to sleep',
  },
  'distressing experience waking up': {
    id: 'app.components.FormInputs.procedure.problems.distressingExperienceWakingUp',
    defaultMessage: 'Distressing experience waking up',
  },
  'anxiety about breathing through the mask': {
    id: 'app.components.FormInputs.procedure.problems.anxietyAboutBreathingThroughTheMask',
    defaultMessage: 'Anxiety about breathing through the mask',
  },
  'anxiety about IVs or needles': {
    id: 'app.components.FormInputs.procedure.problems.anxietyAboutIVsOrNeedles',
    defaultMessage: 'Anxiety about IVs or needles',
  },
  'anxiety about the whole anesthetic experience': {
    id: 'app.components.FormInputs.procedure.problems.anxietyAboutTheWholeAnestheticExperience',
    defaultMessage: 'Anxiety about the whole anesthetic experience',
  },
});
