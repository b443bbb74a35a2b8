import { styled } from '@mui/material/styles';
import { type ComponentProps, useState } from 'react';
import { LazyComponent } from '@/core/routing';
import { glyphs, InheritColourIcon } from '@/ui';
import { AddOn } from '../basics/InputGroup';
import type CalendarPopup from './CalendarPopup';

const Button = styled(AddOn)(({ theme }) => ({
  // Narrow enough for a date field and a time field side by side on a small phone.
  paddingInline: 8,
  color: 'inherit',
  fontSize: '1.25rem',
  cursor: 'pointer',
  '&:disabled': { color: theme.palette.text.disabled, cursor: 'not-allowed' },
}));

const loadCalendar = () => import('./CalendarPopup');

type Props = Omit<ComponentProps<typeof CalendarPopup>, 'anchor' | 'onClose'> & {
  disabled?: boolean;
};

/**
 * Opens the calendar. It is hidden from the keyboard and screen readers, whose users type the date
 * in the field beside it.
 */
export function CalendarButton({ disabled, ...calendar }: Props) {
  const [anchor, setAnchor] = useState<HTMLElement | null>(null);
  return (
    <>
      <Button
        {...{ as: 'button', type: 'button', disabled }}
        tabIndex={-1}
        aria-hidden
        // Keeps the focus in the field. On blur a validation error may disappear, which would move
        // the button away from the pointer before the click.
        onMouseDown={(event) => event.preventDefault()}
        onClick={({ currentTarget }) => setAnchor(currentTarget)}
      >
        <InheritColourIcon icon={glyphs.calendar} />
      </Button>
      {anchor && (
        <LazyComponent
          {...calendar}
          loadComponent={loadCalendar}
          hideLoading
          fallback={null}
          anchor={anchor}
          onClose={() => setAnchor(null)}
        />
      )}
    </>
  );
}
