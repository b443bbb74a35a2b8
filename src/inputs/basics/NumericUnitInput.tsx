/*
 * Renders a native field for a number and joins the unit's display text to its end. The text goes
 * to `onChange` unparsed, so the caller has to make a number of it.
 */
import type { RawCoding } from '../../fhir';
import { type FieldAttributes, fieldAttributes } from './fieldAttributes';
import { AddOn, InputGroup } from './InputGroup';
import { isHandheld } from './isHandheld';
import { NativeField } from './nativeFields';

type Props = FieldAttributes & {
  value?: string | number;
  /** Gets the text as it was typed. */
  onChange: (text: string) => void;
  unit?: RawCoding;
};

export function NumericUnitInput(props: Props) {
  const { id, value, onChange, unit } = props;
  // `aria-labelledby` follows the spread to override it: without a `labelId`, the id "weight"
  // gives "weight-label".
  const field = (
    <NativeField
      {...fieldAttributes(props)}
      aria-labelledby={props.labelId ?? (id && `${id}-label`)}
      // Phones then show their keyboard of digits.
      type={isHandheld() ? 'number' : 'text'}
      value={value ?? ''}
      onChange={({ target }) => onChange(target.value)}
    />
  );
  // A unit without a display text adds no box.
  if (!unit?.display) return field;
  return (
    <InputGroup>
      {field}
      <AddOn>{unit.display}</AddOn>
    </InputGroup>
  );
}
