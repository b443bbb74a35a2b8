/*
 * Renders the patient and related person sections of the profile form from a table of settings.
 * Both sections pass their defaults and props to `useSection`, then ask it for each title and
 * field by key. The order of those calls fixes the order on screen, while the settings decide only
 * whether a part appears and with which props.
 */
import { type ComponentType, memo, useMemo } from 'react';
import { type FieldPath, Fieldset } from '@/core/forms';
import { safeMerge } from '@/core/safety';
import { LabelledQuestionInput } from '@/inputs';
import { SectionTitle } from '@/ui';
import type { FieldProps } from './fields/fieldProps';
import {
  EmployeeIdField,
  HealthCardNumberField,
  IdentifierFieldset,
  MrnField,
  UniversityIdField,
} from './fields/identifierFields';
import { HumanNameSection, PartnerSection } from './fields/nameFields';
import {
  AddressField,
  BirthDateField,
  ContactWindowField,
  GenderField,
  GenderIdentityField,
  PreferredContactMethodField,
  RelationshipField,
  RoleTypeField,
  TessikProvinceField,
  TestingFrequencyField,
} from './fields/simpleFields';
import { TelecomSection } from './fields/telecomFields';
import {
  PATIENT_SECTION_DEFAULTS,
  RELATED_PERSON_SECTION_DEFAULTS,
  type SectionConfig,
} from './sectionDefaults';

/** All props but `model` and `config` are passed on to every field of the section. */
type Props = Omit<FieldProps, 'config'> & { model: FieldPath; config?: SectionConfig };

/** Returns functions that render a title or a field by its key, unless `config` hides it. */
function useSection(defaults: SectionConfig, { model: _, config, ...shared }: Props) {
  // Merges again only when `config` is a new object, so a caller that keeps its config stable
  // avoids the work.
  const merged = useMemo(() => safeMerge(defaults, config), [defaults, config]);
  // `show` is taken out so that it does not reach the component. The entry's own props are spread
  // last and win over the shared ones. For `mrn`, `{ show: false }` makes this return false, which
  // React renders as nothing; an unknown key gives undefined, with the same effect.
  const render = (key: string, Part: ComponentType, props?: object) => {
    const { show, ...own } = merged[key] ?? {};
    return show && <Part {...props} {...own} />;
  };
  // The section's `model` goes to the `Fieldset` only. Among the shared props it would reach
  // entries without a model of their own, such as `gender`.
  return {
    title: (key: string) => render(key, SectionTitle),
    field: (key: string, Field: ComponentType) => render(key, Field, shared),
  };
}

/**
 * Defined at module level so that its identity stays the same between renders. A component created
 * inside the section would be a new type each time, and React would remount the input.
 */
const PreviousNameField = (input: FieldProps) => (
  <LabelledQuestionInput type="string" model=".previousName" {...input} />
);
const PhotoField = (input: FieldProps) => (
  <LabelledQuestionInput type="photo" model=".photo" {...input} />
);
const AlternatePhoneSection = (input: FieldProps) => <TelecomSection phoneOnly {...input} />;

/**
 * `memo` compares props shallowly, so an inline `config` object defeats it.
 */
export const PatientSection = memo(function PatientSection(props: Props) {
  const { title, field } = useSection(PATIENT_SECTION_DEFAULTS, props);
  return (
    <div data-qa-id="patient-section">
      <Fieldset model={props.model}>
        {title('contactTitle')}
        {field('name', HumanNameSection)}
        {field('previousName', PreviousNameField)}
        {field('telecom', TelecomSection)}
        {field('alternatePhone', AlternatePhoneSection)}
        {field('address', AddressField)}
        {field('mailingAddress', AddressField)}
        {field('gender', GenderField)}
        {field('genderIdentity', GenderIdentityField)}
        {field('birthDate', BirthDateField)}
        <IdentifierFieldset>
          {field('phn', HealthCardNumberField)}
          {field('mrn', MrnField)}
          {field('employeeId', EmployeeIdField)}
          {field('universityOfQuellwoodIdentifier', UniversityIdField)}
        </IdentifierFieldset>
        {field('partner', PartnerSection)}
        {field('photo', PhotoField)}
        {field('tessikProvince', TessikProvinceField)}
        {field('testingFrequency', TestingFrequencyField)}
        {field('roleType', RoleTypeField)}
        {field('preferredContact', PreferredContactMethodField)}
      </Fieldset>
    </div>
  );
});

/**
 * Its title key is `title`, not `contactTitle` as in the patient section, so a config must use the
 * right key for each.
 */
export const RelatedPersonSection = memo(function RelatedPersonSection(props: Props) {
  const { title, field } = useSection(RELATED_PERSON_SECTION_DEFAULTS, props);
  return (
    <div data-qa-id="related-person-section">
      <Fieldset model={props.model}>
        {title('title')}
        {field('name', HumanNameSection)}
        {field('telecom', TelecomSection)}
        {field('alternatePhone', AlternatePhoneSection)}
        {field('preferredContactWindow', ContactWindowField)}
        {field('relationship', RelationshipField)}
      </Fieldset>
    </div>
  );
});
