/*
 * Shows a stored document as a thumbnail with its title and, outside the simple preview, its id, a
 * button that copies its content tag and a button that switches its access. The preview keeps no
 * state of its own. It reads the current access from the document and reports the wanted one
 * through `onAccessChange`, so the button changes only when the caller passes in an updated
 * document.
 */
import { styled } from '@mui/material/styles';
import { FormattedMessage } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { DocumentReferenceFormatCode } from '@/fhir';
import { DocumentReferenceViewer, glyphs, MessageOrText } from '@/ui';
import { HelpIcon } from '../basics/HelpIcon';
import { IconLabelButton } from '../basics/IconLabelButton';
import { contentTag, fileOf } from './contentTag';
import { resourceAttachmentMessages as messages } from './resourceAttachmentMessages';
import type { StoredDocument } from './useResourceAttachment';
import { useToast } from './useToast';

/**
 * `anywhere` lets a long file name without spaces break instead of widening the row.
 */
const Summary = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: theme.spacing(1.5),
  fontSize: '0.875rem',
  overflowWrap: 'anywhere',
}));

/**
 * `flex: 'none'` keeps the 75 pixels next to a long title. Wide content is limited to that width,
 * and whatever is taller than 75 pixels is cut off.
 */
const Thumbnail = styled('div')({
  flex: 'none',
  width: 75,
  maxHeight: 75,
  overflow: 'hidden',
  '& > *': { maxWidth: '100%' },
});

const ActionRow = styled('div')({
  display: 'flex',
  alignItems: 'center',
  gap: '0.5rem',
  '& button': { textAlign: 'start' },
});

/**
 * Up to 25 characters stay whole; longer text keeps its first 20 plus three dots, so 26 characters
 * become 23. A missing text gives an empty one.
 */
const shorten = (text = '') => (text.length > 25 ? `${text.slice(0, 20)}...` : text);

type Props = {
  document: StoredDocument;
  simplePreview?: boolean;
  disabled?: boolean;
  /**
   * Receives the access the user wants, which is the opposite of the current one.
   */
  onAccessChange: (isPublic: boolean) => void;
};

export function ResourcePreview({ document, simplePreview, disabled, onAccessChange }: Props) {
  const title = shorten(fileOf(document)?.title);
  // Built from the full title and id, not the shortened ones. It is undefined if the document
  // lists no uploaded file, and then there is no copy button.
  const tag = contentTag(document);
  // One label of whatever kind counts as public; a missing or empty list counts as restricted.
  const isPublic = Boolean(document.securityLabel?.length);
  return (
    <div>
      <Summary>
        <Thumbnail>
          <DocumentReferenceViewer
            id={document.id}
            format={DocumentReferenceFormatCode.thumbnail}
            altText=""
          />
        </Thumbnail>
        {simplePreview ? (
          title
        ) : (
          <div>
            <div>
              <MessageOrText>{{ ...messages.title, values: { title } }}</MessageOrText>
            </div>
            <div>
              <MessageOrText>
                {{ ...messages.id, values: { id: shorten(document.id) } }}
              </MessageOrText>
            </div>
          </div>
        )}
      </Summary>
      {!simplePreview && tag && <CopyTag tag={tag} />}
      {!simplePreview && (
        <ActionRow>
          <IconLabelButton
            id={isPublic ? 'securityLabelLock' : 'securityLabelPublic'}
            style="link"
            icon={isPublic ? glyphs.lock : glyphs.globe}
            label={<FormattedMessage {...(isPublic ? messages.restrict : messages.makePublic)} />}
            disabled={disabled}
            onClick={() => onAccessChange(!isPublic)}
          />
        </ActionRow>
      )}
    </div>
  );
}

function CopyTag({ tag }: { tag: string }) {
  const toast = useToast();
  // The failure message contains the tag itself, so the user can still copy it by hand.
  const copy = () =>
    nativeBridge
      .getPlugin('Clipboard')
      .write({ string: tag })
      .then(
        () => toast.success(messages.tagCopied),
        () => toast.error({ ...messages.copyFailed, values: { tag } }),
      );
  return (
    <ActionRow>
      <IconLabelButton
        id="copyToClipboard"
        style="link"
        icon={glyphs.copy}
        label={<FormattedMessage {...messages.copyTag} />}
        onClick={copy}
      />
      <HelpIcon>
        <FormattedMessage {...messages.tagHelp} />
      </HelpIcon>
    </ActionRow>
  );
}
