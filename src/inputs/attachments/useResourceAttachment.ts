/*
 * Connects a form field to the document stored on the server. A reference in the field starts a
 * load, a dropped file an upload, and a change of access a patch. Replies reach the field through
 * `holdValue`, which looks for the value that was there when the request began, so a late reply
 * cannot overwrite a newer value. What the input shows is derived from the field's value and the
 * result of the last load.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { selectContextOrganization } from '@/core/appContext';
import { formActions } from '@/core/forms';
import { parseDocument } from '@/core/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { DocumentReference, type RawDocumentReference, Reference } from '@/fhir';
import { appCommonMessages } from '@/ui';
import { formInputErrorMessages } from '../basics/formInputErrorMessages';
import { useDirectField } from '../basics/useDirectField';
import type { InputProps } from '../inputProps';
import type { Drop } from './DropZone';
import { ResourceAttachmentApi } from './resourceAttachmentApi';
import { resourceAttachmentMessages as messages } from './resourceAttachmentMessages';
import { useToast } from './useToast';

export type StoredDocument = RawDocumentReference & { id: string };

/**
 * One of three values: `reference` to a document that is still to be loaded, `name` of a file that
 * is being uploaded, or the loaded document itself.
 */
type Value = RawDocumentReference & { reference?: string; name?: string };

/**
 * Null entries in `content` are refused because `fileOf` destructures the entries and would throw
 * on one.
 */
const isDocument = (value: RawDocumentReference | null | undefined): value is StoredDocument =>
  typeof value?.id === 'string' && Array.isArray(value.content) && value.content.every(Boolean);

/**
 * Request options that call `settle` with the document, or with null if the request fails or the
 * reply is not a valid document.
 */
const whenSettled = (settle: (document: StoredDocument | null) => void) => ({
  success: {
    handler: (reply: unknown) => {
      const document = parseDocument(reply);
      settle(isDocument(document) ? document : null);
    },
  },
  failure: { handler: () => settle(null) },
});

export function useResourceAttachment(props: InputProps) {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const custodian = useAppSelector(selectContextOrganization())?.reference;
  const { value, write, store, resolvedModel } = useDirectField<Value>(props);
  // The result of the last load, where a null document means that it failed. It is needed when the
  // field keeps its reference: after a failure, or in a disabled input, whose value is not
  // replaced.
  const [loaded, setLoaded] = useState<{ reference: string; document: StoredDocument | null }>();

  /**
   * Returns a function that replaces the value which the field has now. It does nothing if that
   * value has been removed in the meantime.
   */
  const holdValue = () => {
    // The value is found again by identity, not by its path. If an upload starts in the second row
    // of a list and the first row is then deleted, the reply still reaches the right row.
    const held = store.valueAt(resolvedModel);
    return (replacement: Value | null, { silent = false } = {}) => {
      const path = store.findPath((other) => other === held);
      if (path) store.dispatch(formActions.change(path, replacement, { silent }));
    };
  };

  // An effect event sees the current props without being a dependency, so a change of `disabled`
  // does not load the document again.
  const loadAttachment = useEffectEvent((reference: string) => {
    const replace = holdValue();
    const settle = (document: StoredDocument | null) => {
      setLoaded({ reference, document });
      if (!document) toast.error(messages.loadFailed);
      else if (!props.disabled) replace(document, { silent: true });
    };
    const id = Reference.getReferenceId(reference);
    // A reference without an id counts as a failed load, and no request is sent.
    if (id) dispatch(ResourceAttachmentApi.getById(id, whenSettled(settle)));
    else settle(null);
  });
  const reference = value?.reference;
  // Once the document has replaced the reference, `reference` is undefined and nothing more is
  // loaded.
  useEffect(() => {
    if (reference) loadAttachment(reference);
  }, [reference]);

  const postAttachment = (file: File, organization: string) => {
    const body = new FormData();
    body.append('file', file);
    body.append('type', 'resourceLibrary');
    body.append('description', file.name);
    body.append('custodian', organization);
    // Must come before `holdValue`, which then holds this new value. The other way round it would
    // hold the previous one, and the reply would not find it.
    write({ name: file.name });
    const replace = holdValue();
    const settle = (document: StoredDocument | null) => {
      if (!document) toast.error(messages.uploadFailed);
      // After a failed upload this is null, which empties the field and brings back the drop zone.
      replace(document);
    };
    dispatch(ResourceAttachmentApi.postFile(body, whenSettled(settle)));
  };

  const patchSecurityLabel = (document: StoredDocument, isPublic: boolean) => {
    const securityLabel = isPublic ? [DocumentReference.SecurityLabels.public] : undefined;
    const patch = [{ op: 'replace', path: '/securityLabel', value: securityLabel }];
    const replace = holdValue();
    const succeed = () => {
      // Builds on the document that was passed in and ignores the server's reply. Until the
      // request succeeds, the field keeps the old label.
      replace({ ...document, securityLabel });
      toast.success(messages.success, isPublic ? messages.nowPublic : messages.nowRestricted);
    };
    const fail = () => toast.error(appCommonMessages.error, messages.accessUnchanged);
    const options = { success: { handler: succeed }, failure: { handler: fail } };
    dispatch(ResourceAttachmentApi.patchById(document.id, patch, options));
  };

  const onDrop = (drop: Drop) => {
    if (drop.kind === 'several') toast.error(formInputErrorMessages.uploadOne);
    else if (drop.kind === 'rejected') toast.error(messages.typeNotSupported);
    else if (custodian) postAttachment(drop.file, custodian);
  };

  // A result counts only for the reference it was loaded for. When the reference changes, the
  // input is busy again instead of showing the previous document.
  const outcome = reference && loaded?.reference === reference ? loaded : undefined;
  // A `name` means that an upload is running; a reference without a result means that a load is.
  // `hasLoadFailed` compares with null because undefined only says that there is no result yet.
  return {
    document: isDocument(value) ? value : outcome?.document,
    isBusy: Boolean(value?.name || (reference && !outcome)),
    hasLoadFailed: outcome?.document === null,
    canUpload: Boolean(custodian),
    onDrop,
    patchSecurityLabel,
    removeAttachment: () => write(null),
  };
}
