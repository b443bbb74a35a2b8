/*
 * Builds the card from two independent settings. The feature flag for vaccines chooses the
 * description, the picture and the button, while isEVApp from the runtime configuration chooses
 * the title and the region. On narrow screens a bar with a logo comes first. The check-in button
 * reads the tracker's state itself, so the card needs to know nothing about it.
 */
import { styled } from '@mui/material/styles';
import useMediaQuery from '@mui/material/useMediaQuery';
import { runtimeConfig } from '@/core/settings';
import { useAppSelector } from '@/core/store';
import { checkInPictures, useIsTrackerDoneToday, useRefreshLocation } from '@/selfcheck/status';
import { feedRegionLabel } from '@/shell/feedParts';
import { makeSelectFeatureFlag } from '@/state';
import { Button, CaptionText, Heading1, PageBanner, SmallText } from '@/ui';
import { AppConfigOMVFeature, selfCheckConstants } from '@/vocabulary';
import { vaccinesHeader } from '../../vaccinesHeader';
import { homeMessages } from '../homeMessages';
import { ProvincialBarLogo } from './ProvincialBarLogo';
import vaccinePicture from './pictures/vaccine.svg?no-inline';

/**
 * Made once, outside the component, so that all renders use the same selector.
 */
const selectHasVaccines = makeSelectFeatureFlag(AppConfigOMVFeature.vaccinesPOC);

/**
 * A theme may lack palette.filter, in which case the bar takes the primary colour.
 */
const LogoBar = styled('div')(({ theme }) => ({
  display: 'flex',
  justifyContent: 'center',
  backgroundColor: theme.palette.filter?.background ?? theme.palette.primary.main,
}));

/**
 * Text and picture share the first row at two to one, and the button gets a row of its own below
 * them.
 */
const Banner = styled(PageBanner)(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: '2fr 1fr',
  alignItems: 'center',
  columnGap: theme.spacing(2),
  paddingBlock: theme.spacing(1, 3),
  '& h1': { marginBottom: theme.spacing(0.5) },
}));

/**
 * The picture fills its column up to 140px. The automatic height keeps its proportions, because
 * the width and height attributes of 160 would otherwise leave it 160px high.
 */
const Illustration = styled('img')({
  justifySelf: 'end',
  marginBlock: 12,
  width: '100%',
  maxWidth: 140,
  height: 'auto',
});

/**
 * Spans the grid from its first line to its last, so the button isn't confined to the text column.
 */
const ButtonRow = styled('div')({ gridColumn: '1 / -1' });

function VaccineButton() {
  return <Button.Primary text={homeMessages.vaccinesLearnMore} to="/vaccines" />;
}

/**
 * A component of its own, so that the hooks for the tracker and the location run only while this
 * button is shown, not when the vaccine button takes its place.
 */
function CheckInButton() {
  const isDoneToday = useIsTrackerDoneToday();
  const refreshLocation = useRefreshLocation();
  return (
    <Button.Primary
      text={isDoneToday ? homeMessages.symptomTrackerRedoButton : homeMessages.symptomTrackerButton}
      to={selfCheckConstants.SYMPTOM_TRACKER_HOME_URL}
      onClick={refreshLocation}
    />
  );
}

/** Card at the top of the home screen, for the daily check-in or for information about vaccines. */
export function HomeCheckInCard() {
  const hasVaccines = useAppSelector(selectHasVaccines);
  // Includes a width of exactly 414px; from 415px on, the bar with the logo is left out.
  const isNarrow = useMediaQuery('(max-width: 414px)');
  const { isEVApp } = runtimeConfig;
  return (
    <>
      {isNarrow && (
        <LogoBar>
          <ProvincialBarLogo />
        </LogoBar>
      )}
      <Banner>
        <div>
          <Heading1 text={isEVApp ? vaccinesHeader : homeMessages.velmoraCovidTitle} />
          <CaptionText text={feedRegionLabel(isEVApp ? 'VM-EV' : undefined)} />
          <SmallText
            text={
              hasVaccines
                ? homeMessages.vaccineInfoDescription
                : homeMessages.symptomTrackerDescription
            }
          />
        </div>
        <Illustration
          src={hasVaccines ? vaccinePicture : checkInPictures.symptomTracker}
          alt=""
          width={160}
          height={160}
        />
        <ButtonRow>{hasVaccines ? <VaccineButton /> : <CheckInButton />}</ButtonRow>
      </Banner>
    </>
  );
}
