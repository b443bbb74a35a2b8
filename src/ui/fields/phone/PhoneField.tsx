/*
 * Joins a number input and a type dropdown in one frame, so that together they look like a single
 * field. The component keeps no state: a change in either part reports a whole value, made of that
 * change and the other half taken from `value`. The caller has to store the result and pass it
 * back.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { inputLook } from '../inputLook';
import { NativeSelect } from '../NativeSelect';
import { PhoneNumberInput, type PhoneNumberInputProps } from './PhoneNumberInput';
import { phoneFieldMessages } from './phoneFieldMessages';
import { PhoneType } from './phoneType';

/**
 * The number input has no border or outline of its own, so the frame takes over the focus look of
 * `inputLook`. `input:focus` does not match a focused dropdown.
 */
const Frame = styled('div')(inputLook, ({ theme }) => ({
  display: 'flex',
  padding: 0,
  paddingInlineStart: 12,
  '&:has(input:focus)': inputLook({ theme })['&:focus'],
  '& > * + *': { borderInlineStart: `1px solid ${theme.palette.text.secondary}` },
}));

type PhoneValue = { number?: string; type: PhoneType };

type Props = Omit<PhoneNumberInputProps, 'value' | 'onChange'> & {
  value?: Partial<PhoneValue>;
  onChange: (value: PhoneValue) => void;
  mobileLabel?: string;
  homeLabel?: string;
  workLabel?: string;
  showTypeDropdown?: boolean;
};

/** An international phone number with its type. */
export function PhoneField(props: Props) {
  const {
    value,
    onChange,
    mobileLabel,
    homeLabel,
    workLabel,
    showTypeDropdown = true,
    ...input
  } = props;
  const { formatMessage } = useIntl();
  // A missing type counts as mobile, also while the dropdown is hidden: typing into an empty field
  // reports the number with `type: 'mobile'`.
  const { number, type = PhoneType.mobile } = value ?? {};
  return (
    <Frame>
      <PhoneNumberInput
        {...input}
        value={number}
        onChange={(typed) => onChange({ number: typed, type })}
      />
      {showTypeDropdown && (
        <NativeSelect
          inset
          aria-label={formatMessage(phoneFieldMessages.type)}
          options={[
            { value: PhoneType.mobile, label: mobileLabel ?? phoneFieldMessages.mobile },
            { value: PhoneType.home, label: homeLabel ?? phoneFieldMessages.home },
            { value: PhoneType.work, label: workLabel ?? phoneFieldMessages.work },
          ]}
          disabled={input.disabled}
          value={type}
          onChange={(chosen) => onChange({ number, type: chosen as PhoneType })}
        />
      )}
    </Frame>
  );
}
