import { styled } from '@mui/material/styles';
import type { ElementType, ReactNode } from 'react';
import {
  Button,
  CaptionText,
  Heading2,
  KitText,
  MessageTypography,
  SmallText,
  type TextOrMessage,
} from '@/ui';
import { isSystemFontEnlarged } from '../branding';
import { useIsSmallScreen } from './useIsSmallScreen';

const Box = styled('div')(({ theme }) => ({
  display: 'flex',
  gap: theme.spacing(2),
  margin: theme.spacing(2, 0),
}));

const Picture = styled('img')({
  flexShrink: 0,
  alignSelf: 'center',
  width: '100%',
  height: 'auto',
});

const Texts = styled('div')({ flexGrow: 1, minWidth: 0, '& h2': { marginTop: 0 } });

const TitleRow = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: theme.spacing(1),
}));

const AuthorChip = styled('span')(({ theme }) => ({
  display: 'inline-block',
  marginBottom: theme.spacing(1),
  padding: theme.spacing(0, 1),
  border: `1px solid ${theme.palette.gray.mediumDark}`,
  borderRadius: theme.spacing(1.5),
  color: theme.palette.gray.mediumDark,
  fontSize: '0.875rem',
}));

type TitleProps = {
  titleText?: TextOrMessage;
  titleVariant?: 'h1' | 'h2' | 'h3' | 'h4' | 'h5' | 'h6';
  titleComponent?: ElementType;
  subtitleText?: TextOrMessage;
  /** Who published the content, such as a region. */
  contentAuthor?: TextOrMessage;
  /** Uses the design of the feature `appUpgrade`. */
  appUpgrade?: boolean;
};

type ButtonProps = {
  buttonText?: TextOrMessage;
  linkUrl?: string;
  buttonClickHandler?: () => void;
  buttonSecondary?: boolean;
  /** Rendered instead of the button. */
  customButton?: ReactNode;
};

type Props = TitleProps &
  ButtonProps & {
    iconSrc?: string;
    /** Maximum width of the image when it is placed before the text. */
    iconWidth?: string;
    iconOnRight?: boolean;
    /** Rendered at the end of the title row. */
    fontIcon?: ReactNode;
    descriptionText?: TextOrMessage;
    warningText?: ReactNode;
    buttonDescription?: ReactNode;
    className?: string;
  };

function CardTitle(props: TitleProps) {
  const { titleText, titleVariant = 'h2', titleComponent = 'h2', subtitleText } = props;
  const { contentAuthor, appUpgrade } = props;
  return (
    <div>
      {titleText && appUpgrade && <Heading2 text={titleText} />}
      {titleText && !appUpgrade && (
        <MessageTypography variant={titleVariant} component={titleComponent} gutterBottom={1}>
          {titleText}
        </MessageTypography>
      )}
      {contentAuthor && appUpgrade && <CaptionText text={contentAuthor} />}
      {contentAuthor && !appUpgrade && (
        <AuthorChip>
          <KitText text={contentAuthor} />
        </AuthorChip>
      )}
      {subtitleText && <CaptionText text={subtitleText} />}
    </div>
  );
}

function CardButton(props: ButtonProps) {
  const { buttonText, linkUrl, buttonClickHandler, buttonSecondary, customButton } = props;
  if (customButton) return customButton;
  if (!buttonText) return null;
  const KindOfButton = buttonSecondary ? Button.Secondary : Button.Primary;
  return <KindOfButton text={buttonText} to={linkUrl} onClick={buttonClickHandler} />;
}

/** A card with an image, a text and a button. */
export function InfoCard(props: Props) {
  const { iconSrc, iconWidth = '100px', iconOnRight, fontIcon, descriptionText } = props;
  const { warningText, buttonDescription, appUpgrade, className } = props;
  const isSmallScreen = useIsSmallScreen();
  const isColumn = isSmallScreen || isSystemFontEnlarged();
  const isPictureLast = iconOnRight && !isSmallScreen;
  const maxWidth = isPictureLast ? '100px' : iconWidth;
  const picture = iconSrc && <Picture src={iconSrc} alt="" style={{ maxWidth }} />;

  return (
    <Box className={className} style={{ flexDirection: isColumn ? 'column' : 'row' }}>
      {!isPictureLast && picture}
      <Texts>
        <TitleRow>
          <CardTitle {...props} />
          {fontIcon}
        </TitleRow>
        {descriptionText && appUpgrade && <SmallText text={descriptionText} />}
        {descriptionText && !appUpgrade && (
          <MessageTypography color="textSecondary" gutterBottom={2}>
            {descriptionText}
          </MessageTypography>
        )}
        {warningText}
        <CardButton {...props} />
        {buttonDescription}
      </Texts>
      {isPictureLast && picture}
    </Box>
  );
}
