/*
 * Renders systolic and diastolic pressure as two number fields that form one answer.
 * useCompositeField supplies the answer and the props that both fields share, and the `pressures`
 * table supplies what differs between them. Range errors are read from the model of the single
 * field, missing-value errors from the model of the whole answer. If both pressures are missing,
 * one error after the fieldset covers them.
 */
import { useId } from 'react';
import { useIntl } from 'react-intl';
import { Fieldset } from '@/core/forms';
import type { BloodPressureAnswer } from '@/questionnaire/answers';
import { isEmptyAnswer } from '@/questionnaire/model';
import { subvalidators, typeValidators } from '@/questionnaire/validators';
import { appCommonMessages } from '@/ui';
import { InputParts } from '../basics/InputParts';
import type { InputProps } from '../inputProps';
import { LabelledMemberInput } from '../questions/LabelledMemberInput';
import { MemberColumns } from '../questions/MemberColumns';
import { useCompositeField } from '../questions/useCompositeField';
import { ValidationErrors } from '../ValidationErrors';
import { bloodPressureMessages as messages } from './bloodPressureMessages';

const { required } = appCommonMessages;

const { systolic, diastolic } = typeValidators.bloodpressure;
/** Leaves out `required`, because its error is shown once for both pressures. */
const rangeRules = { systolic, diastolic };

/**
 * `field` does several jobs: it is the key in the answer, the name of the range rule, the key of
 * its error message and the class name. `missingKey` names an error of the whole answer that
 * belongs to this one pressure.
 */
const pressures = [
  {
    field: 'systolic',
    label: messages.topPressure,
    placeholder: messages.topPressurePlaceholder,
    outOfRange: messages.outOfRangeSystolic,
    missingKey: 'modifiedRequiredSystolic',
  },
  {
    field: 'diastolic',
    label: messages.bottomPressure,
    placeholder: messages.bottomPressurePlaceholder,
    outOfRange: messages.outOfRangeDiastolic,
    missingKey: 'modifiedRequiredDiastolic',
  },
] as const;

export function BloodPressureInput(props: InputProps) {
  const { model, errorsId } = props;
  const { formatMessage } = useIntl();
  // Prefixes the ids of the two error boxes, so that several blood pressure questions on a page do
  // not clash.
  const id = useId();
  const { value, member } = useCompositeField<BloodPressureAnswer>(props);
  const { resolvedModel, showValidation, ...shared } = member;
  const errors = { showValidation, hideSiblingErrors: true };
  // Inside the fieldset, `.systolic` is a relative path. These errors belong to the whole answer
  // and so need its resolved model.
  const recordErrors = { ...errors, model: resolvedModel, noDefaultMessage: true };

  // A field refers to its error box only once validation is shown. With 120 entered and the lower
  // pressure missing, the answer is not empty, so the shared error stays away and the box of the
  // lower field can show "required". The shared error also gives way when the question has its own
  // `required` message.
  return (
    <InputParts {...props}>
      <Fieldset model={model}>
        <MemberColumns>
          {pressures.map(({ field, label, placeholder, outOfRange, missingKey }) => (
            <div key={field} className={field}>
              <LabelledMemberInput
                {...shared}
                compact
                vertical
                type="decimal"
                model={`.${field}`}
                text={label}
                placeholder={formatMessage(placeholder)}
                validators={subvalidators(rangeRules, field) ?? undefined}
                errorsId={showValidation ? id + field : undefined}
              >
                <div id={id + field}>
                  <ValidationErrors
                    {...errors}
                    model={`.${field}`}
                    messages={{ [field]: outOfRange }}
                  />
                  <ValidationErrors {...recordErrors} messages={{ [missingKey]: required }} />
                </div>
              </LabelledMemberInput>
            </div>
          ))}
        </MemberColumns>
      </Fieldset>
      {isEmptyAnswer(value) && !props.messages?.required && (
        <ValidationErrors {...recordErrors} id={errorsId} messages={{ required }} />
      )}
    </InputParts>
  );
}
