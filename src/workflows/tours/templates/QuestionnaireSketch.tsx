/*
 * Draws a simplified questionnaire screen as an SVG, in a phone or a desktop version that depends
 * on the width of the window. Both versions share the same drawing code and differ only in a table
 * of rectangles, which also tells where the frame around a highlighted part goes.
 */
import { useTheme } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';

type Area = { x: number; y: number; width: number; height: number };
/**
 * The parts that can be framed. The outline of the device is in the layouts too, but cannot be
 * highlighted.
 */
type Part = 'menu' | 'questions' | 'save' | 'help';

const area = (x: number, y: number, width: number, height: number): Area => ({
  x,
  y,
  width,
  height,
});

/**
 * Positions are in units of the drawing, not pixels. Each device starts at 2 and the view box is 4
 * larger than the device, which leaves room for the thick outline: the phone's view box is 124 by
 * 204.
 */
const layouts: Record<'phone' | 'desktop', Record<Part | 'device', Area>> = {
  phone: {
    device: area(2, 2, 120, 200),
    help: area(98, 12, 14, 14),
    menu: area(14, 38, 96, 16),
    questions: area(14, 68, 96, 92),
    save: area(14, 174, 50, 14),
  },
  desktop: {
    device: area(2, 2, 300, 200),
    help: area(278, 12, 14, 14),
    menu: area(14, 42, 66, 146),
    questions: area(96, 42, 192, 118),
    save: area(96, 174, 60, 14),
  },
};

/** Whether the screen is wide enough for the questionnaire's side menu. */
export function useIsDesktop(): boolean {
  // `CarouselTour` switches to its phone form below the same breakpoint, so the drawing and the
  // carousel change together.
  return useMediaQuery(useTheme().breakpoints.up('md'));
}

/** A drawing of the paged questionnaire on a phone or a desktop. Frames the part `highlight`. */
export function QuestionnaireSketch({ highlight }: { highlight?: Part }) {
  const { palette } = useTheme();
  const layout = layouts[useIsDesktop() ? 'desktop' : 'phone'];
  const { device, help, menu, questions, save } = layout;
  // The frame extends 4 units beyond the part on each side. The phone's save button, 50 by 14 at
  // (14, 174), gets a frame of 58 by 22 at (10, 170).
  const framed = highlight && layout[highlight];
  // A row is drawn 23 units high (9 + 14). A third of the area is about 30.7 on the phone and 39.3
  // on the desktop, so the rows do not touch.
  const rowHeight = questions.height / 3;
  return (
    <svg aria-hidden="true" height="240" viewBox={`0 0 ${device.width + 4} ${device.height + 4}`}>
      <rect {...device} rx="10" fill="none" stroke={palette.grey[700]} strokeWidth="3" />
      <rect {...area(14, 15, 60, 8)} rx="4" fill={palette.grey[700]} />
      <rect {...help} rx="7" fill={palette.primary.main} />
      <text
        x={help.x + 7}
        y={help.y + 11}
        fontSize="11"
        textAnchor="middle"
        fill={palette.primary.contrastText}
      >
        ?
      </text>
      <rect {...menu} rx="3" fill={palette.grey[300]} />
      {[0, 1, 2].map((row) => (
        <g key={row} transform={`translate(${questions.x} ${questions.y + row * rowHeight})`}>
          <rect width={questions.width * 0.7} height="5" rx="2" fill={palette.grey[500]} />
          <rect y="9" width={questions.width} height="14" rx="3" fill={palette.grey[200]} />
        </g>
      ))}
      <rect {...save} rx="7" fill={palette.primary.main} />
      {framed && (
        <rect
          {...area(framed.x - 4, framed.y - 4, framed.width + 8, framed.height + 8)}
          rx="7"
          fill="none"
          stroke={palette.warning.main}
          strokeWidth="3"
        />
      )}
    </svg>
  );
}
