import { Alert } from '@/ui';
import { basicsMessages } from './basicsMessages';

/** Replaces an input, or a part of one, whose code could not be loaded. */
export const MissingCodeNotice = () => (
  <Alert severity="error" message={basicsMessages.missingCode} />
);
