import { createContext } from 'react';

/** Lays an organisation's theme options over the edition's. The provider sanitises them. */
export const ThemeContext = createContext<{ setTheme: (options: object) => void }>({
  setTheme: () => {},
});
