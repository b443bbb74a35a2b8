// The choices that a questionnaire editor offers.

type Option<Code = string> = { code: Code; display: string };

/**
 * Turns a record of display texts into a record of options, so that a code is written once and
 * serves as both key and `code`. For example, `{ home: 'Home' }` becomes `{ home: { code: 'home',
 * display: 'Home' } }`.
 */
function byCode<Code extends string>(displays: Record<Code, string>) {
  // `Object.entries` and `Object.fromEntries` widen the keys to `string`, so the result needs the
  // cast to get its literal keys back. With it, `AddressUseOptions.home.code` has the type 'home'
  // and a misspelt key fails to compile.
  const entries = Object.entries(displays).map(([code, display]) => [code, { code, display }]);
  return Object.fromEntries(entries) as { readonly [Key in Code]: Option<Key> };
}

const colour = (code: string): Option => ({ code, display: code });

/**
 * The keys keep the order in which they are written here, so listing the values gives 'Center
 * Label' first.
 */
export const StyleConfigOptions = byCode({
  'label-center': 'Center Label',
  'top-margin': 'Extra Top Margin',
  'logo-image': 'Logo Image',
  divider: 'Divider',
  warning: 'Warning',
  information: 'Information',
});

export const LayoutConfigOptions = byCode({ 'layout-card': 'Card', 'layout-vertical': 'Vertical' });

export const AddressUseOptions = byCode({ home: 'Home', old: 'Old' });

export const AddressTypeOptions = byCode({ physical: 'Physical', postal: 'Postal' });

export const ContactRoleOptions = byCode({ N: 'Next Of Kin', C: 'Emergency Contact' });

export const ProcedureTypeOptions = byCode({
  evch: 'EVCH',
  none: 'No anaesthesia options',
  wqh: 'WQH',
});

export const PresentationModeOptions = byCode({
  multiPage: 'Multi Page',
  singlePage: 'Single Page',
  wizard: 'Wizard',
});

/**
 * Not built with `byCode`, because the key differs from the code: `statusBlue` is the key, while
 * `code` and `display` both hold '#D1EDFF'.
 */
export const CounterButtonColourOptions = {
  defaultWhite: colour('#FFFFFF'),
  statusBlue: colour('#D1EDFF'),
  statusYellow: colour('#FFE7BE'),
};

/**
 * Used both for the option's own code and display and as the coding inside its `value`, so the two
 * agree.
 */
const tracker = { code: 'tracker', display: 'Tracker' };

/**
 * The spread copies `code` and `display`, but the `coding` array holds the `tracker` object
 * itself. Changing that object at run time would alter the concept and leave the option as it was.
 */
export const UsageContextOptions = {
  tracker: { ...tracker, value: { code: 'task', valueCodeableConcept: { coding: [tracker] } } },
};

/** One key of an item's configuration. */
type InputConfigField = { key: string; label: string } & (
  | { type: 'boolean' }
  | { type: 'choice' | 'radio'; options: Record<string, Option> }
);

/**
 * Shared by `contact` and `telecom` in `InputConfigMap`, so a change here affects both. The keys
 * keep their `telecom-` prefix in a contact too.
 */
const emailFields: readonly InputConfigField[] = [
  { key: 'telecom-optional-email', label: 'Optional Email', type: 'boolean' },
  { key: 'telecom-disable-email', label: 'Disable Email', type: 'boolean' },
  { key: 'telecom-omit-email', label: 'Omit Email', type: 'boolean' },
];

/** By input type, the configuration keys that an author can set. */
export const InputConfigMap: Partial<Record<string, readonly InputConfigField[]>> = {
  address: [
    { key: 'address-use', label: 'Use', type: 'choice', options: AddressUseOptions },
    { key: 'address-type', label: 'Type', type: 'choice', options: AddressTypeOptions },
  ],
  contact: [
    { key: 'contact-role', label: 'Role', type: 'choice', options: ContactRoleOptions },
    ...emailFields,
  ],
  telecom: emailFields,
  procedure: [
    { key: 'procedureType', label: 'Procedure Type', type: 'radio', options: ProcedureTypeOptions },
  ],
  buttonizedCounter: [
    {
      key: 'increment-button-colour',
      label: 'Colour',
      type: 'choice',
      options: CounterButtonColourOptions,
    },
  ],
  group: [{ key: 'side-by-side-view', label: 'Side-by-side View', type: 'boolean' }],
};

/** The configuration keys whose options are shown as colour swatches. */
export const colourBoxConfigKeys: readonly string[] = ['increment-button-colour'];
