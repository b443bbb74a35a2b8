import { styled } from '@mui/material/styles';
import { MessageOrText } from '@/ui';
import { basicsMessages } from './basicsMessages';

const Counter = styled('div')(({ theme }) => ({
  marginTop: 2,
  fontSize: '0.7em',
  textAlign: 'end',
  '&.at-limit': { color: theme['error-validation-text-colour'] },
}));

export function RemainingCharacters({ count }: { count: number }) {
  const isAtLimit = count <= 0;
  return (
    <Counter
      className={isAtLimit ? 'at-limit' : undefined}
      aria-live={isAtLimit ? 'assertive' : 'polite'}
    >
      <MessageOrText>
        {{ ...basicsMessages.charactersRemaining, values: { remaining: count } }}
      </MessageOrText>
    </Counter>
  );
}
