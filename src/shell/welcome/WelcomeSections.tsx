/*
 * Renders a description followed by rows that each pair a picture with a text.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { BodyText } from '@/ui';
import { AwaitedPicture } from '../branding';

/**
 * The fixed 56 pixels and the ban on shrinking keep the pictures equal in size, however long the
 * text beside them is.
 */
const Section = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  gap: theme.spacing(2),
  marginBottom: theme.spacing(2),
  '& img': { flexShrink: 0, width: 56, height: 56 },
}));

const Text = styled('p')(({ theme }) => ({
  flexGrow: 1,
  maxWidth: 400,
  margin: 0,
  color: theme.palette.text.primary,
  fontSize: '0.875rem',
  lineHeight: 1.43,
  textAlign: 'start',
}));

type Props = {
  description: MessageDescriptor;
  /**
   * The id of `text` is also the React key, so no two sections in one list may share a message.
   */
  sections: readonly { src: string; alt: string; text: MessageDescriptor }[];
};

export const WelcomeSections = ({ description, sections }: Props) => (
  <>
    <BodyText text={description} />
    {sections.map(({ src, alt, text }) => (
      <Section key={text.id}>
        <AwaitedPicture src={src} alt={alt} />
        <Text>
          <FormattedMessage {...text} />
        </Text>
      </Section>
    ))}
  </>
);
