import type { RawAttachment, RawReference } from '@/fhir';

type Props = { value?: RawAttachment & RawReference };

/** A file or another record, which was answered elsewhere and cannot be changed here. */
export const StoredRecord = ({ value }: Props) =>
  value?.title ?? value?.display ?? value?.reference;
