/*
 * Renders a text area and, only if a `maxLength` is given, a counter of the characters left. With
 * a limit of 200 and 150 characters typed, the counter gets 50.
 */
import { type FieldAttributes, fieldAttributes } from './fieldAttributes';
import { NativeTextArea } from './nativeFields';
import { RemainingCharacters } from './RemainingCharacters';

type Props = FieldAttributes & {
  value?: string;
  onChange: (text: string) => void;
  rows?: number;
  maxLength?: number;
};

export function TextAreaInput(props: Props) {
  const { value, onChange, rows, maxLength } = props;
  // The empty string keeps the text area controlled while there is no value.
  const text = value ?? '';
  return (
    <>
      <NativeTextArea
        {...fieldAttributes(props)}
        value={text}
        rows={rows}
        maxLength={maxLength}
        onChange={({ target }) => onChange(target.value)}
      />
      {maxLength !== undefined && <RemainingCharacters count={maxLength - text.length} />}
    </>
  );
}
