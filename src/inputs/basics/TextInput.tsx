import type { RawCoding } from '@/fhir';
import { type FieldAddOn, FieldWithAddOn } from './FieldWithAddOn';
import { type FieldAttributes, fieldAttributes } from './fieldAttributes';
import { NativeField } from './nativeFields';
import { SearchFieldFrame } from './SearchFieldFrame';

type Props = FieldAttributes & {
  value?: string;
  onChange: (text: string) => void;
  type?: string;
  maxLength?: number;
  /** Removes white space at both ends of the text when the field loses the focus. */
  trimOnBlur?: boolean;
  unit?: RawCoding;
  search?: boolean;
  addOn?: FieldAddOn;
};

export function TextInput(props: Props) {
  const { value, onChange, type = 'text', maxLength = 300, trimOnBlur, unit, search } = props;
  const text = value ?? '';
  const onClear = () => onChange('');
  const addOn = unit?.display ? { text: unit.display } : props.addOn;
  const field = (
    <NativeField
      {...fieldAttributes(props)}
      type={type}
      value={text}
      maxLength={maxLength}
      onChange={({ target }) => onChange(target.value)}
      onBlur={(event) => {
        const trimmed = text.trim();
        if (trimOnBlur && trimmed !== text) onChange(trimmed);
        props.onBlur?.(event);
      }}
    />
  );

  if (search) {
    return (
      <SearchFieldFrame isEmpty={!text} onClear={onClear}>
        {field}
      </SearchFieldFrame>
    );
  }
  if (!addOn) return field;
  return (
    <FieldWithAddOn addOn={addOn} onClear={onClear}>
      {field}
    </FieldWithAddOn>
  );
}
