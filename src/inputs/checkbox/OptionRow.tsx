/*
 * Shows one listed option as a checkbox with a clickable label, and a help icon if the option
 * carries a help text extension. A click passes on a copy of the whole answer with only `checked`
 * changed. The icon stands outside the label, so that a click on it does not toggle the box.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { CODING_OPTION_HELP_TEXT_EXT_URL, Extension } from '@/fhir';
import type { CheckboxAnswer } from '@/questionnaire/answers';
import { MarkdownRenderer } from '@/ui';
import { HelpIcon } from '../basics/HelpIcon';
import { textOfOption } from '../select/selectOption';
import { Checkbox, CheckboxRow } from './Checkbox';

const Label = styled('label')({
  display: 'flex',
  alignItems: 'center',
  minHeight: 44,
  cursor: 'pointer',
});

export type OptionRowProps = {
  id: string;
  value: CheckboxAnswer;
  onChange: (value: CheckboxAnswer) => void;
  disabled?: boolean;
  formatDisplay?: (option: CheckboxAnswer) => ReactNode;
};

export function OptionRow({ id, value, onChange, disabled, formatDisplay }: OptionRowProps) {
  // A null or undefined result of `formatDisplay` falls back to the display. Strings from either
  // source go through `textOfOption`; other nodes are rendered as they are.
  const text = formatDisplay?.(value) ?? value.display;
  const help = Extension.getExtensionValue<string>(value, CODING_OPTION_HELP_TEXT_EXT_URL);
  return (
    <CheckboxRow>
      <Label>
        <Checkbox
          id={id}
          checked={value.checked ?? false}
          disabled={disabled}
          onChange={(checked) => onChange({ ...value, checked })}
        />
        {typeof text === 'string' ? textOfOption({ label: text }) : text}
      </Label>
      {help && (
        <HelpIcon>
          <MarkdownRenderer source={help} openLinksInNewTab />
        </HelpIcon>
      )}
    </CheckboxRow>
  );
}
