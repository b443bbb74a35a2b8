/*
 * Renders a postal address as a bordered panel of text and choice fields over one composite
 * answer. `useAddress` ties the fields to the form: it reads the current answer, writes the
 * defaults and hands out the props of a field through `field`. An edit runs `onChange`, which
 * rebuilds `text` from the store and then calls the `onChange` of the composite. An edit of the
 * country passes through `changeCountry` first, which may clear the state before the text is
 * built. The options for state and country depend on the current address and the allowed
 * countries.
 */
import { styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { Fieldset, formActions, joinPath, useFormScope } from '@/core/forms';
import { Address } from '@/fhir';
import type { AddressAnswer } from '@/questionnaire/answers';
import { toJS } from '@/questionnaire/model';
import { appCommonMessages } from '@/ui';
import { InputParts } from '../basics/InputParts';
import type { ErrorMessages, InputProps } from '../inputProps';
import { CompositeMember } from '../questions/CompositeMember';
import { MemberColumns } from '../questions/MemberColumns';
import { useCompositeField } from '../questions/useCompositeField';
import { useDefaults } from '../questions/useDefaults';
import { addressMessages as messages } from './addressMessages';
import { countryOptions, stateOptions } from './addressOptions';
import { countryList } from './countryList';

const { required, invalid } = appCommonMessages;

const Panel = styled('div')(({ theme }) => ({
  padding: theme.spacing(2, 2, 0.5),
  border: `1px solid ${theme.palette.divider}`,
  borderRadius: theme.shape.borderRadius,
}));

type CountryConfig = { defaultValue?: string; allowedCountries?: readonly string[] };

type Props = InputProps & {
  /** Custom messages for the validators whose names begin with "valid", such as `validCity`. */
  errorMessages?: ErrorMessages;
};

/**
 * Props written after the spread of `field(...)` override it. That is how the state turns from a
 * text field into a choice, but only when there are states to offer. For an allowed country
 * without a list of states, it remains free text.
 */
export function AddressInput(props: Props) {
  const { model, disabled, showOptionalLabel = true, errorMessages = {} } = props;
  const intl = useIntl();
  const { address, allowedCountries, field, changeCountry } = useAddress(props);
  const states = stateOptions(intl, address, allowedCountries);
  // Locks the country only once the single allowed one is stored. With `['VM']` allowed and `'US'`
  // stored, the select stays enabled, so the user can still switch to `'VM'`.
  const isCountryFixed =
    states.length > 0 && allowedCountries.length === 1 && address.country === allowedCountries[0];
  const { validLine1 = messages.lineLength, validLine2 = messages.lineLength } = errorMessages;
  const { validCity = messages.cityLength, validState = invalid } = errorMessages;
  const { validCountry = invalid, validPostalCode = invalid } = errorMessages;

  return (
    <InputParts {...props}>
      <Panel>
        <Fieldset model={model}>
          <CompositeMember
            {...field('line1')}
            helpText={messages.line1help}
            messages={{ requiredLine1: required, validLine1 }}
          />
          <CompositeMember
            {...field('line2')}
            showOptionalLabel={showOptionalLabel}
            messages={{ validLine2 }}
          />
          <MemberColumns>
            <CompositeMember {...field('city')} messages={{ requiredCity: required, validCity }} />
            <CompositeMember
              {...field('state')}
              {...(states.length > 0 && { type: 'choice', options: states, selectOnlyValue: true })}
              messages={{ requiredState: required, validState }}
            />
          </MemberColumns>
          <MemberColumns>
            <CompositeMember
              {...field('country')}
              type="choice"
              options={countryOptions(intl, address, allowedCountries)}
              selectOnlyValue
              disabled={disabled || isCountryFixed}
              onChange={changeCountry}
              messages={{ requiredCountry: required, validCountry }}
            />
            <CompositeMember
              {...field('postalCode')}
              messages={{ requiredPostalCode: required, validPostalCode }}
            />
          </MemberColumns>
        </Fieldset>
      </Panel>
    </InputParts>
  );
}

/**
 * Binds the address to the form, writes its defaults, and updates its `text` when a field changes.
 */
function useAddress(props: InputProps) {
  const { config } = props;
  const { store } = useFormScope();
  const { value, member } = useCompositeField<AddressAnswer | null>(props);
  const address = value ?? {};
  // An empty `allowedCountries` means no restriction, so `countryOptions` then offers the whole
  // list.
  const { defaultValue, allowedCountries = [] } = (config?.country ?? {}) as CountryConfig;

  // A single allowed country wins over the configured default: `['VM']` with a default of `'US'`
  // gives `'VM'`.
  const defaultCountry = allowedCountries.length === 1 ? allowedCountries[0] : defaultValue;
  // A part that already has a value yields `false` here instead of a default. The country goes
  // through `findCountry`, so a configured code that is not in the list yields undefined and is
  // not written as a country.
  useDefaults(props, {
    type: !address.type && config?.['address-type'],
    use: !address.use && config?.['address-use'],
    // A country that the user has cleared is null.
    country: address.country === undefined && findCountry(defaultCountry)?.code,
  });

  const write = (name: keyof AddressAnswer, text: string | null) =>
    store.dispatch(formActions.change(joinPath(member.resolvedModel, name), text));
  // Reads the address back from the store because `address` belongs to the last render and lacks
  // the change just made. The text is written first, so `member.onChange` runs when the store
  // already holds the new text.
  const onChange = () => {
    write('text', textOf(toJS(store.valueAt(member.resolvedModel)) as AddressAnswer));
    member.onChange();
  };

  return {
    address,
    allowedCountries,
    // One name gives both the path and the label, so it must be a key of the answer and of the
    // messages. The `onChange` here has to follow the spread, or the member's own would run and
    // `text` would go stale.
    field: (name: keyof AddressAnswer & keyof typeof messages) => ({
      ...member,
      type: 'string',
      model: `.${name}`,
      text: messages[name],
      onChange,
    }),
    // Here `address.country` is still the previous country. Going from none to `'VM'` keeps the
    // state, while going from `'VM'` to `'US'`, or clearing the country, removes it. The state
    // must be cleared before `onChange`, or the new text would still contain it.
    changeCountry: (country: unknown) => {
      if (address.country && address.country !== country) write('state', null);
      onChange();
    },
  };
}

const findCountry = (code: unknown) => countryList.find((country) => country.code === code);

/**
 * Formats the address as text. Returns null when only the country is set, which may be just the
 * default.
 */
function textOf({ line1, line2, city, state, postalCode, country }: AddressAnswer): string | null {
  // The call without a country tests whether the other parts give any text. If they do, the
  // country is added by its `display` name from the list, not by its code or its translated name.
  const textWith = (countryName?: string) =>
    Address.buildAddressText([line1, line2], city, state, postalCode, countryName);
  return textWith() ? textWith(findCountry(country)?.display) : null;
}
