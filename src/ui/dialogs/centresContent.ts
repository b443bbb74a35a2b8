import { createContext } from 'react';

/** True inside a dialog that fills the window and centres its content. */
export const CentresContentContext = createContext(false);
