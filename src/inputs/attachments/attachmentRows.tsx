/*
 * Maps the attachment question types to the components that render them. The components are
 * imported dynamically, so their code is fetched only when needed. The photo type picks between
 * camera and file upload.
 */
import { nativeBridge } from '@/core/native';
import { typeValidators } from '@/questionnaire/validators';
import type { InputRows } from '../inputRow';
import { onDemand } from '../onDemand';

const ownMessages = { showsOwnMessages: true, takesMessages: true };

const cameraPhoto = onDemand(
  () => import('./CameraPhotoInput'),
  ({ CameraPhotoInput }, props) => <CameraPhotoInput {...props} />,
  ownMessages,
);

const chosenPhoto = onDemand(
  () => import('./AttachmentInput'),
  ({ PhotoAttachmentInput }, props) => <PhotoAttachmentInput {...props} />,
  ownMessages,
);

/**
 * Checks the platform at each call instead of once on import, so a native shell that starts after
 * this module has loaded is still noticed.
 */
const photoRow = () => (nativeBridge.isNative ? cameraPhoto : chosenPhoto);

export const attachmentRows: InputRows = {
  photo: {
    ...ownMessages,
    validators: typeValidators.file,
    render: (props) => photoRow().render(props),
    // Goes through the same choice as `render`, so the code fetched ahead is the code that is
    // shown.
    preload: () => photoRow().preload?.(),
  },
  file: onDemand(
    () => import('./FileInput'),
    ({ FileInput }, props) => <FileInput {...props} />,
    { validators: typeValidators.file },
  ),
  media: onDemand(
    () => import('./MediaUploadInput'),
    ({ MediaUploadInput }, props) => <MediaUploadInput {...props} {...props.controlProps} />,
    ownMessages,
  ),
  resourceAttachment: onDemand(
    () => import('./ResourceAttachmentInput'),
    ({ ResourceAttachmentInput }, props) => <ResourceAttachmentInput {...props} />,
    { validators: typeValidators.resourceAttachment, members: ['search-select'] },
  ),
};
