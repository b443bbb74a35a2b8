/*
 * Takes a photo with the native camera plugin and stores it in the answer as a data URL.
 * `takePhoto` waits for the plugin, checks the format and hands the result to `attach`. The value
 * from `useAttachment` then replaces the button with a preview that can be removed. Failures are
 * reported in a toast and in the log, not in the answer.
 */
import { styled } from '@mui/material/styles';
import { DateTime } from 'luxon';
import { FormattedMessage, useIntl } from 'react-intl';
import { nativeBridge } from '@/core/native';
import { appCommonMessages, BsStyleButton } from '@/ui';
import { appLogger } from '@/vocabulary';
import type { InputProps } from '../inputProps';
import { photoItemMessages } from './attachmentMessages';
import { FileErrors } from './FileErrors';
import { FileGroup } from './FileGroup';
import { InputWithHelp } from './InputWithHelp';
import { RemovableFileContent } from './RemovableFileBox';
import { useAttachment } from './useAttachment';
import { useToast } from './useToast';

const Preview = styled('img')({ display: 'block', height: 100, borderRadius: 6 });

/**
 * Base64 is requested because `takePhoto` puts the text straight into a data URL. The plugin is
 * looked up at the time of the call, so a failing lookup is also caught by `takePhoto`.
 */
const getPhoto = () =>
  nativeBridge.getPlugin('Camera').getPhoto({
    allowEditing: false,
    resultType: nativeBridge.getPluginEnum('CameraResultType').Base64,
    correctOrientation: true,
    quality: 90,
    height: 720,
  });

/** The photo input in the phone app, which gets the photo from the camera plugin. */
export function CameraPhotoInput(props: InputProps) {
  const { disabled } = props;
  const { formatMessage } = useIntl();
  const { attachment, attach, onRemove } = useAttachment(props);
  const toast = useToast();

  const takePhoto = async () => {
    try {
      const { format, base64String } = await getPhoto();
      // Both spellings are stored as `image/jpeg`. With another format `attach` is not called, so
      // the answer stays as it was.
      if (format === 'jpeg' || format === 'jpg') {
        // The locale is fixed so that the file name does not vary with the language of the app.
        const time = DateTime.now().toFormat('yyyy-MM-dd hh:mm:ss', { locale: 'en' });
        attach({
          data: `data:image/jpeg;base64,${base64String}`,
          contentType: 'image/jpeg',
          title: `${time}_camera_photo.jpg`,
        });
      } else {
        toast.error(appCommonMessages.error, photoItemMessages.badImageFormat);
        appLogger.error(`User attempted to submit a photo with image type: ${format}`);
      }
    } catch {
      toast.error(appCommonMessages.error, appCommonMessages.errorOccurred);
      // The error is not logged, because its message may contain the photo.
      appLogger.error('The camera plugin threw an error');
    }
  };

  // A value whose `data` is not a data URL still gets the remove button, but its preview has no
  // source and falls back to the alternative text.
  const content = attachment?.data ? (
    <RemovableFileContent
      title={formatMessage(photoItemMessages.removePhoto)}
      disabled={disabled}
      onRemove={onRemove}
    >
      <Preview
        src={attachment.data.startsWith('data:') ? attachment.data : undefined}
        alt={formatMessage(photoItemMessages.previewImageAltText)}
      />
    </RemovableFileContent>
  ) : (
    <BsStyleButton disabled={disabled} onClick={takePhoto}>
      <FormattedMessage {...photoItemMessages.takePhoto} />
    </BsStyleButton>
  );
  return (
    <FileGroup {...props}>
      <InputWithHelp
        content={content}
        helpText={<FormattedMessage {...photoItemMessages.helpText} />}
      />
      <FileErrors {...props} />
    </FileGroup>
  );
}
