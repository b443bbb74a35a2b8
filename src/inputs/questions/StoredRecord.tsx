import type { RawAttachment, RawReference } from '@/fhir';

type Props = { value?: RawAttachment & RawReference };

/**
 * The name of a file or resource that was given as an answer elsewhere. It cannot be changed here.
 */
export const StoredRecord = ({ value }: Props) =>
  value?.title ?? value?.display ?? value?.reference;
