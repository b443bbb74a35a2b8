/*
 * Lays out number fields beside a select for their unit, with the validation errors underneath.
 * The caller owns the chosen unit: a pick goes out through `onUnitChange`, and the select changes
 * when the new `unit` comes back. Converting values is left to the caller too.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { FocusOutlineDropdownButton } from '../basics/FocusOutlineDropdownButton';
import { InputGroup } from '../basics/InputGroup';
import type { ErrorMessages } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import type { MeasuredInputProps } from './measuredInputProps';
import { quantityMessages } from './quantityMessages';

/**
 * The doubled class selector `&.wide` is more specific than the plain rule, so it wins for wide
 * groups.
 */
const Group = styled(InputGroup)({
  maxWidth: '12.5rem',
  '&.wide': { maxWidth: '21.875rem' },
});

type Props<Unit extends string> = Pick<
  MeasuredInputProps,
  'name' | 'showValidation' | 'errorsId' | 'disabled'
> & {
  /**
   * The keys identify the units in `unit` and `onUnitChange`; the messages are just their labels.
   */
  units: Readonly<Record<Unit, { code: { message: MessageDescriptor } }>>;
  unit: Unit;
  onUnitChange: (unit: Unit) => void;
  messages: ErrorMessages;
  isWide?: boolean;
  /** The fields before the select for the unit. */
  children: ReactNode;
};

/** A measurement with a select for its unit, and its errors below. */
export function WithUnits<Unit extends string>(props: Props<Unit>) {
  const { name, showValidation, errorsId, disabled, units, unit, onUnitChange, messages } = props;
  const { formatMessage } = useIntl();
  // `Object.keys` returns `string[]`, hence the cast. The options follow the order in which the
  // keys are written in `units`, so `weightUnits` lists pounds first.
  const keys = Object.keys(units) as Unit[];
  // A left-to-right mark keeps the characters of "°C" in order in right-to-left languages.
  const labelOf = (key: Unit) => `\u200e${formatMessage(units[key].code.message)}`;
  return (
    <>
      <Group className={props.isWide ? 'wide' : undefined}>
        {props.children}
        <FocusOutlineDropdownButton
          aria-label={formatMessage(quantityMessages.unit)}
          options={keys.map((key) => ({ value: key, label: labelOf(key) }))}
          value={unit}
          onChange={(key) => onUnitChange(key as Unit)}
          disabled={disabled}
        />
      </Group>
      <ValidationErrors
        model={name}
        showValidation={showValidation}
        messages={messages}
        hideSiblingErrors
        id={errorsId}
      />
    </>
  );
}
