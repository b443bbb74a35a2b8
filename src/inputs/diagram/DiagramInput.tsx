/*
 * Lets the user put crosses on an image and stores them as points together with a JPEG of the
 * marked image. A click travels from the canvas to the geometry functions, which return a new list
 * of marks, and `update` then adds that list to the history and schedules a delayed write. The
 * last entry of the history is what the canvas shows, so undo and clear are also just changes to
 * the history. The measured canvas size is shared by the drawing, the conversion of clicks and the
 * snapshot, which keeps the three in step.
 */
import { styled } from '@mui/material/styles';
import { type MouseEvent, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { createPendingWrite } from '@/core/forms';
import type { DiagramAnswer } from '@/questionnaire/answers';
import { appCommonMessages, formatMessageOrString, MessageOrText, SupportMailLink } from '@/ui';
import { InputParts } from '../basics/InputParts';
import { useDirectField } from '../basics/useDirectField';
import { ValidationErrorText } from '../basics/ValidationErrorText';
import type { InputProps } from '../inputProps';
import { ValidationErrors } from '../ValidationErrors';
import { type DiagramTool, DiagramToolbar } from './DiagramToolbar';
import {
  addMark,
  canvasSizeFor,
  type Point,
  removeMark,
  transformDiagram,
} from './diagramGeometry';
import { diagramMessages } from './diagramMessages';
import { type Drawing, drawDiagram, takeSnapshot } from './drawDiagram';
import { useDiagramPicture } from './useDiagramPicture';

const Box = styled('div')(({ theme }) => ({
  overflow: 'hidden',
  // The canvas takes its width from this box. Without containment the canvas would keep the box
  // from shrinking.
  contain: 'inline-size',
  border: `2px solid ${theme['default-border-colour']}`,
  borderRadius: 2,
  backgroundColor: theme['default-general-background-colour'],
}));

/**
 * With `content-box` the border lies outside the width and height, so one canvas pixel is one CSS
 * pixel and a click needs no scaling before it reaches the geometry functions. `manipulation`
 * turns off zooming by double tap, so two quick taps can set two marks.
 */
const Canvas = styled('canvas')(({ theme }) => ({
  display: 'block',
  boxSizing: 'content-box',
  margin: '20px auto',
  border: `2px solid ${theme['default-border-colour']}`,
  backgroundColor: theme.palette.common.white,
  touchAction: 'manipulation',
}));

const ErrorBox = styled(ValidationErrorText)(({ theme }) => ({
  boxSizing: 'border-box',
  maxWidth: 530,
  margin: '20px auto',
  padding: 20,
  backgroundColor: theme.palette.common.white,
  textAlign: 'center',
  overflowWrap: 'anywhere',
}));

const saveDelayInMs = 500;
/**
 * One shared array, so that `marks` keeps its identity between renders while there are none. A new
 * `[]` each time would make the canvas redraw on every render.
 */
const noMarks: readonly Point[] = [];

/** Shows an image on which the user marks points with crosses. */
export function DiagramInput(props: InputProps) {
  const { model, image, disabled, showValidation, messages, errorsId } = props;
  const { value, write } = useDirectField<DiagramAnswer>(props);
  const { picture, hasFailed } = useDiagramPicture(image);
  const { box, size } = useCanvasSize();
  const [selectedTool, setSelectedTool] = useState<DiagramTool>('mark');
  // A stack of mark lists, with the current one last. Stored points become the first entry, so
  // undo can take them away too. The stored value is read on the first render only, and later
  // changes to it do not reach the history.
  const [history, setHistory] = useState(value?.coordinates?.length ? [value.coordinates] : []);
  const [pendingSave] = useState(createPendingWrite);
  // Hands `flush` to React as the cleanup, so a save that is still waiting for its delay is not
  // lost when the input unmounts.
  useEffect(() => pendingSave.flush, [pendingSave]);
  const marks = history.at(-1) ?? noMarks;

  // Takes the whole new history, not a single change. After an undo from [[a], [a, b]] to [[a]],
  // it saves the point a with a matching snapshot, and an empty list is saved as null. The JPEG is
  // made inside `save`, so a click does not have to wait for the encoding.
  const update = (changed: typeof history) => {
    if (!picture) return;
    setHistory(changed);
    const coordinates = changed.at(-1) ?? noMarks;
    const save = () =>
      write(
        coordinates.length > 0
          ? { coordinates, diagram: takeSnapshot({ picture, size, marks: coordinates }) }
          : null,
      );
    pendingSave.schedule(save, saveDelayInMs);
  };

  // Clear appends an empty list instead of emptying the history, so undo can bring the marks back.
  // Undo and clear never become the selected tool, which leaves `handleClick` with only two cases.
  const changeTool = (tool: DiagramTool) => {
    if (tool === 'undo') update(history.slice(0, -1));
    else if (tool !== 'clear') setSelectedTool(tool);
    else if (marks.length > 0) update([...history, noMarks]);
  };

  const handleClick = (click: Point) => {
    if (!picture) return;
    const apply = selectedTool === 'mark' ? addMark : removeMark;
    // Marks are kept in image pixels and the fit is worked out for the current size, so marks stay
    // in place on the image when the canvas is resized.
    const changed = apply(marks, click, transformDiagram(picture, size));
    // Both functions return the same array when the click had no effect. Comparing identities
    // therefore avoids an undo step that changes nothing, and a needless save.
    if (changed !== marks) update([...history, changed]);
  };

  return (
    <InputParts {...props}>
      <Box ref={box}>
        <DiagramToolbar
          selectedTool={selectedTool}
          disabled={disabled || !picture}
          onPress={changeTool}
        />
        {hasFailed ? (
          <PictureError />
        ) : (
          <DiagramCanvas
            picture={picture}
            size={size}
            marks={marks}
            onClick={disabled ? undefined : handleClick}
          />
        )}
      </Box>
      <ValidationErrors
        model={model}
        showValidation={showValidation}
        messages={messages}
        id={errorsId}
      />
    </InputParts>
  );
}

/**
 * The size is 0 until the box has been measured. A box 900 px wide gives 522 and one of 300 px
 * gives 292, as `canvasSizeFor` caps the width at 530 and takes off 8 for the borders.
 */
function useCanvasSize() {
  const box = useRef<HTMLDivElement>(null);
  const [size, setSize] = useState(0);
  useLayoutEffect(() => {
    const element = box.current;
    if (!element) return undefined;
    // A hidden box has the width 0. Keep the last size, which the snapshot of the diagram needs.
    const handleResize = () => setSize((last) => canvasSizeFor(element.offsetWidth) || last);
    const observer = new ResizeObserver(handleResize);
    observer.observe(element);
    // Measures at once, so the canvas has its size before the first paint and does not wait for
    // the observer.
    handleResize();
    return () => observer.disconnect();
  }, []);
  return { box, size };
}

/**
 * The picture is optional here because the canvas is already rendered, and marked as busy, while
 * the image loads.
 */
type CanvasProps = Omit<Drawing, 'picture'> & {
  picture?: HTMLImageElement;
  onClick?: (point: Point) => void;
};

function DiagramCanvas({ picture, size, marks, onClick }: CanvasProps) {
  const intl = useIntl();
  const canvas = useRef<HTMLCanvasElement>(null);
  // Setting the width or height of a canvas erases it, so a new size needs a new drawing. A layout
  // effect does this before the browser paints, which avoids a blank flash.
  useLayoutEffect(() => {
    if (canvas.current && picture) drawDiagram(canvas.current, { picture, size, marks });
  }, [picture, size, marks]);

  // Converts window coordinates to canvas pixels, which start inside the border. With a left edge
  // at 40.6, a border of 2 and a click at 143, x is 143 - 40 - 2 = 101. The border is equally wide
  // on all sides, so `clientLeft` serves for y as well.
  const handleClick = ({ currentTarget, clientX, clientY }: MouseEvent) => {
    const { left, top } = currentTarget.getBoundingClientRect();
    const { clientLeft: border } = currentTarget;
    // clientX and clientY are whole pixels, so the position of the canvas is rounded down too.
    onClick?.({ x: clientX - Math.floor(left) - border, y: clientY - Math.floor(top) - border });
  };

  return (
    <Canvas
      ref={canvas}
      role="img"
      aria-label={formatMessageOrString(intl, {
        ...diagramMessages.picture,
        values: { count: marks.length },
      })}
      aria-busy={!picture}
      data-qa-id="diagram-canvas"
      width={size}
      height={size}
      style={{ cursor: onClick && 'crosshair' }}
      onClick={handleClick}
    />
  );
}

const PictureError = () => (
  <ErrorBox>
    <FormattedMessage {...appCommonMessages.errorOccurred} />{' '}
    <MessageOrText>
      {{ ...appCommonMessages.tryRefreshing, values: { supportLink: <SupportMailLink /> } }}
    </MessageOrText>
  </ErrorBox>
);
