/*
 * Holds the translatable text shown when a file preview cannot be loaded.
 */
import { defineMessages } from 'react-intl';

export const mediaMessages = defineMessages({
  failedToLoad: {
    id: 'app.components.filePreview.failedToLoad',
    defaultMessage: 'Failed to load preview',
  },
});
