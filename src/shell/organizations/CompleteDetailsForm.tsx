/*
 * Renders and checks the details that a member gives to an organisation, and hands them to the
 * next callback without saving anything itself. Texts and category choices live in local state,
 * and fixed default categories are merged in on each render. A submit either moves the focus to
 * the first faulty field or calls next with trimmed texts, the occupation and the selected
 * categories.
 */
import { Checkbox, FormControlLabel } from '@mui/material';
import { styled } from '@mui/material/styles';
import { type FormEvent, useId, useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { type RawCodeableConcept, Reference } from '@/fhir';
import { checkEmail } from '@/questionnaire/validators';
import { BodyText, Button, Heading2, Heading3 } from '@/ui';
import { commonMessages, VELMORA_OCCUPATIONAL_CODE_URL } from '@/vocabulary';
import { settingsMessages } from '../settingsMessages';
import { DottingLoader } from '../widgets';
import type { CategoryReference, CategorySelection, GroupedCategories } from './categories';
import { DetailInput } from './DetailInput';
import { StepHeading } from './StepHeading';

export type Occupation = { value?: string; label?: string };

export type SubmitDetails<Result = unknown> = (
  firstName: string,
  lastName: string,
  email: string,
  occupation: RawCodeableConcept | null,
  categories: CategorySelection[],
) => Result;

/**
 * Keyed by category id, the same id that the options carry.
 */
type Selections = Record<string, CategorySelection>;

/**
 * The order counts twice: it is the order on the screen and the order in which submit looks for a
 * fault. Each name is also a key of the texts state and of settingsMessages, and part of the
 * input's DOM id.
 */
const fields = [
  { name: 'firstName', autoComplete: 'given-name', inputMode: 'text' },
  { name: 'lastName', autoComplete: 'family-name', inputMode: 'text' },
  { name: 'email', autoComplete: 'email', inputMode: 'email' },
] as const;

/**
 * Derived from the list above, which works only because as const keeps the names as literal types.
 */
type FieldName = (typeof fields)[number]['name'];

const Form = styled('form')({ width: '100%' });

/**
 * A fieldset with a legend gives its checkboxes a common name for screen readers; the styles take
 * away the browser's frame.
 */
const Group = styled('fieldset')(({ theme }) => ({
  display: 'grid',
  margin: theme.spacing(0, 0, 2),
  padding: 0,
  border: 0,
  '& > legend': { padding: 0 },
}));

const OptionLabel = styled('span')(({ theme }) => ({ fontFamily: theme.typography.fontFamily }));

/**
 * Checks the trimmed text, as that is what gets submitted. Spaces alone count as empty, and an
 * empty e-mail field is reported as required, not as invalid.
 */
function findError(name: FieldName, text: string): MessageDescriptor | undefined {
  if (text.trim() === '') return commonMessages.required;
  return name === 'email' && !checkEmail(text.trim())
    ? settingsMessages.emailInvalidText
    : undefined;
}

function toConcept({ value, label }: Occupation): RawCodeableConcept {
  return {
    coding: [{ system: VELMORA_OCCUPATIONAL_CODE_URL, code: value, display: label }],
    text: label,
  };
}

type Props = {
  next: SubmitDetails;
  orgName?: string;
  /**
   * Without any groups the heading for additional details is left out too.
   */
  allCategories?: GroupedCategories;
  /** Categories that are checked and that the user cannot uncheck. */
  defaultCategories?: readonly CategoryReference[];
  /** The user's current choices, by category id. */
  userCategories?: Selections;
  firstName?: string;
  lastName?: string;
  email?: string | null;
  /** Passed to `next` unchanged, because the form has no field for the occupation. */
  occupation?: Occupation;
  /** Passes the unchecked categories to `next` as well. */
  isEditMode?: boolean;
  /**
   * Disables the submit button, which also stops a submit by Enter.
   */
  loading?: boolean;
};

/** The form for what an organisation asks of its members: name, e-mail address and categories. */
export function CompleteDetailsForm(props: Props) {
  const { next, orgName, allCategories = {}, defaultCategories = [], occupation } = props;
  const { isEditMode, loading } = props;
  // Prefix for the input ids, so that two forms on one page do not clash.
  const id = useId();
  // The props only supply the first values. If they change while the form is mounted, the typed
  // texts stay as they are.
  const [texts, setTexts] = useState({
    firstName: props.firstName ?? '',
    lastName: props.lastName ?? '',
    email: props.email ?? '',
  });
  const [choices, setChoices] = useState(props.userCategories ?? {});
  const [wasSubmitted, setWasSubmitted] = useState(false);

  // Indexed by the id within the reference, so that a default can be matched with its option and
  // disable that checkbox.
  const defaults: Selections = Object.fromEntries(
    defaultCategories.map(({ display, reference }) => [
      Reference.getReferenceId(reference),
      { display, reference, checked: true },
    ]),
  );
  // Where an id occurs in both, the choice wins because it is spread last.
  const selections = { ...defaults, ...choices };
  const groups = Object.entries(allCategories);

  function submit(event: FormEvent): void {
    event.preventDefault();
    // Errors show only from the first attempt on. They then follow the typing, because they are
    // recomputed on each render.
    setWasSubmitted(true);
    // Finds the first fault in field order: with an empty last name and a malformed e-mail
    // address, the last name gets the focus.
    const faulty = fields.find(({ name }) => findError(name, texts[name]));
    if (faulty) {
      const input = document.getElementById(id + faulty.name);
      input?.focus();
      // `focus` alone could leave the input hidden under the sticky header.
      input?.scrollIntoView({ block: 'center' });
      return;
    }
    // With A checked and B unchecked again, a new member's form passes only A. Edit mode passes
    // both, so that the receiver can tell that B was given up.
    const categories = Object.values(selections).filter(({ checked }) => isEditMode || checked);
    const concept = occupation ? toConcept(occupation) : null;
    // Phone keyboards add a space after a suggested word.
    next(texts.firstName.trim(), texts.lastName.trim(), texts.email.trim(), concept, categories);
  }

  // noValidate turns off the browser's own checks, which would otherwise block the submit event
  // before findError could show its messages.
  return (
    <Form noValidate onSubmit={submit}>
      <StepHeading text={{ ...settingsMessages.completeDetailsTitle, values: { orgName } }} />
      <BodyText text={settingsMessages.completeDetailsDescription} />
      {fields.map(({ name, ...input }) => (
        <DetailInput
          key={name}
          {...input}
          id={id + name}
          label={settingsMessages[name]}
          value={texts[name]}
          onChange={({ target }) => setTexts({ ...texts, [name]: target.value })}
          error={wasSubmitted ? findError(name, texts[name]) : undefined}
        />
      ))}
      {groups.length > 0 && (
        <>
          <Heading2 text={settingsMessages.additionalDetailsTitle} />
          <BodyText text={settingsMessages.additionalDetailsDescription} />
        </>
      )}
      {groups.map(([parentId, { label, options }]) => (
        <Group key={parentId}>
          <legend>{label && <Heading3 text={label} />}</legend>
          {options.map(({ id: optionId, label: display }) => (
            <FormControlLabel
              key={optionId}
              label={<OptionLabel>{display}</OptionLabel>}
              control={<Checkbox />}
              checked={selections[optionId]?.checked ?? false}
              disabled={optionId in defaults}
              onChange={(_event, checked) =>
                setChoices({
                  ...choices,
                  [optionId]: { display, reference: `TrelvoCategory/${optionId}`, checked },
                })
              }
            />
          ))}
        </Group>
      ))}
      <Button.Primary
        type="submit"
        disabled={loading}
        text={commonMessages.confirm}
        endIcon={loading && <DottingLoader />}
      />
    </Form>
  );
}
