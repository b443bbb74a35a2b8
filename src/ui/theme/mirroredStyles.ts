import createCache from '@emotion/cache';
import { prefixer } from 'stylis';
import rtlPlugin from 'stylis-plugin-rtl';

/** For languages that are written from right to left. */
export const mirroredStyles = createCache({
  key: 'kit-rtl',
  stylisPlugins: [prefixer, rtlPlugin],
});
