/*
 * Collects the name, place and year of an operation, followed by questions about anesthesia. The
 * fields use models that start with a dot and belong to the surrounding `Fieldset`, so together
 * they form one answer. The config selects the anesthesia questions: `procedure` has none,
 * `wqhProcedure` one and `evchProcedure` two. Each of these pairs a yes or no with a list of
 * problems, and both share one label and one place for errors.
 */
import { useId } from 'react';
import { useIntl } from 'react-intl';
import { Fieldset, useFieldValue } from '@/core/forms';
import type { CheckboxAnswer } from '@/questionnaire/answers';
import { procedureTypeOf } from '@/questionnaire/model';
import { appCommonMessages } from '@/ui';
import { InputParts } from '../basics/InputParts';
import { CheckboxGroup } from '../checkbox/CheckboxGroup';
import type { InputProps } from '../inputProps';
import { CompositeMember } from '../questions/CompositeMember';
import { LabelledMemberInput } from '../questions/LabelledMemberInput';
import { MemberColumns } from '../questions/MemberColumns';
import { type MemberProps, useCompositeField } from '../questions/useCompositeField';
import { ValidationErrors } from '../ValidationErrors';
import { type AnesthesiaQuestion, anesthesiaQuestions } from './anesthesiaQuestions';
import { PlaceAndYear } from './PlaceAndYear';
import { procedureMessages as messages, problemMessages } from './procedureMessages';

const { required } = appCommonMessages;

/**
 * Asks for an operation and about problems with anesthesia. `config` decides which of the questions
 * about anesthesia appear.
 */
export function ProcedureInput(props: InputProps) {
  // `member` carries what the fields have in common. It is spread first in each field, so the
  // field's own type, model and text take precedence.
  const { member } = useCompositeField(props);
  return (
    <InputParts {...props}>
      <Fieldset model={props.model}>
        <MemberColumns>
          <CompositeMember
            {...member}
            type="string"
            model=".procedure"
            text={messages.operationOrProcedure}
            messages={{ requiredProcedureName: required }}
          />
          <PlaceAndYear
            member={member}
            location={messages.locationTitle}
            locationHelp={messages.locationHelptext}
            year={messages.year}
          />
        </MemberColumns>
        <MemberColumns>
          {anesthesiaQuestions[procedureTypeOf(props.config)].map((question) => (
            <AnesthesiaProblems key={question.field} question={question} member={member} />
          ))}
        </MemberColumns>
      </Fieldset>
    </InputParts>
  );
}

type Props = { question: AnesthesiaQuestion; member: MemberProps };

/** A question with the answers yes and no. After a yes it lists the problems to choose from. */
function AnesthesiaProblems({ question, member }: Props) {
  // `rule` leads to two error messages. For `requiredProblemsCheckbox`, the key of that name
  // covers a missing yes or no, and `requiredProblemsCheckboxOptions` covers a yes without a
  // chosen problem. The keys must match the names of the validators, or the errors get no text.
  const { field, listField, options, rule, helpText } = question;
  // Takes these two out of the props for the inputs. They go to the one `ValidationErrors` below,
  // which reports on the model of the whole answer and so serves the question and its list
  // together.
  const { resolvedModel, showValidation, ...shared } = member;
  const { formatMessage } = useIntl();
  const id = useId();
  // Not true until the user answers yes, so the list of problems stays hidden both before an
  // answer and after a no.
  const hasProblems = useFieldValue<boolean>(`.${field}`);
  const errorsId = `${id}-problems`;
  // The question and the checkboxes get the same label and error ids. The error id is left out
  // while errors are not shown, so that no field refers to a description too early.
  const input = { ...shared, labelId: id, errorsId: showValidation ? errorsId : undefined };
  // Wrapped in the Markdown marks for bold and inserted into the question as the value
  // `anesthesia`, so translators can place the word freely.
  const anesthesia = `**${formatMessage(messages.anesthesia)}**`;

  // Translates only the label. The form keeps the English display of the option.
  const formatDisplay = ({ code = '' }: CheckboxAnswer) => {
    // A code without a message gives undefined instead of a label, so a new problem option needs
    // an entry in `problemMessages` to be translated.
    const message = problemMessages[code];
    return message && formatMessage(message);
  };

  return (
    <LabelledMemberInput
      {...input}
      compact
      vertical
      type="boolean"
      model={`.${field}`}
      text={{ ...messages[field], values: { anesthesia } }}
      helpText={helpText}
    >
      {hasProblems && (
        <CheckboxGroup
          {...input}
          model={`.${listField}`}
          options={options}
          formatDisplay={formatDisplay}
          openChoice
        />
      )}
      <ValidationErrors
        id={errorsId}
        model={resolvedModel}
        showValidation={showValidation}
        messages={{ [rule]: required, [`${rule}Options`]: messages.pleaseSelectOption }}
        noDefaultMessage
        hideSiblingErrors
      />
    </LabelledMemberInput>
  );
}
