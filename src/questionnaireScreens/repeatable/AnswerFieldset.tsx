import { keyframes, styled } from '@mui/material/styles';
import { type ReactNode, useEffect, useRef } from 'react';
import { useIntl } from 'react-intl';
import { IconLabelButton } from '@/inputs';
import { formatMessageOrString, glyphs } from '@/ui';
import { repeatableMessages } from './repeatableMessages';

const fade = keyframes({ to: { outlineColor: 'transparent' } });

const Tile = styled('fieldset')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'minmax(0, 1fr) auto',
  alignItems: 'start',
  columnGap: theme.spacing(1),
  minWidth: 0,
  margin: theme.spacing(0, 0, 2),
  padding: theme.spacing(2),
  border: `1px solid ${theme.palette.grey[400]}`,
  borderRadius: 4,
  '&.plain': { padding: 0, border: 0 },
  // Without border and remove button, the answer aligns with the fields around the list.
  '&.bare': { display: 'block', margin: 0 },
  '& > .repeatable-controls': { marginInlineEnd: theme.spacing(-1.5) },
  '&:focus, & > legend:focus': {
    outline: `2px solid ${theme.palette.primary.main}`,
    outlineOffset: 2,
    animation: `${fade} 2s ease-in forwards`,
  },
}));

type Props = {
  /** What one answer is called, such as "Medication". */
  name?: string;
  /** Index of the answer in the list. */
  place: number;
  count: number;
  /** Passing a new object moves the focus to this answer. */
  focusRequest?: object;
  plain?: boolean;
  /** Absent for an answer that must stay. */
  onRemove?: () => void;
  children: ReactNode;
};

/** One answer of a list. */
export function AnswerFieldset(props: Props) {
  const { name = '', place, count, focusRequest, plain, onRemove, children } = props;
  const intl = useIntl();
  const fieldset = useRef<HTMLFieldSetElement>(null);
  useEffect(() => {
    if (!focusRequest) return;
    const legend = fieldset.current?.querySelector<HTMLElement>(':scope > legend');
    (legend ?? fieldset.current)?.focus();
  }, [focusRequest]);

  const title = name && `${name} ${place + 1}`;
  return (
    <Tile
      ref={fieldset}
      className={plain ? `plain${onRemove ? '' : ' bare'}` : undefined}
      aria-label={title && `${title}/${count}`}
      tabIndex={title ? undefined : -1}
    >
      {title && <legend tabIndex={-1}>{title}</legend>}
      <div>{children}</div>
      {onRemove && (
        <div className="repeatable-controls">
          <IconLabelButton
            icon={glyphs.times}
            className="repeatable-remove"
            aria-label={formatMessageOrString(intl, {
              ...repeatableMessages.deleteRepeatableItem,
              values: { item: name, number: place + 1 },
            })}
            onClick={onRemove}
          />
        </div>
      )}
    </Tile>
  );
}
