/*
 * Renders a form field for one file that is kept as a document on the server. State and requests
 * come from `useResourceAttachment`; the component turns the result into one of two layouts. With
 * no document, no request under way and no failed load, it offers a drop zone and, if asked, a
 * search. Otherwise it shows progress dots, a failure notice or the preview, with a remove button
 * beside them. Removing empties the field, which brings the drop zone back.
 */
import { keyframes, styled } from '@mui/material/styles';
import { useIntl } from 'react-intl';
import { appCommonMessages, FilePreviewFailed, glyphs, SmallText } from '@/ui';
import { IconLabelButton } from '../basics/IconLabelButton';
import type { InputProps } from '../inputProps';
import { MemberFormInput } from '../MemberFormInput';
import { attachmentMessages } from './attachmentMessages';
import { DropZone } from './DropZone';
import { FileGroup } from './FileGroup';
import { ResourcePreview } from './ResourcePreview';
import { resourceAttachmentMessages as messages } from './resourceAttachmentMessages';
import { useResourceAttachment } from './useResourceAttachment';

/**
 * The first child takes the free width and the remove button keeps its own size, which is why
 * buttons are excluded from the selector. `minWidth: 0` lets that child become narrower than a
 * long title.
 */
const Frame = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'start',
  padding: theme.spacing(1),
  border: `1px solid ${theme['default-border-colour']}`,
  borderRadius: 4,
  '& > :first-of-type:not(button)': { flex: 1, alignSelf: 'center', minWidth: 0 },
}));

/**
 * With only the midpoint given, CSS takes the start and end from the element itself, so a dot
 * shrinks to 30% and grows back in one cycle.
 */
const bounce = keyframes({ '50%': { transform: 'scale(0.3)' } });

/**
 * The delays of 0, 0.15 and 0.3 seconds make the dots move one after the other. With reduced
 * motion they stay visible but stand still.
 */
const Dots = styled('div')({
  padding: 12,
  textAlign: 'center',
  '& span': {
    display: 'inline-block',
    width: 12,
    height: 12,
    margin: 2,
    borderRadius: '50%',
    backgroundColor: 'currentColor',
    animation: `${bounce} 1.2s ease-in-out infinite`,
    '&:nth-of-type(2)': { animationDelay: '0.15s' },
    '&:nth-of-type(3)': { animationDelay: '0.3s' },
    '@media (prefers-reduced-motion: reduce)': { animation: 'none' },
  },
});

type Props = InputProps & {
  accept?: string;
  /** Hides the remove button, for a list of attachments that has its own. */
  multipleAttachments?: boolean;
  /**
   * Leaves only the thumbnail and the title, without the id, the content tag and the access
   * button.
   */
  simplePreview?: boolean;
  /** Whether the user can choose between uploading a file and searching for a stored document. */
  searchIf?: boolean;
  /**
   * Spread last onto the search, so these win over the `model`, `labelId` and `disabled` set here.
   */
  searchSelectProps?: Partial<InputProps>;
};

/** Asks for a file, which is stored in the resource library of the user's current organisation. */
export function ResourceAttachmentInput(props: Props) {
  const { accept = 'image/*, video/*, application/pdf, audio/*', model, disabled } = props;
  const { formatMessage } = useIntl();
  const attachment = useResourceAttachment(props);
  const { document, isBusy, hasLoadFailed, canUpload } = attachment;

  // A failed load does not lead back to the drop zone. The field still holds its reference, and
  // the user has to remove it before attaching another file.
  if (!document && !isBusy && !hasLoadFailed) {
    // Without an organisation only the upload is blocked; the search stays usable. The hint is
    // left out of a disabled input, where logging in would not help.
    return (
      <FileGroup {...props}>
        <DropZone
          label={messages.attachFile}
          accept={accept}
          maxBytes={1_000_000_000}
          disabled={disabled || !canUpload}
          qaId="uploadForm"
          onDrop={attachment.onDrop}
        />
        {!canUpload && !disabled && <SmallText text={messages.needsOrganization} />}
        {props.searchIf && (
          <MemberFormInput
            type="search-select"
            model={model}
            labelId={props.labelId}
            disabled={disabled}
            {...props.searchSelectProps}
          />
        )}
      </FileGroup>
    );
  }

  // The remove button also works during an upload. The reply then no longer finds the value it
  // belongs to and is dropped.
  return (
    <FileGroup {...props}>
      <Frame>
        {isBusy && (
          <Dots role="progressbar" aria-label={formatMessage(appCommonMessages.loadingDotDotDot)}>
            <span />
            <span />
            <span />
          </Dots>
        )}
        {hasLoadFailed && <FilePreviewFailed />}
        {document && (
          <ResourcePreview
            document={document}
            simplePreview={props.simplePreview}
            disabled={disabled}
            onAccessChange={(isPublic) => attachment.patchSecurityLabel(document, isPublic)}
          />
        )}
        {!props.multipleAttachments && (
          <IconLabelButton
            id="removeButton"
            icon={glyphs.times}
            aria-label={formatMessage(attachmentMessages.removeFile)}
            disabled={disabled}
            onClick={attachment.removeAttachment}
          />
        )}
      </Frame>
    </FileGroup>
  );
}
