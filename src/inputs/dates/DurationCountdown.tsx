/*
 * Shows the time left of a duration taken from the form, and goes on below zero in a different
 * style. `DurationCountdown` reads the minutes and mounts a `Countdown` for them, whose start time
 * is the moment of mounting. `useElapsedSeconds` then ticks about once a second, which redraws the
 * display and, unless the input is disabled, stores the elapsed minutes under a second model path.
 */
import { styled } from '@mui/material/styles';
import { useEffect, useState } from 'react';
import { formActions, useFieldValue, useFormScope } from '@/core/forms';
import { type CodedQuantityAnswer, zeroPad } from '@/questionnaire/answers';
import { variables } from '@/ui';
import { ariaOf } from '../basics/fieldAttributes';
import type { InputProps } from '../inputProps';

const Box = styled('div')(({ theme }) => ({
  ...theme.typography.h2,
  width: 'fit-content',
  minWidth: '10rem',
  marginInline: 'auto',
  padding: theme.spacing(2, 3),
  border: `2px solid ${variables['active-input-border-colour']}`,
  borderRadius: theme.shape.borderRadius,
  background: variables['active-input-border-colour'],
  color: variables['header-text-colour'],
  fontSize: '2rem',
  fontVariantNumeric: 'tabular-nums',
  textAlign: 'center',
  '&.overrun': {
    borderColor: variables['status-red-text-colour'],
    background: variables['default-white-background-colour'],
    color: variables['status-red-text-colour'],
  },
}));

/**
 * Counts down the minutes that the user entered in one question, and writes the elapsed minutes as
 * the answer to another question.
 */
export function DurationCountdown(props: InputProps) {
  const duration = useFieldValue<CodedQuantityAnswer>(props.durationResolvedModel ?? props.model);
  // A missing or unreadable value becomes NaN, for which `Countdown` shows nothing.
  const minutes = Number.parseFloat(String(duration?.value));
  // The key restarts the countdown when the duration changes.
  return <Countdown key={minutes} {...props} minutes={minutes} />;
}

function Countdown({ minutes, ...props }: InputProps & { minutes: number }) {
  // Must stay above the early return, because React needs the same hooks in each render.
  const elapsedSeconds = useElapsedSeconds(props);
  if (!Number.isFinite(minutes)) return null;
  // Rounded because minutes may have decimals: 0.33 minutes are 19.8 seconds and count as 20.
  const remaining = Math.round(minutes * 60) - elapsedSeconds;
  // The sign is written separately, since rounding down a negative number would give the wrong
  // minute: -1 second would become minute -1 instead of "-0:01".
  const seconds = Math.abs(remaining);
  return (
    <Box role="timer" {...ariaOf(props)} className={remaining < 0 ? 'overrun' : undefined}>
      {`${remaining < 0 ? '-' : ''}${Math.floor(seconds / 60)}:${zeroPad(seconds % 60, 2)}`}
    </Box>
  );
}

/**
 * Whole seconds since mounting, computed from the start time because timers may run late or not at
 * all.
 */
function useElapsedSeconds({ elapsedTimeResolvedModel, disabled }: InputProps): number {
  const { store } = useFormScope();
  // `Date.now` is passed, not called, so React runs it once on mounting. The start then stays
  // fixed even if the effect below runs again.
  const [start] = useState(Date.now);
  const [seconds, setSeconds] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      const elapsedMs = Date.now() - start;
      setSeconds(Math.floor(elapsedMs / 1000));
      if (elapsedTimeResolvedModel && !disabled) {
        // Two decimals, kept as text: 61 seconds become "1.02".
        const record = { value: (elapsedMs / 60_000).toFixed(2), code: 'minutes', unit: 'minutes' };
        store.dispatch(formActions.change(elapsedTimeResolvedModel, record, { silent: true }));
      }
      // Waits for the next full second instead of a fixed 1000 ms, so that delays do not add up: a
      // tick at 2300 ms is followed by one after 700 ms.
      timer = setTimeout(tick, 1000 - (elapsedMs % 1000));
    };
    tick();
    // `timer` is reassigned by each tick, so this cancels the latest one and ends the chain.
    return () => clearTimeout(timer);
  }, [store, start, elapsedTimeResolvedModel, disabled]);
  return seconds;
}
