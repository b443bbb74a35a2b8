/*
 * Maps each person-related question type to an input whose code is imported on demand, together
 * with the flags that describe it.
 */
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

/**
 * Spread first in each row, so that a row can add to these flags or override them.
 */
const composite = { isTyped: true, showsOwnMessages: true };

/**
 * preloadType in preloadInputs.ts follows `members` recursively: contact names telecom, which in
 * turn names phone. A type must therefore never reach itself through its members, or preloading
 * would not end.
 */
export const personRows: InputRows = {
  name: onDemand(
    () => import('./NameInput'),
    ({ NameInput }, props) => <NameInput {...props} />,
    composite,
  ),
  phone: onDemand(
    () => import('./PhoneInput'),
    ({ PhoneInput }, props) => <PhoneInput {...props} />,
    { ...composite, takesMessages: true },
  ),
  telecom: onDemand(
    () => import('./TelecomInput'),
    ({ TelecomInput }, props) => <TelecomInput {...props} />,
    { ...composite, members: ['phone'] },
  ),
  address: onDemand(
    () => import('./AddressInput'),
    ({ AddressInput }, props) => <AddressInput {...props} {...props.controlProps} />,
    { ...composite, members: ['choice'] },
  ),
  contact: onDemand(
    () => import('./ContactInput'),
    ({ ContactInput }, props) => <ContactInput {...props} />,
    { ...composite, members: ['name', 'choice', 'address', 'telecom'] },
  ),
  phn: onDemand(
    () => import('./HealthCardNumberInput'),
    ({ HealthCardNumberInput }, props) => <HealthCardNumberInput {...props} />,
    { ...composite, members: ['choice'] },
  ),
};
