import { createContext, type ReactNode } from 'react';

/** What the layers above add to the diagnostics panel outside production. */
export const DeveloperToolsContext = createContext<ReactNode>(null);
