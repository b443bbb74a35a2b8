import { createContext } from 'react';
import type { RawReference } from '@/fhir';

/** The URL of an image, or a reference to a DocumentReference that holds the image. */
export type OrganizationLogo = string | RawReference;

/** The logo of the organisation for which the user acts. Empty outside the theme's provider. */
export const LogoContext = createContext<{
  logo?: OrganizationLogo | null;
  setLogo: (logo?: OrganizationLogo | null) => void;
}>({ setLogo: () => {} });
