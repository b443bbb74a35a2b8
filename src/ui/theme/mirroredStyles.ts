import createCache from '@emotion/cache';
import { prefixer } from 'stylis';
import rtlPlugin from 'stylis-plugin-rtl';

/** Emotion cache that mirrors the styles for right-to-left languages. */
export const mirroredStyles = createCache({
  key: 'kit-rtl',
  stylisPlugins: [prefixer, rtlPlugin],
});
