import type { RawCoding } from '@/fhir';
import { type FieldAddOn, FieldWithAddOn } from './FieldWithAddOn';
import { type FieldAttributes, fieldAttributes } from './fieldAttributes';
import { NativeField } from './nativeFields';
import { SearchFieldFrame } from './SearchFieldFrame';

export const longestText = 300;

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

/** A text field with its add-on or search icon, which can stand in a line with other fields. */
export function SingleLineField(props: Props) {
  const { value, onChange, type = 'text', maxLength = longestText, unit, search } = props;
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
        // A full field stays full, so that the note about its limit does not disappear.
        const isFull = text.length >= maxLength;
        if (props.trimOnBlur && !isFull && trimmed !== text) onChange(trimmed);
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
