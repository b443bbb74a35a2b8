import { MobileTimePicker } from '@mui/x-date-pickers/MobileTimePicker';
import { timePickerToolbarClasses } from '@mui/x-date-pickers/TimePicker';
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { PickerLanguage } from '@/inputs';
import { glyphs, IconSvg, Label } from '@/ui';
import { commonMessages } from '@/vocabulary';

export type ReminderTimeProps = {
  symptomTrackerTime?: DateTime | null;
  /** Also called while the person types: with null, or with a time that is not valid. */
  onChange: (time: DateTime | null) => void;
};

const fieldId = 'reminderPicker';
const labelId = `${fieldId}-label`;

const ClockIcon = () => <IconSvg icon={glyphs.clock} fontSize="small" />;

/** The picker reports no error for "07:mm". */
function isHalfTyped(field: Element): boolean {
  const sections = [...field.querySelectorAll('[role="spinbutton"]')];
  const filled = sections.filter((section) => section.hasAttribute('aria-valuenow'));
  return filled.length > 0 && filled.length < sections.length;
}

function focusHours(dialog: HTMLElement): void {
  const hours = `.${timePickerToolbarClasses.hourMinuteLabel} button`;
  dialog.querySelector<HTMLElement>(hours)?.focus();
}

export default function ReminderTimeField({ symptomTrackerTime, onChange }: ReminderTimeProps) {
  const { formatMessage, locale } = useIntl();
  const [isUnreadable, setIsUnreadable] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const hasTwelveHours = locale === 'en';
  return (
    <PickerLanguage>
      <div>
        <Label
          id={labelId}
          htmlFor={fieldId}
          text={commonMessages.timePickerPlaceholderWithFormat}
        />
        <MobileTimePicker
          value={symptomTrackerTime ?? null}
          onChange={(time) => {
            setIsUnreadable(false);
            onChange(time);
          }}
          onOpen={() => setIsOpen(true)}
          onClose={() => setIsOpen(false)}
          ampm={hasTwelveHours}
          format={hasTwelveHours ? 'hh:mm a' : 'HH:mm'}
          // Any minute may be typed.
          minutesStep={isOpen ? 5 : 1}
          localeText={{
            okButtonLabel: formatMessage(commonMessages.confirm),
            cancelButtonLabel: formatMessage(commonMessages.cancelButton),
          }}
          slots={{ openPickerIcon: ClockIcon }}
          slotProps={{
            textField: {
              id: fieldId,
              size: 'small',
              onBlur: ({ currentTarget }) => setIsUnreadable(isHalfTyped(currentTarget)),
              error: isUnreadable,
              helperText: isUnreadable && formatMessage(commonMessages.timePickerInvalidLabel),
              slotProps: { input: { 'aria-labelledby': labelId } },
              sx: { maxWidth: 150 },
            },
            // Keyboards and screen readers use the field itself.
            openPickerButton: { 'aria-hidden': true, tabIndex: -1, sx: { color: 'text.primary' } },
            dialog: { slotProps: { transition: { onEntered: focusHours } } },
          }}
        />
      </div>
    </PickerLanguage>
  );
}
