/*
 * Turns the logo in the context into a URL. A string is used as it is, while a reference goes
 * through a query whose result `getImageURL` converts.
 */
import { use, useEffect } from 'react';
import { documentReferenceResource, useResourceQuery } from '@/core/query';
import { getImageURL, Reference } from '@/fhir';
import { appLogger } from '@/vocabulary';
import { LogoContext } from './logoContext';

/** The URL of the logo in `LogoContext`. Fetches the DocumentReference if the logo is one. */
export function useOrganizationLogo(): string | undefined {
  const { logo } = use(LogoContext);
  // A string logo leaves the id undefined, which makes the query below skip.
  const documentId = typeof logo === 'string' ? undefined : Reference.getReferenceId(logo);
  const { data, error } = useResourceQuery(documentReferenceResource, {
    variables: { id: documentId },
    skip: !documentId,
  });

  useEffect(() => {
    if (error) appLogger.error(error, 'Error loading header bar logo: ');
  }, [error]);

  if (typeof logo === 'string') return logo || undefined;
  return documentId && getImageURL(data);
}
