/*
 * Renders the head of a section: icon, title, subtitle, description lines, children and divider,
 * each only if given. `SectionTitle` turns its flags into class names, and the rules of `Block`
 * act on those names. The wrapper props replace elements but keep their styles.
 */
import { styled } from '@mui/material/styles';
import type { ElementType, ReactNode } from 'react';
import type { Glyph } from '../icons/glyph';
import { InheritColourIcon } from '../icons/InheritColourIcon';
import { Divider } from '../layout/Divider';
import { KitText } from './KitText';
import type { TextOrMessage } from './message';

/**
 * The order of the rules matters. `extraMargin` is on by default, so with `topMargin` both classes
 * apply, and the later rule wins at the top: 4 units above, 3 below.
 */
const Block = styled('div')(({ theme }) => ({
  '&.extra-margin': { marginBlock: theme.spacing(3) },
  '&.top-margin': { marginTop: theme.spacing(4) },
  '&.centered-text': { textAlign: 'center' },
  '&.icon-title > svg': { color: theme.palette.primary.main },
}));

const Title = styled('h2')(({ theme }) => ({
  margin: theme.spacing(1, 0),
  color: theme.palette.primary.main,
  fontFamily: theme.typography.h2.fontFamily,
  fontSize: 'min(1.25rem, 10vw)',
  lineHeight: 1.3,
  textWrap: 'balance',
}));

const Subtitle = styled('span')(({ theme }) => ({ color: theme.palette.text.secondary }));

const Description = styled('h5')(({ theme }) => ({
  margin: theme.spacing(1, 0),
  color: theme.palette.text.primary,
  fontFamily: theme.typography.fontFamily,
  fontSize: '1rem',
  fontWeight: 400,
  lineHeight: 1.375,
}));

type Props = {
  title?: TextOrMessage;
  /**
   * Has to accept a `className`, or the styles of the title are lost. The same holds for
   * `DescriptionWrapper`.
   */
  TitleWrapper?: ElementType;
  /**
   * Rendered directly and not through `KitText`, so a message has to be formatted by the caller.
   */
  subtitle?: ReactNode;
  /** One line, or an array of lines. */
  description?: TextOrMessage;
  DescriptionWrapper?: ElementType;
  faIcon?: Glyph;
  showDivider?: boolean;
  centered?: boolean;
  extraMargin?: boolean;
  topMargin?: boolean;
  className?: string;
  children?: ReactNode;
};

export function SectionTitle(props: Props) {
  const { title, TitleWrapper, subtitle, description, DescriptionWrapper, faIcon, children } =
    props;
  const { showDivider, centered = true, extraMargin = true, topMargin, className } = props;
  // Flags that are off leave `false` or `undefined` here, which the filter below drops before
  // joining.
  const classes = [
    extraMargin && 'extra-margin',
    topMargin && 'top-margin',
    centered && 'centered-text',
    faIcon && 'icon-title',
    className,
  ];
  // A single text becomes a list of one, and an empty or absent one gives no line. Entries of an
  // array are not checked, so `['a', '']` renders two elements, the second one empty.
  const lines = Array.isArray(description) ? description : description ? [description] : [];

  return (
    <Block className={classes.filter(Boolean).join(' ')}>
      {faIcon && <InheritColourIcon icon={faIcon} size="2x" />}
      {title && (
        <Title as={TitleWrapper}>
          <KitText text={title} />
        </Title>
      )}
      {subtitle && <Subtitle>{subtitle}</Subtitle>}
      {lines.map((line, place) => (
        // The role keeps the description from being a heading, although by default it renders as an
        // h5.
        // biome-ignore lint/suspicious/noArrayIndexKey: lines differ only in their position.
        <Description key={place} as={DescriptionWrapper} role="presentation">
          <KitText text={line} />
        </Description>
      ))}
      {children}
      {showDivider && <Divider />}
    </Block>
  );
}
