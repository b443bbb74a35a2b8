import { createContext, type ReactNode } from 'react';

/** Tools that `app/` adds to the diagnostics panel. They are hidden in production. */
export const DeveloperToolsContext = createContext<ReactNode>(null);
