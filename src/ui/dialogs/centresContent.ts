import { createContext } from 'react';

/** Whether the dialog around a content area centres it, as it does when it fills the window. */
export const CentresContentContext = createContext(false);
