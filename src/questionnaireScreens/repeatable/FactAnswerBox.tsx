/*
 * Shows one earlier answer as a bordered box with a checkbox and up to three lines of text. It
 * holds no state: the parent passes `isChecked` and must update it in `onChange`. The box is a
 * `label` around the input, so a click on its text also toggles the checkbox.
 */
import { styled } from '@mui/material/styles';
import { MessageOrText } from '@/ui';
import type { FactAnswer } from './factAnswers';
import { repeatableMessages } from './repeatableMessages';

/**
 * The input spans three rows because there can be three lines: title, details and date. A further
 * line would need a larger span to keep the checkbox centred beside them.
 */
const Box = styled('label')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'auto 1fr',
  columnGap: theme.spacing(1.5),
  alignItems: 'center',
  marginBottom: theme.spacing(1),
  padding: theme.spacing(1.5),
  border: `1px solid ${theme['button-boolean-border-colour']}`,
  borderRadius: 4,
  cursor: 'pointer',
  '& input': { gridRow: '1 / span 3', width: 24, height: 24 },
  '& span': { gridColumn: 2 },
  '&.checked': {
    borderColor: theme['button-boolean-border-selected-colour'],
    backgroundColor: theme['button-boolean-background-selected-colour'],
    color: theme['button-boolean-text-selected-colour'],
  },
}));

type Props = { answer: FactAnswer; isChecked: boolean; onChange: () => void };

export function FactAnswerBox({ answer, isChecked, onChange }: Props) {
  const { title, details, reportedAt } = answer;
  return (
    <Box className={isChecked ? 'checked' : undefined}>
      <input type="checkbox" checked={isChecked} onChange={onChange} />
      <span>{title}</span>
      {details && <span>{details}</span>}
      {reportedAt && (
        <span>
          <MessageOrText>
            {{ ...repeatableMessages.reported, values: { date: reportedAt } }}
          </MessageOrText>
        </span>
      )}
    </Box>
  );
}
