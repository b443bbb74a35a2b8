import { createContext } from 'react';
import type { RawReference } from '@/fhir';

/** The address of a picture, or a reference to a document that holds one. */
export type OrganizationLogo = string | RawReference;

/** The logo of the organisation for which the user acts. Empty outside the theme's provider. */
export const LogoContext = createContext<{
  logo?: OrganizationLogo | null;
  setLogo: (logo?: OrganizationLogo | null) => void;
}>({ setLogo: () => {} });
