import { styled } from '@mui/material/styles';
import { MessageOrText } from '@/ui';
import { basicsMessages } from './basicsMessages';

const Counter = styled('div')(({ theme }) => ({
  marginTop: 2,
  fontSize: '0.7em',
  textAlign: 'end',
  '&.at-limit': { color: theme['error-validation-text-colour'] },
}));

type Props = {
  count: number;
  /** Shows nothing before the limit is reached. */
  onlyAtLimit?: boolean;
};

export function RemainingCharacters({ count, onlyAtLimit = false }: Props) {
  const isAtLimit = count <= 0;
  return (
    // Also rendered while empty: a live region that appears together with its text stays silent.
    <div aria-live={isAtLimit ? 'assertive' : 'polite'}>
      {(isAtLimit || !onlyAtLimit) && (
        <Counter className={isAtLimit ? 'at-limit' : undefined}>
          <MessageOrText>
            {{ ...basicsMessages.charactersRemaining, values: { remaining: count } }}
          </MessageOrText>
        </Counter>
      )}
    </div>
  );
}
