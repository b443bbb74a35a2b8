import { createContext } from 'react';

/**
 * Provides `setTheme`, which overrides the edition's theme with an organisation's theme options.
 * The provider sanitises these options.
 */
export const ThemeContext = createContext<{ setTheme: (options: object) => void }>({
  setTheme: () => {},
});
