/*
 * Renders the advice that goes with a risk status: a heading, a list of rows with icons and a
 * closing guideline. `StatusAdvice` picks the red or the green row table by one boolean and passes
 * each entry to `StatusRecommendationRow`. The tables pair message descriptors with functions for
 * the tags inside the messages, so the translated text decides where a link or an underline
 * stands. They are built once, when the module loads, and shared by all renders.
 */
import { styled } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import type { ReactNode } from 'react';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { MessageText } from '@/core/language';
import { runtimeConfig } from '@/core/settings';
import {
  BodyText,
  Divider,
  ExternalLink,
  type Glyph,
  glyphs,
  InheritColourIcon,
  KitLink,
  type Message,
} from '@/ui';
import { yourStatusMessages as messages } from '../status';

type RowProps = {
  icon: Glyph;
  title: MessageDescriptor;
  description?: MessageDescriptor;
  /** Message values for both the title and the description. */
  values?: Message['values'];
};

/**
 * The keys are the only names that `resourceLink` accepts, so a misspelled name in a table is a
 * type error.
 */
const resourceIds = {
  precautions: '8369ce23-fc4e-4061-9c9a-92d4c2da0ce0',
  telehealth: 'ab96eb47-531b-4287-9543-c6f8592cf369',
  forIndividuals: '9b1d8642-b69a-41d7-a7b6-1116a27d85ef',
};

/**
 * Works in two steps: the name is fixed while a table is built, and the returned function later
 * receives the text between the message's tags. With `telehealth`, the text inside the `a` tag
 * becomes a link to `/resources/` plus the id stored under that name.
 */
const resourceLink = (name: keyof typeof resourceIds) => (parts: ReactNode) => (
  <KitLink to={`/resources/${resourceIds[name]}`}>{parts}</KitLink>
);

const greenRows: RowProps[] = [
  {
    icon: glyphs.walking,
    title: messages.statusPageGreenRecommendation1Title,
    values: { a: resourceLink('precautions') },
  },
  {
    icon: glyphs.peopleArrows,
    title: messages.statusPageGreenRecommendation2Title,
    description: messages.statusPageGreenRecommendation2Description,
  },
];

const redRows: RowProps[] = [
  {
    icon: glyphs.houseUser,
    title: messages.statusPageRedRecommendation1Title,
    description: messages.statusPageRedRecommendation1Description,
  },
  {
    icon: glyphs.phoneVolume,
    title: messages.statusPageRedRecommendation2Title,
    description: messages.statusPageRedRecommendation2Description,
    values: {
      a: resourceLink('telehealth'),
      u: (parts: ReactNode) => (
        <u>
          <MessageText>{parts}</MessageText>
        </u>
      ),
    },
  },
  {
    icon: glyphs.clipboard,
    title: messages.statusPageRedRecommendation3Title,
    description: messages.statusPageRedRecommendation3Description,
  },
];

const guidelineValues = {
  lineBreak: <br />,
  // The address is read when the message is rendered, not when the module loads, so a setting that
  // is filled in later still counts.
  aGuidelines: (parts: ReactNode) => (
    <ExternalLink noIcon href={runtimeConfig.settings.REGIONAL_GUIDELINES_URL}>
      {parts}
    </ExternalLink>
  ),
  aResources: resourceLink('forIndividuals'),
};

const List = styled('ul')({ margin: 0, padding: 0 });

/**
 * With `display: grid` the element is no longer a list item for CSS, so it has no bullet; the icon
 * in the first column takes that place.
 */
const Item = styled('li')(({ theme }) => ({
  display: 'grid',
  gridTemplateColumns: 'auto 1fr',
  gap: theme.spacing(2),
  marginTop: theme.spacing(2),
  '& p': { marginBottom: theme.spacing(0.5) },
}));

const StatusRecommendationRow = ({ icon, title, description, values }: RowProps) => (
  <Item>
    <InheritColourIcon icon={icon} style={{ fontSize: '1.6em' }} />
    <div>
      <BodyText bold text={{ ...title, values }} />
      {description && <BodyText light text={{ ...description, values }} />}
    </div>
  </Item>
);

/** Any status but red gets the green advice. */
export function StatusAdvice({ redStatus }: { redStatus: boolean }) {
  const guideline = redStatus
    ? messages.statusPageGuidelineRedRecommendationWarning
    : messages.statusPageGuidelineGreenRecommendationWarning;
  return (
    <>
      <Typography variant="h6" component="h1">
        <FormattedMessage {...messages.statusPageRecommendationsHeader} />
      </Typography>
      <List>
        {(redStatus ? redRows : greenRows).map((row) => (
          <StatusRecommendationRow key={row.title.id} {...row} />
        ))}
      </List>
      <Divider />
      <BodyText light text={{ ...guideline, values: guidelineValues }} />
    </>
  );
}
