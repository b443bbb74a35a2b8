/*
 * Builds two fields over the patient's `name` list: one for the current name, split into parts,
 * and one for a previous name, typed as a single text. `isOld` and `isCurrent` divide the list so
 * that neither field touches the other's entry. Both write through `changeName`, which merges the
 * answer into the stored name.
 */
import { HumanName, type RawHumanName, replaceEntry } from '@/fhir';
import { isEmptyAnswer } from '@/questionnaire/model';
import { requiredValidation } from '../formBuilder/formValidations';
import type { FormField } from './formField';

type NameFieldValue = { firstName?: string; middleName?: string; lastName?: string };

type Options = {
  name?: string;
  parentLabel?: string;
  firstNameLabel?: string;
  lastNameLabel?: string;
  firstNameMaxLength?: number;
  lastNameMaxLength?: number;
  required?: boolean;
  showInitialMiddleName?: boolean;
};

const isOld = ({ use }: RawHumanName) => use === 'old';
/**
 * A name without a `use` counts as current too.
 */
const isCurrent = (name: RawHumanName) => !isOld(name);

const filled = (words: readonly (string | undefined)[]) =>
  words.filter((word): word is string => Boolean(word));

export function buildNameField(options: Options): FormField<NameFieldValue, RawHumanName[]> {
  const { name = 'name', required, showInitialMiddleName } = options;
  const validations = required ? [requiredValidation] : undefined;
  const textOf = (maxLength?: number) => ({ inputType: 'text', maxLength });
  const middleName = {
    name: `${name}.middleName`,
    label: 'Middle Name',
    componentProps: textOf(),
  };
  // Must equal the number of given names that have a question, because `changeName` keeps the
  // stored ones from this index on.
  const givenShown = showInitialMiddleName ? 2 : 1;

  return {
    name,
    label: options.parentLabel ?? 'Name',
    subQuestions: [
      {
        name: `${name}.firstName`,
        label: options.firstNameLabel ?? 'Given Name',
        componentProps: textOf(options.firstNameMaxLength),
        validations,
      },
      ...(showInitialMiddleName ? [middleName] : []),
      {
        name: `${name}.lastName`,
        label: options.lastNameLabel ?? 'Last Name',
        componentProps: textOf(options.lastNameMaxLength),
        validations,
      },
    ],
    // No `use` is set here, so that of the stored name survives the merge.
    fromFieldValue: (answer) =>
      isEmptyAnswer(answer)
        ? undefined
        : [{ family: answer?.lastName, given: filled([answer?.firstName, answer?.middleName]) }],
    toFieldValue: (names) => {
      const shown = names?.find(isCurrent);
      return (
        names && {
          firstName: shown?.given?.[0] ?? '',
          ...(showInitialMiddleName && { middleName: shown?.given?.[1] ?? '' }),
          lastName: shown?.family ?? '',
        }
      );
    },
    setModelValue: (patient, names) => ({
      ...patient,
      name: replaceEntry(patient.name, isCurrent, (shown) => changeName(shown, names, givenShown)),
    }),
  };
}

/** Changes a name, but keeps its parts without a field: more given names, `prefix` and `use`. */
function changeName(
  shown: RawHumanName | undefined,
  [changes]: readonly RawHumanName[] = [],
  givenShown = Number.POSITIVE_INFINITY,
): RawHumanName | undefined {
  // Undefined makes `replaceEntry` drop the stored name, as when the previous name is emptied.
  if (!changes) return undefined;
  // With two names shown, `Ann` and `Lea` replace `Anna` and `Lea`, and the stored `Maria` is
  // appended. With the infinite default nothing is appended, so the typed words replace all given
  // names of a previous name.
  const given = [...(changes.given ?? []), ...(shown?.given?.slice(givenShown) ?? [])];
  // The display text is rebuilt from the merged parts, so a stored `A.` becomes `Ann Lea Maria
  // Moreau`.
  return HumanName.getHumanNameWithDisplayText({ ...shown, ...changes, given });
}

export const buildPreviousNameField = (): FormField<string, RawHumanName[]> => ({
  name: 'previousName',
  label: 'Previous/Other Names Used',
  stateKey: 'name',
  componentProps: { inputType: 'text' },
  fromFieldValue: (text) => (text ? [{ use: 'old', given: text.split(' ') }] : undefined),
  // Leaves out the family name, which a write keeps from the stored entry: given name `Anna` with
  // family name `Roy` reads as `Anna`.
  toFieldValue: (names) => names?.find(isOld)?.given?.join(' '),
  setModelValue: (patient, names) => ({
    ...patient,
    name: replaceEntry(patient.name, isOld, (shown) => changeName(shown, names)),
  }),
});
