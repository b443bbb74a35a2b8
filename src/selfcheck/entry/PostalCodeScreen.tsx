/*
 * Lets the user store a postal code and then go on to the check whose path came in the query
 * string. The postal code section and the continue button both follow the stored postal code, so
 * saving or deleting one updates them together. The switch for the device's position appears only
 * if the check can use it and `isEVApp` is off. Skipping needs no postal code, and marks the path
 * so that the check opens without asking again.
 */
import { styled } from '@mui/material/styles';
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { useRouter } from '@/core/routing';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { Screen } from '@/shell/frame';
import { DeviceLocationSwitch, PostalCodeDialog, StoredPostalCode } from '@/shell/location';
import { settingsMessages } from '@/shell/settingsMessages';
import { selectPostalCode } from '@/state';
import {
  BodyText,
  Button,
  Container,
  Divider,
  HeaderBar,
  Heading1,
  Heading2,
  KitLink,
  LinkButton,
  PlanActionExitButton,
} from '@/ui';
import { selfCheckMessages } from '../selfCheckMessages';
import { askLocationLater, readLocationParams } from './locationAddresses';

const Main = styled(Container.Basic)(({ theme }) => ({
  marginBlock: theme.spacing(2, 4),
})).withComponent('main');

const Onwards = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  gap: theme.spacing(2),
}));

/**
 * The section takes focus from code only, as its `tabIndex` is -1, so no outline is drawn around a
 * block that can't be operated.
 */
const Section = styled('div')({ outline: 'none' });

function PostalCodeSection() {
  const postalCode = useAppSelector(selectPostalCode);
  const [isDialogOpen, setIsDialogOpen] = useState(false);
  const section = useRef<HTMLDivElement>(null);

  // The focused button disappears once a postal code is saved or deleted.
  const focusSection = () => section.current?.focus();

  function openDialog(): void {
    // On closing, the dialog focuses the element that had the focus before.
    focusSection();
    setIsDialogOpen(true);
  }

  // The wrapper stays mounted while its content switches between the stored postal code and the
  // button, so it can hold the focus in both cases. The dialog sits outside that switch and is not
  // unmounted by it.
  return (
    <Section ref={section} tabIndex={-1}>
      <Heading2 text={settingsMessages.postalCode} />
      {postalCode ? (
        <StoredPostalCode postalCode={postalCode} onDelete={focusSection} />
      ) : (
        <LinkButton onClick={openDialog}>
          <FormattedMessage {...settingsMessages.postalCodeDialogDescription} />
        </LinkButton>
      )}
      <PostalCodeDialog open={isDialogOpen} onClose={() => setIsDialogOpen(false)} />
    </Section>
  );
}

/** Asks for a postal code, and for the device's position where the check can use it. */
export function PostalCodeScreen() {
  const logEvent = useLogEvent();
  // A known device position doesn't count here: the continue button needs a postal code.
  const hasPostalCode = Boolean(useAppSelector(selectPostalCode));
  // If the query names no usable path, `target` is the self-assessment link, so both ways on still
  // lead somewhere.
  const { target, isPostalCodeOnly } = readLocationParams(useRouter().location.search);
  const { isEVApp } = runtimeConfig;

  return (
    <Screen title={selfCheckMessages.shareLocation}>
      <HeaderBar>
        <PlanActionExitButton />
      </HeaderBar>
      <Main>
        <Heading1 text={selfCheckMessages.shareLocation} />
        {!isEVApp && <BodyText text={selfCheckMessages.shareLocationInstructionsNew} />}
        <Divider />
        <PostalCodeSection />
        <Divider />
        {!isPostalCodeOnly && !isEVApp && (
          <>
            <Heading2 text={settingsMessages.deviceLocation} />
            <DeviceLocationSwitch />
            <Divider />
          </>
        )}
        <Onwards>
          <Button.Primary
            text={settingsMessages.continueToCheckInButton}
            disabled={!hasPostalCode}
            to={target}
          />
          <KitLink
            to={askLocationLater(target)}
            onClick={() => logEvent(AnalyticsEventName.locationAskMeLaterClicked)}
          >
            <FormattedMessage {...settingsMessages.skipSharingLocationDetailsLink} />
          </KitLink>
        </Onwards>
      </Main>
    </Screen>
  );
}

export default PostalCodeScreen;
