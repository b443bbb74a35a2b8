/*
 * Shows the fields of a medication statement in stages. At first there is only the name. A name
 * with a product id has its details looked up before the other fields appear, and a name without
 * one shows them at once. The values live in the surrounding form and are read by relative models,
 * while a ref here remembers which drug they belong to. Choosing a different drug resets the form,
 * since strength, route and product form depend on the product.
 */
import { styled } from '@mui/material/styles';
import { useMemo, useRef } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { useField, useFieldValue } from '@/core/forms';
import type { OptionAnswer } from '@/questionnaire/answers';
import { LoadingNotice } from '../basics/LoadingNotice';
import { LabelledMemberInput } from '../questions/LabelledMemberInput';
import type { ResourceFieldsProps } from '../resources/ResourceFormShell';
import { type YearMonth, yearMonthToFhir } from '../resources/resourceFields';
import { FrequencyFields } from './FrequencyFields';
import type { MedicationStatementValue } from './medicationStatementConverter';
import { medicationStatementFormMessages as messages } from './medicationStatementFormMessages';
import {
  type ProductDetails,
  useMedicationSearch,
  useProductDetails,
} from './useMedicationDatabase';

const Hint = styled('p')(({ theme }) => ({
  margin: '0 0 1.5rem',
  padding: '1rem',
  borderRadius: 4,
  backgroundColor: theme['error-information-background-colour'],
  color: theme['error-information-text-colour'],
}));

const Heading = styled('h2')(({ theme }) => ({
  paddingBottom: '0.5rem',
  borderBottom: `1px solid ${theme['default-border-colour']}`,
  fontSize: '1.125rem',
}));

export function MedicationStatementFields({
  showValidation,
  resetForm,
}: ResourceFieldsProps<MedicationStatementValue>) {
  const { formatMessage } = useIntl();
  // The model "." reads the whole statement. The fallback covers a form that has no value yet.
  const { id, medicationName, medicationIsActive } =
    useFieldValue<MedicationStatementValue>('.') ?? {};
  const productId = medicationName?.value;
  const fetchOptions = useMedicationSearch();
  // While this is empty for a product id, the other fields stay hidden and PendingLookups blocks
  // submitting.
  const details = useProductDetails(productId);
  // The drug that the other fields belong to. It is kept while the name field is empty, so that
  // choosing the same drug again does not reset them.
  const answeredFor = useRef(productId);

  // With "a" remembered, emptying the name returns early and keeps "a". Choosing "a" again then
  // resets nothing, while choosing "b" leaves only the id and the new name. The id is kept so that
  // the form still stands for the same statement. If nothing is remembered, as on the first
  // choice, there is no reset.
  const clearForOtherDrug = (name: OptionAnswer | null) => {
    if (!name) return;
    if (answeredFor.current && answeredFor.current !== name.value)
      resetForm({ id, medicationName: name });
    answeredFor.current = name.value;
  };

  const field = { showValidation, vertical: true, required: true };
  // The end date appears only for an explicit false, because a question that is not answered yet
  // is undefined and does not mean that the medication was stopped.
  return (
    <>
      <LabelledMemberInput
        {...field}
        type="async-select"
        model=".medicationName"
        text={messages.medicationName}
        creatable
        controlProps={{
          fetchOptions,
          debounceTime: 500,
          noOptionsMessage: formatMessage(messages.noOptionsMessage),
        }}
        onChange={(name) => clearForOtherDrug(name as OptionAnswer | null)}
      />
      {productId && !details && <PendingLookups />}
      {medicationName && (details || !productId) && (
        <>
          <LabelledMemberInput
            {...field}
            type="yearMonth"
            model=".effectiveStartDate"
            text={messages.startedMedication}
          />
          <LabelledMemberInput
            {...field}
            type="boolean"
            model=".medicationIsActive"
            text={messages.currentlyTakingMedication}
          />
          {medicationIsActive === false && <EndDateField showValidation={showValidation} />}
          <ProductFields {...details} showValidation={showValidation} />
          <FrequencyFields showValidation={showValidation} />
          <Heading>
            <FormattedMessage {...messages.additionalDetails} />
          </Heading>
          <LabelledMemberInput vertical type="text" model=".notes" text={messages.notes} />
        </>
      )}
    </>
  );
}

function EndDateField({ showValidation }: { showValidation: boolean }) {
  // The start is a dependency of the validators below, so changing it registers a check against
  // the new date.
  const start = yearMonthToFhir(useFieldValue<YearMonth>('.effectiveStartDate'));
  // Memoised: a new object would register the validators again.
  const validators = useMemo(
    () => ({
      // Passes while either date is missing, as the required check already covers an empty end
      // date. FHIR dates run from year to day with leading zeros, so comparing the texts compares
      // the dates: "2020-09" comes before "2020-10". Equal dates pass.
      notBeforeStart: (date: unknown) => {
        const end = yearMonthToFhir(date as YearMonth);
        return !start || !end || start <= end;
      },
    }),
    [start],
  );
  return (
    <LabelledMemberInput
      vertical
      required
      showValidation={showValidation}
      type="yearMonth"
      model=".effectiveEndDate"
      text={messages.endedMedication}
      validators={validators}
      messages={{ notBeforeStart: messages.endBeforeStart }}
    />
  );
}

/**
 * Kept outside the component so that each render passes the same object, for the same reason as
 * the memoised validators above.
 */
const failing = { pending: () => false };

/**
 * Registers a validator that always fails, so that the form cannot be submitted before the fields
 * of the chosen drug are loaded.
 */
function PendingLookups() {
  // No control edits this member. It only gives the validator a place in the form while the
  // details are missing.
  useField('.lookups', { validators: failing });
  return <LoadingNotice />;
}

/**
 * The database returns plain texts, so each text serves as its own code.
 */
const toOptions = (texts: readonly string[]) =>
  texts.map((text) => ({ code: text, display: text }));

/**
 * Shows only the selects for which the medication database returned options. A required select
 * without options could never be answered.
 */
function ProductFields({
  routes = [],
  strengths = [],
  forms = [],
  showValidation,
}: Partial<ProductDetails> & { showValidation: boolean }) {
  // A saved statement may hold a product form that the database does not list. It is added to the
  // options so that the select can still show it: with "tablet" listed and "capsule" saved, both
  // are offered.
  const chosenForm = useFieldValue<string>('.rate.code');
  const field = { showValidation, vertical: true, required: true };
  // Strength and rate appear together or not at all, which suits the dosage converter, as it
  // writes neither without the other. For a name without a product id all lists are empty, so the
  // hint takes their place.
  return (
    <>
      {routes.length > 0 && (
        <LabelledMemberInput
          {...field}
          type="choice"
          model=".route"
          text={messages.howDoYouTakeMedication}
          options={toOptions(routes)}
        />
      )}
      {strengths.length > 0 && forms.length > 0 ? (
        <>
          <LabelledMemberInput
            {...field}
            type="choice"
            model=".dose"
            text={messages.medicationStrength}
            options={toOptions(strengths)}
          />
          <LabelledMemberInput
            {...field}
            type="customDuration"
            model=".rate"
            text={messages.medicationDose}
            options={toOptions(
              chosenForm && !forms.includes(chosenForm) ? [...forms, chosenForm] : forms,
            )}
            controlProps={{ valuePlaceholder: undefined, codePlaceholder: undefined }}
          />
        </>
      ) : (
        <Hint>
          <FormattedMessage {...messages.medicationDatabaseError} />
        </Hint>
      )}
    </>
  );
}
