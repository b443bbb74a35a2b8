/*
 * Shows one medication as a card with its names, interaction warnings, strength, dose form and
 * pill pictures. The code of `coding` drives two independent requests, one for the drug's
 * properties and one for the picture ids. The card waits only for the properties, and pictures
 * appear whenever their ids arrive. Clicking a thumbnail opens the large picture in a dialog,
 * whose state is kept in `PillImages`.
 */
import ButtonBase from '@mui/material/ButtonBase';
import { styled } from '@mui/material/styles';
import { useEffect, useId, useState } from 'react';
import { useIntl } from 'react-intl';
import type { RawCoding } from '@/fhir';
import {
  Alert,
  appCommonMessages,
  Dialog,
  DialogContent,
  DialogTitle,
  focusRing,
  formatMessageOrString,
  glyphs,
  InheritColourIcon,
  MessageOrText,
} from '@/ui';
import { IconLabelButton } from '../basics/IconLabelButton';
import { LoadingNotice } from '../basics/LoadingNotice';
import {
  type DrugProperties,
  fetchDrugProperties,
  fetchPillImageIds,
  pillImageUrl,
} from './drugTerminology';
import { medicationCardMessages as messages } from './medicationMessages';

const Card = styled('div')(({ theme }) => ({
  padding: '1rem',
  border: `1px solid ${theme['default-border-colour']}`,
  borderRadius: 10,
  overflowWrap: 'anywhere',
  '& p': { marginBlock: '0.5rem 0' },
}));

/**
 * The middle `div` takes the remaining width, which pushes the remove button to the far end.
 */
const Header = styled('div')({
  display: 'flex',
  alignItems: 'center',
  gap: '0.75rem',
  '& > div': { flex: 1 },
});

const GenericName = styled('div')(({ theme }) => ({ color: theme.palette.text.secondary }));

/**
 * `ButtonBase` removes the browser's focus outline, so the focus ring has to be added for keyboard
 * users.
 */
const Thumbnail = styled(ButtonBase)(({ theme }) => ({
  marginTop: '0.75rem',
  marginInlineEnd: '0.75rem',
  '&:focus-visible': focusRing(theme),
  '& img': { width: 96, height: 72, borderRadius: 4, objectFit: 'cover' },
}));

type Props = {
  /** The medication, with an RxNorm concept id as its `code`. */
  coding: RawCoding;
  interactions?: readonly { interactionPair: readonly { description: string }[] }[];
  /**
   * Without this callback the card has no remove button. It receives the whole coding, not just
   * the code.
   */
  onDelete?: (coding: RawCoding) => void;
};

export function MedicationCard({ coding, interactions = [], onDelete }: Props) {
  const { formatMessage } = useIntl();
  const { code = '' } = coding;
  // Undefined means that the properties are still loading, while an empty object means that
  // loading failed.
  const [drug, setDrug] = useState<DrugProperties>();
  const [images, setImages] = useState<readonly string[]>([]);
  useEffect(() => {
    // If the drug's properties cannot be loaded, the card shows the stored name and can be removed.
    fetchDrugProperties(code).then(setDrug, () => setDrug({}));
    // A failure here only leaves out the thumbnails, and the rest of the card is unaffected.
    fetchPillImageIds(code).then(setImages, () => setImages([]));
  }, [code]);
  // Hooks must stay above this early return, because React needs the same hooks to run on each
  // render.
  if (!drug) return <LoadingNotice />;

  // After a failed load `drug` is empty, so `displayName` falls back to the stored name and the
  // paragraphs for the missing properties are left out.
  const { displayName = coding.display, fullGenericName, synonym, strength, rxnormDoseForm } = drug;
  return (
    <Card>
      <Header>
        <InheritColourIcon icon={glyphs.pills} size="lg" />
        <div>
          <strong>{displayName}</strong>
          <GenericName>{fullGenericName}</GenericName>
        </div>
        {onDelete && (
          <IconLabelButton
            icon={glyphs.times}
            aria-label={formatMessage(appCommonMessages.remove)}
            onClick={() => onDelete(coding)}
          />
        )}
      </Header>
      {interactions.map(({ interactionPair }) => {
        // Several pairs of one interaction can carry the same text. The set keeps the first of
        // each, so descriptions A, A, B are shown as A, B, and each can serve as a unique key for
        // its paragraph.
        const descriptions = [...new Set(interactionPair.map(({ description }) => description))];
        return (
          <div key={descriptions.join()}>
            <Alert severity="warning" title={messages.interactionWarning} />
            {descriptions.map((description) => (
              <p key={description}>{description}</p>
            ))}
          </div>
        );
      })}
      {synonym && (
        <p>
          <MessageOrText>{{ ...messages.synonyms, values: { synonym } }}</MessageOrText>
        </p>
      )}
      {strength && (
        <p>
          <MessageOrText>{{ ...messages.strength, values: { strength } }}</MessageOrText>
        </p>
      )}
      {rxnormDoseForm && (
        <p>
          <MessageOrText>
            {{ ...messages.doseForm, values: { form: rxnormDoseForm } }}
          </MessageOrText>
        </p>
      )}
      <PillImages images={images} title={fullGenericName ?? displayName} />
    </Card>
  );
}

function PillImages({ images, title }: { images: readonly string[]; title?: string }) {
  const intl = useIntl();
  // The id of the enlarged picture, which also tells whether the dialog is open: undefined means
  // closed.
  const [showImage, setShowImage] = useState<string>();
  // Links the dialog to its title element, so that screen readers announce the drug's name as the
  // dialog's name.
  const titleId = useId();
  const close = () => setShowImage(undefined);
  return (
    <>
      {images.map((image, place) => (
        <Thumbnail key={image} onClick={() => setShowImage(image)}>
          <img
            src={pillImageUrl('small', image)}
            alt={formatMessageOrString(intl, {
              ...messages.enlarge,
              values: { number: place + 1 },
            })}
            referrerPolicy="no-referrer"
          />
        </Thumbnail>
      ))}
      {showImage && (
        <Dialog open onClose={close} aria-labelledby={titleId} fullWidth maxWidth="lg">
          <DialogTitle ariaTitleId={titleId} onClose={close}>
            {title}
          </DialogTitle>
          <DialogContent>
            <img
              src={pillImageUrl('large', showImage)}
              alt={title}
              width="100%"
              referrerPolicy="no-referrer"
            />
          </DialogContent>
        </Dialog>
      )}
    </>
  );
}
