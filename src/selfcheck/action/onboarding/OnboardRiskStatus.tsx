/*
 * Shows a three-slide carousel about the risk status until the person has finished or closed it.
 * The slides are built once when the module loads, and hold message descriptors wrapped in
 * `KitText` instead of finished strings. Whether the carousel opens depends on a flag in the
 * store, which the component both reads and sets.
 */
import { styled } from '@mui/material/styles';
import type { ReactNode } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { IntroductionCarousel } from '@/shell/widgets';
import { selectSkipRiskStatusOnboard, setSkipRiskStatusOnboard } from '@/state';
import { KitText, type Message } from '@/ui';
import colours from './pictures/colours.svg?no-inline';
import questions from './pictures/questions.svg?no-inline';
import sharing from './pictures/sharing.svg?no-inline';
import { riskStatusOnboardingMessages as messages } from './riskStatusOnboardingMessages';

const Paragraph = styled('p')(({ theme }) => ({
  margin: theme.spacing(0, 0, 1),
  color: theme.palette.text.secondary,
  fontSize: '0.9375rem',
}));

/**
 * The message id serves as the React key, so one call must not get the same message twice.
 */
const paragraphs = (...texts: Message[]): ReactNode =>
  texts.map((text) => (
    <Paragraph key={text.id}>
      <KitText text={text} />
    </Paragraph>
  ));

/**
 * Both calls on the first slide use the id of `colourMeaning` as key. They don't clash, because
 * each call returns a list of its own.
 */
const colourMeaning = (colour: Message, meaning: Message) =>
  paragraphs({
    ...messages.colourMeaning,
    values: {
      colour: (
        <strong key="colour">
          <KitText text={colour} />
        </strong>
      ),
      meaning: <KitText key="meaning" text={meaning} />,
    },
  });

/**
 * No translated text may be stored here, since this array outlives a change of language.
 */
const slides = [
  {
    picture: colours,
    title: messages.riskStatusOnboardingScreen1Title,
    text: (
      <>
        {paragraphs(messages.riskStatusOnboardingScreen1Description)}
        {colourMeaning(
          messages.riskStatusOnboardingScreen1GreenTitle,
          messages.riskStatusOnboardingScreen1GreenDescription,
        )}
        {colourMeaning(
          messages.riskStatusOnboardingScreen1RedTitle,
          messages.riskStatusOnboardingScreen1RedDescription,
        )}
      </>
    ),
  },
  {
    picture: questions,
    title: messages.riskStatusOnboardingScreen2Title,
    text: paragraphs(
      messages.riskStatusOnboardingScreen2Description,
      messages.riskStatusOnboardingScreen2Question1,
      messages.riskStatusOnboardingScreen2Question2,
      messages.riskStatusOnboardingScreen2Question3,
    ),
  },
  {
    picture: sharing,
    title: messages.riskStatusOnboardingScreen3Title,
    text: paragraphs(
      messages.riskStatusOnboardingScreen3Description1,
      messages.riskStatusOnboardingScreen3Description2,
      messages.riskStatusOnboardingScreen3Description3,
    ),
  },
];

/** Explains the risk status before the first status check-in. */
export function OnboardRiskStatus() {
  const dispatch = useAppDispatch();
  const wasSeen = useAppSelector(selectSkipRiskStatusOnboard);
  // Starting and closing both set the flag, so somebody who leaves on the first slide does not see
  // the carousel again while the flag is kept.
  const finish = () => dispatch(setSkipRiskStatusOnboard(true));
  return <IntroductionCarousel open={!wasSeen} slides={slides} onStart={finish} onClose={finish} />;
}

export default OnboardRiskStatus;
