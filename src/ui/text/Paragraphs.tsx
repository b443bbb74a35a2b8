/*
 * Provides running text in three sizes, derived from one `Paragraph` that sets colour, weight and
 * margin. The shared class lets a parent such as `Alert` reset margins and colour.
 */
import { styled } from '@mui/material/styles';
import { transientProps } from '../theme/transientProps';
import { KitText } from './KitText';
import { kitTextClass } from './kitTextClass';
import type { TextOrMessage } from './message';

type CaptionTextProps = { text?: TextOrMessage; id?: string };
type ParagraphProps = CaptionTextProps & { bold?: boolean; light?: boolean };

/**
 * Sets no font size, so each style derived from it has to.
 */
const Paragraph = styled(
  'p',
  transientProps,
)<{ $bold?: boolean; $light?: boolean }>(({ theme, $bold, $light }) => ({
  margin: '0 0 0.625rem',
  color: $light ? theme.palette.text.secondary : theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontWeight: $bold ? 'bold' : 'normal',
  textWrap: 'pretty',
}));

/**
 * Doubles the bottom margin of the base, from 0.625rem to 1.25rem. The two smaller sizes keep the
 * base margin.
 */
const Body = styled(Paragraph)({
  marginBottom: '1.25rem',
  fontSize: '1rem',
  lineHeight: '1.25rem',
});

const Small = styled(Paragraph)({ fontSize: '0.875rem', lineHeight: '1.25rem' });

const Caption = styled(Paragraph)({ fontSize: '0.75rem', lineHeight: '1rem' });

export function BodyText({ text, id, bold, light }: ParagraphProps) {
  return (
    <Body className={kitTextClass} id={id} $bold={bold} $light={light}>
      <KitText text={text} />
    </Body>
  );
}

export function SmallText({ text, id, bold, light }: ParagraphProps) {
  return (
    <Small className={kitTextClass} id={id} $bold={bold} $light={light}>
      <KitText text={text} />
    </Small>
  );
}

/**
 * Takes neither `bold` nor `light`, so captions have normal weight and the primary text colour.
 */
export function CaptionText({ text, id }: CaptionTextProps) {
  return (
    <Caption className={kitTextClass} id={id}>
      <KitText text={text} />
    </Caption>
  );
}
