/*
 * Explains why a check wants a location and offers three ways on: entering one, putting it off, or
 * refusing for good. The path of the check arrives in the query string and is carried along on
 * each of them. Entering leads to the postal code screen with the same parameters, putting it off
 * adds a parameter to the path, and refusing changes a setting in the store and opens the path as
 * it is.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { AnalyticsEventName, useLogEvent } from '@/core/analytics';
import { useRouter } from '@/core/routing';
import { runtimeConfig } from '@/core/settings';
import { useAppDispatch } from '@/core/store';
import { Screen } from '@/shell/frame';
import { setAskShareLocation } from '@/state';
import {
  BodyText,
  Button,
  Container,
  HeaderBar,
  Heading1,
  Heading2,
  KitLink,
  PlanActionExitButton,
} from '@/ui';
import { selfCheckMessages } from '../selfCheckMessages';
import { LocationReasons } from './LocationReasons';
import {
  askLocationLater,
  locationScreenAddress,
  POSTAL_CODE_URL,
  readLocationParams,
} from './locationAddresses';
import illustration from './pictures/location.svg?no-inline';

const Main = styled(Container.Basic)(({ theme }) => ({
  marginBlock: theme.spacing(2, 4),
})).withComponent('main');

const Illustration = styled('img')({
  display: 'block',
  width: '100%',
  maxWidth: 300,
  maxHeight: 281,
  margin: '0 auto',
});

/**
 * The doubled `&&` raises the specificity, so that on narrow screens these rules win over the
 * buttons' own styles.
 */
const Choices = styled('div')(({ theme }) => ({
  display: 'grid',
  justifyItems: 'center',
  gap: theme.spacing(2),
  marginTop: theme.spacing(3),
  [theme.breakpoints.down('sm')]: {
    '&& > *': { justifyContent: 'center', width: '100%', textAlign: 'center' },
  },
}));

function LocationChoices() {
  const logEvent = useLogEvent();
  const dispatch = useAppDispatch();
  // Passed on whole, so that the postal code screen learns both the target and whether to leave
  // out the device's position.
  const params = readLocationParams(useRouter().location.search);

  // Unlike "later", this choice leaves no trace in the URL. It has to be in the store, where the
  // gate in front of the checks looks up whether it may ask.
  function neverAskAgain(): void {
    logEvent(AnalyticsEventName.locationDoNotAskMeAgainClicked);
    dispatch(setAskShareLocation(false));
  }

  return (
    <Choices>
      <Button.Primary
        text={selfCheckMessages.enterLocationButton}
        to={locationScreenAddress(POSTAL_CODE_URL, params)}
        onClick={() => logEvent(AnalyticsEventName.locationEnterLocationDetailsClicked)}
      />
      <Button.Secondary
        text={selfCheckMessages.askLaterButton}
        to={askLocationLater(params.target)}
        onClick={() => logEvent(AnalyticsEventName.locationAskMeLaterClicked)}
      />
      <KitLink to={params.target} onClick={neverAskAgain}>
        <FormattedMessage {...selfCheckMessages.neverAgainButton} />
      </KitLink>
    </Choices>
  );
}

/** Explains why a check asks for the location, which the user may enter or refuse. */
export function ShareLocationScreen() {
  const { isPostalCodeOnly } = readLocationParams(useRouter().location.search);
  // Both must hold: a check that needs only a postal code still gets the long text when `isEVApp`
  // is off. The short form swaps the list of reasons and drops the paragraph below it.
  const isShort = runtimeConfig.isEVApp && isPostalCodeOnly;

  return (
    <Screen title={selfCheckMessages.shareLocationTitle}>
      <HeaderBar>
        <PlanActionExitButton />
      </HeaderBar>
      <Main>
        <Illustration src={illustration} alt="" />
        <Heading1 text={selfCheckMessages.helpYourCommunityHeader} />
        <Heading2
          text={
            isPostalCodeOnly
              ? selfCheckMessages.shareLocationSubheaderPostalCodeOnly
              : selfCheckMessages.shareLocationSubheader
          }
        />
        <LocationReasons isShort={isShort} />
        {!isShort && (
          <>
            <Heading2 text={selfCheckMessages.optionalActionInformation} />
            <BodyText text={selfCheckMessages.howToUpdate} />
          </>
        )}
        <LocationChoices />
      </Main>
    </Screen>
  );
}

export default ShareLocationScreen;
