/*
 * Shows a labelled field for the reminder's time, which can be typed or picked on a clock in a
 * dialog. The parent owns the time and receives each change; the component itself only tracks
 * whether the clock is open and whether the field was left half filled. The latter is read from
 * the DOM when the field loses focus and cleared at the next change.
 */
import { MobileTimePicker } from '@mui/x-date-pickers/MobileTimePicker';
import { timePickerToolbarClasses } from '@mui/x-date-pickers/TimePicker';
import type { DateTime } from 'luxon';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { clockSlots, PickerLanguage } from '@/inputs';
import { glyphs, IconSvg, Label } from '@/ui';
import { commonMessages } from '@/vocabulary';

export type ReminderTimeProps = {
  /**
   * Undefined is passed to the picker as null, which keeps it controlled and shows an empty field.
   */
  symptomTrackerTime?: DateTime | null;
  /** Also called while the user is typing, with null or an invalid time. */
  onChange: (time: DateTime | null) => void;
};

const fieldId = 'reminderPicker';
const labelId = `${fieldId}-label`;

const ClockIcon = () => <IconSvg icon={glyphs.clock} fontSize="small" />;

/** Detects an incomplete time such as "07:mm", for which the picker reports no error. */
function isHalfTyped(field: Element): boolean {
  const sections = [...field.querySelectorAll('[role="spinbutton"]')];
  const filled = sections.filter((section) => section.hasAttribute('aria-valuenow'));
  // For "07:mm" one of two sections is filled, so the result is true. An empty field has none
  // filled and a complete one has all, and neither counts as an error.
  return filled.length > 0 && filled.length < sections.length;
}

/**
 * Runs once the dialog's opening transition has ended. The first button within the label is the
 * one for the hours; if there is none, the focus stays where it is.
 */
function focusHours(dialog: HTMLElement): void {
  const hours = `.${timePickerToolbarClasses.hourMinuteLabel} button`;
  dialog.querySelector<HTMLElement>(hours)?.focus();
}

export default function ReminderTimeField({ symptomTrackerTime, onChange }: ReminderTimeProps) {
  const { formatMessage, locale } = useIntl();
  const [isUnreadable, setIsUnreadable] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  // Matches the plain `en` locale only. There half past seven in the evening reads "07:30 PM"; any
  // other locale, `en-GB` included, shows "19:30".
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
            // Takes the error away as soon as the user goes on typing.
            setIsUnreadable(false);
            onChange(time);
          }}
          onOpen={() => setIsOpen(true)}
          onClose={() => setIsOpen(false)}
          ampm={hasTwelveHours}
          format={hasTwelveHours ? 'hh:mm a' : 'HH:mm'}
          // The open clock offers steps of five minutes, but the field accepts any minute.
          minutesStep={isOpen ? 5 : 1}
          localeText={{
            okButtonLabel: formatMessage(commonMessages.confirm),
            cancelButtonLabel: formatMessage(commonMessages.cancelButton),
          }}
          slots={{ openPickerIcon: ClockIcon }}
          slotProps={{
            ...clockSlots,
            textField: {
              id: fieldId,
              size: 'small',
              // Checked on leaving the field, because a time is necessarily incomplete while it is
              // being typed.
              onBlur: ({ currentTarget }) => setIsUnreadable(isHalfTyped(currentTarget)),
              error: isUnreadable,
              helperText: isUnreadable && formatMessage(commonMessages.timePickerInvalidLabel),
              slotProps: { input: { 'aria-labelledby': labelId } },
              sx: { maxWidth: '9.375rem' },
            },
            // Users of keyboards and screen readers type into the field and don't need the button.
            openPickerButton: { 'aria-hidden': true, tabIndex: -1, sx: { color: 'text.primary' } },
            dialog: { slotProps: { transition: { onEntered: focusHours } } },
          }}
        />
      </div>
    </PickerLanguage>
  );
}
