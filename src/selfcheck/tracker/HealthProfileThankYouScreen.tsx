/*
 * Thanks the person for completing the health profile and offers one button that leads on to the
 * self-check. The target comes from the page's own query string, so the link that opens this
 * screen decides where the person goes next.
 */
import { styled } from '@mui/material/styles';
import { parseQuery } from '@/core/query';
import type { ScreenProps } from '@/core/routing';
import { safeAppPath } from '@/core/safety';
import { Screen } from '@/shell/frame';
import { BodyText, Button, Divider, glyphs, Heading1, InheritColourIcon } from '@/ui';
import { selfCheckMessages } from '../selfCheckMessages';
import { ButtonColumn } from './ButtonColumn';
import { NoticeColumn } from './NoticeColumn';

const SuccessIcon = styled(InheritColourIcon)(({ theme }) => ({
  color: theme['icon-default-success-green-colour'],
}));

export function HealthProfileThankYouScreen({ location }: ScreenProps) {
  // The value can be absent or altered by hand in the address, so it goes through safeAppPath
  // below, together with the home path, instead of straight into the button.
  const { from } = parseQuery(location.search);
  return (
    <Screen title={selfCheckMessages.healthProfile}>
      <NoticeColumn as="main">
        <SuccessIcon icon={glyphs.checkCircle} size="7x" />
        <Heading1 text={selfCheckMessages.healthProfileThankYouHeader} />
        <Divider />
        <BodyText text={selfCheckMessages.healthProfileThankYouInstructions} />
        <ButtonColumn>
          <Button.Primary
            centered
            text={selfCheckMessages.continueToSelfCheck}
            to={safeAppPath(from, '/')}
          />
        </ButtonColumn>
      </NoticeColumn>
    </Screen>
  );
}

export default HealthProfileThankYouScreen;
