/*
 * Renders a text with the matched passages in bold and in the link colour. The positions may be
 * unsorted and may overlap, so they are first turned into ordered, separate ranges, and the text
 * is then cut along these.
 */
import { styled } from '@mui/material/styles';
import { Fragment } from 'react';
import { runtimeConfig } from '@/core/settings';
import { KitText } from '@/ui';
import type { Position } from './matchPositions';

const Match = styled('strong')(({ theme }) => ({
  color: theme[runtimeConfig.isEVApp ? 'link-text-hover-colour' : 'link-text-colour'],
}));

/** Converts positions to ranges, sorts them by their start and merges those that overlap. */
function toRanges(positions: readonly Position[]) {
  const ranges: { start: number; end: number }[] = [];
  // The copy keeps the caller's array unsorted. For [2, 6], [0, 4] the sorted starts are 0 and 2;
  // since 2 <= 4, the result is one range from 0 to 8. Ranges that merely touch are merged too.
  for (const [start, length] of [...positions].sort(([a], [b]) => a - b)) {
    const last = ranges.at(-1);
    if (last && start <= last.end) last.end = Math.max(last.end, start + length);
    else ranges.push({ start, end: start + length });
  }
  return ranges;
}

type Props = { content: string; positions?: readonly Position[] };

export function HighlightedText({ content, positions = [] }: Props) {
  // After merging, every start is unique and can serve as a React key.
  const ranges = toRanges(positions);
  return (
    <>
      {ranges.map(({ start, end }, index) => (
        <Fragment key={start}>
          <KitText text={content.slice(ranges[index - 1]?.end ?? 0, start)} />
          <Match>
            <KitText text={content.slice(start, end)} />
          </Match>
        </Fragment>
      ))}
      <KitText text={content.slice(ranges.at(-1)?.end ?? 0)} />
    </>
  );
}
