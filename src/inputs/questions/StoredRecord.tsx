import type { RawAttachment, RawReference } from '@/fhir';

type Props = { value?: RawAttachment & RawReference };

/** Shows the name of the file or resource in a stored answer. The user cannot change the answer. */
export const StoredRecord = ({ value }: Props) =>
  value?.title ?? value?.display ?? value?.reference;
