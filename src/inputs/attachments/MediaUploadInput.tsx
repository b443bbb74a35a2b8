/*
 * Sends a chosen file to the back end and shows the upload from start to finish. The form's value
 * is the only state: `onDrop` dispatches `postMedia`, which is given the store and the path of the
 * field, and `renderFace` picks a face from whichever fields the value has. Removing a document,
 * stopping an upload and clearing a failure all go through `cancel`. A wake lock is taken when the
 * chooser opens and released once the upload ends or is cancelled.
 */
import { useEffect, useEffectEvent } from 'react';
import { selectIsAuthenticated } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { type MediaUpload, postMedia } from '@/core/upload';
import { Reference } from '@/fhir';
import type { TextOrMessage } from '@/ui';
import { formInputErrorMessages } from '../basics/formInputErrorMessages';
import { useDirectField } from '../basics/useDirectField';
import type { InputProps } from '../inputProps';
import { mediaMessages } from './attachmentMessages';
import { DocumentTitleLink } from './DocumentTitleLink';
import { type Drop, DropZone } from './DropZone';
import { FileErrors } from './FileErrors';
import { FileGroup } from './FileGroup';
import { InputWithHelp } from './InputWithHelp';
import { RemovableFileBox, RemovableFileContent } from './RemovableFileBox';
import { UploadProgress } from './UploadProgress';
import { useToast } from './useToast';
import { useWakeLock } from './useWakeLock';

/** All fields that a `MediaUploadValue` can have. Each state of an upload has only some of them. */
type Upload = {
  uploading?: boolean;
  progress?: number;
  xhr?: XMLHttpRequest;
  title?: string;
  documentReference?: string;
  fileTooLarge?: boolean;
  fileNotSupported?: boolean;
  serverError?: boolean;
};

type Props = InputProps &
  Omit<MediaUpload, 'resolvedModel' | 'file'> & {
    accept?: string;
    label?: TextOrMessage;
    cancelUploadOnUnmount?: boolean;
  };

/** Uploads one file to the back end. The answer refers to the DocumentReference of the file. */
export function MediaUploadInput(props: Props) {
  const { accept, label = mediaMessages.attachFiles, disabled, showValidation } = props;
  const isAuthenticated = useAppSelector(selectIsAuthenticated());
  const { upload, hasFailed, onOpen, onDrop, cancel } = useMediaUpload(props);
  const id = Reference.getReferenceId(upload?.documentReference);
  const removable = { disabled, onRemove: cancel };

  const renderFace = () => {
    // The document is only queried with a session. Without one, the title in the value is shown as
    // plain text.
    if (id && isAuthenticated) {
      return (
        <DocumentTitleLink {...removable} id={id} fileName={upload?.title} qaId="media-title" />
      );
    }
    if (upload?.title) {
      const title = <span data-qa-id="media-title">{upload.title}</span>;
      return <RemovableFileBox {...removable} content={title} />;
    }
    // Tested after the reference and the title, so progress shows only while the value has no
    // title and no document to show.
    if (upload?.uploading) {
      return <UploadProgress progress={upload.progress} disabled={disabled} onCancel={cancel} />;
    }
    const zone = (
      <DropZone
        label={label}
        accept={accept}
        disabled={disabled}
        qaId="media-dropzone"
        onOpen={onOpen}
        onDrop={onDrop}
      />
    );
    // A failed upload fails validation, so an optional question needs a button that clears the
    // failure.
    return hasFailed ? <RemovableFileContent {...removable}>{zone}</RemovableFileContent> : zone;
  };

  // A failed upload shows its error at once, even if `showValidation` is not yet set.
  return (
    <FileGroup {...props}>
      <InputWithHelp content={renderFace()} />
      <FileErrors {...props} showValidation={showValidation || hasFailed} />
    </FileGroup>
  );
}

function useMediaUpload(props: Props) {
  const { authenticate, subject, taskId, type, description, cancelUploadOnUnmount } = props;
  const dispatch = useAppDispatch();
  const { value: upload, write, store, resolvedModel } = useDirectField<Upload>(props);
  const toast = useToast();
  const wakeLock = useWakeLock();
  const hasFailed = Boolean(
    upload?.serverError || upload?.fileTooLarge || upload?.fileNotSupported,
  );

  // Also serves as the remove handler of a finished upload, where aborting the completed request
  // has no effect.
  const cancel = () => {
    upload?.xhr?.abort();
    wakeLock.release();
    write(null);
  };

  const onDrop = (drop: Drop) => {
    // Clears the old failure first. Otherwise dropping several files, which writes nothing itself,
    // would leave the earlier error standing beside the toast.
    if (hasFailed) write(null);
    if (drop.kind === 'several') toast.error(formInputErrorMessages.uploadOne);
    else if (drop.kind === 'rejected') write({ fileNotSupported: true });
    else {
      const settings = { authenticate, subject, taskId, type, description };
      dispatch(postMedia({ resolvedModel, file: drop.file, ...settings }, store));
      // `upload` still holds the value of the last render, so the new one is read from the store.
      props.onChange?.(store.valueAt(resolvedModel));
    }
  };

  // Covers uploads that finish or fail. An emptied value is skipped, as `cancel` releases the lock
  // itself.
  useEffect(() => {
    if (upload && !upload.uploading) wakeLock.release();
  }, [upload, wakeLock]);

  // The cleanup below is created once, on mounting. As an effect event, `leave` still sees the
  // latest `upload` and props when it finally runs.
  const leave = useEffectEvent(() => {
    if (!cancelUploadOnUnmount || !upload?.uploading) return;
    // `cancel` also clears the answer. If the form no longer holds this upload, leave the answer as
    // it is and only abort the request.
    if (store.valueAt(resolvedModel) === upload) cancel();
    else upload.xhr?.abort();
  });
  useEffect(() => () => leave(), []);

  return { upload, hasFailed, onOpen: wakeLock.take, onDrop, cancel };
}
