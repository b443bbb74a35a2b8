import { timePickerToolbarClasses } from '@mui/x-date-pickers/TimePicker';

/** A style for the layout of a picker, whose large text would otherwise widen it. */
export const insidePhoneDialog = {
  '@media (orientation: portrait)': { gridTemplateColumns: '0 minmax(0, 1fr) 0' },
};

// In px, because the clock's face does not grow: a larger arrow would cover the "1".
const arrow = { sx: { fontSize: 24 } };

/** The `slotProps` that keep an open clock inside a phone's dialog when the text is large. */
export const clockSlots = {
  layout: { sx: insidePhoneDialog },
  toolbar: {
    sx: {
      [`& .${timePickerToolbarClasses.hourMinuteLabel}`]: {
        alignItems: 'center',
        // In px, because these digits are large enough already.
        '& *': { fontSize: 48 },
      },
    },
  },
  actionBar: { sx: { flexWrap: 'wrap' } },
  leftArrowIcon: arrow,
  rightArrowIcon: arrow,
};
