/*
 * Draws the card for one child page in one of three looks. `deprecatedToc` is checked first and
 * selects the legacy card whatever `layout` says; otherwise `layout` chooses between a framed card
 * with an image and a plain row with a divider. `CardLink` is separate, so the caller decides
 * where a card leads.
 */
import MuiCard from '@mui/material/Card';
import { alpha, styled, useTheme } from '@mui/material/styles';
import type { ComponentType } from 'react';
import type { RawReference } from '@/fhir';
import {
  BodyText,
  Card,
  DocumentReferenceViewer,
  focusRing,
  SmallText,
  TextLink,
  type TextOrMessage,
} from '@/ui';
import { RowDivider } from '../feedWidgets';
import { referencedId } from './compositionTree';
import { resourceLibraryMessages } from './resourceLibraryMessages';

/** Makes a whole card a link. */
export const CardLink = styled(TextLink)(({ theme }) => ({
  position: 'relative',
  display: 'block',
  borderRadius: theme.shape.borderRadius,
  '&:focus-visible': focusRing(theme),
}));

/**
 * The child is positioned absolutely and adds no height, so the slot has to get its height from
 * the card around it. The doubled `&&` raises the specificity above that of the image's own
 * single-class styles.
 */
const ImageSlot = styled('div')(({ theme }) => ({
  position: 'relative',
  flexShrink: 0,
  width: 75,
  overflow: 'hidden',
  backgroundColor: theme.palette.gray.lightest,
  '&& > *': { position: 'absolute', inset: 0, height: '100%' },
  '&& img': { height: '100%' },
}));

const LegacyCard = styled(MuiCard)(({ theme }) => ({
  display: 'flex',
  minHeight: '6em',
  marginBlock: theme.spacing(2),
  '&:hover': { backgroundColor: alpha(theme['button-group-selected-text-colour'], 0.08) },
}));

const LegacyContent = styled('div')(({ theme }) => ({
  alignSelf: 'center',
  padding: theme.spacing(1.5, 2, 0.5),
  '& p': { marginBottom: theme.spacing(1) },
}));

// Decorative: the colours carry no status.
const stripColours = ['red', 'yellow', 'green', 'blue', 'purple'] as const;

export type CardLook = { deprecatedToc?: boolean; layout?: 'image' | 'minimal' };

type Props = CardLook & {
  bannerImage?: RawReference | null;
  title: TextOrMessage;
  text?: TextOrMessage;
  /** Renders the image instead of `DocumentReferenceViewer`. Legacy cards ignore `TocImage`. */
  TocImage?: ComponentType<{ id: string; altText: string }>;
  /**
   * Position in the list, counted from 0. It only picks the strip colour of a legacy card without
   * an image.
   */
  index: number;
};

export function TableOfContentsCard(props: Props) {
  const { bannerImage, title, text, index, deprecatedToc, layout = 'image' } = props;
  const { TocImage = DocumentReferenceViewer } = props;
  const theme = useTheme();
  const imageId = referencedId(bannerImage);

  if (deprecatedToc) {
    // The remainder wraps round the five colours: index 0 gives red, 4 gives purple and 6 gives
    // yellow.
    const colour = stripColours[index % stripColours.length] ?? 'red';
    // With an image the inline colour stays undefined, so the slot keeps its grey background
    // behind the picture.
    const backgroundColor = imageId ? undefined : theme[`status-${colour}-background-colour`];
    return (
      <LegacyCard>
        <ImageSlot aria-hidden style={{ width: 96, backgroundColor }}>
          {imageId && <DocumentReferenceViewer id={imageId} altText="" />}
        </ImageSlot>
        <LegacyContent>
          <BodyText text={title} />
          {text && <SmallText light text={text} />}
        </LegacyContent>
      </LegacyCard>
    );
  }

  // Shared by both layouts below, so a change here affects the framed card and the plain row
  // alike.
  const content = (
    <Card.Content>
      <Card.Title text={title} />
      {text && <Card.Description text={text} />}
    </Card.Content>
  );
  switch (layout) {
    case 'image':
      return (
        <Card>
          {imageId && (
            <ImageSlot aria-hidden>
              <TocImage id={imageId} altText="" />
            </ImageSlot>
          )}
          {content}
        </Card>
      );
    // `bannerImage` is ignored in this layout.
    case 'minimal':
      return (
        <>
          {content}
          <RowDivider />
        </>
      );
    // The type rules this out, but a value that is unknown at run time gets a visible message
    // instead of an empty link.
    default:
      return <BodyText text={resourceLibraryMessages.invalidLayout} />;
  }
}
