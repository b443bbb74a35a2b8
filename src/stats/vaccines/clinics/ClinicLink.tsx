import type { ReactNode } from 'react';
import { stringifyQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { pathSegment } from '@/core/safety';
import { KitLink } from '@/ui';

type Props = { id: string; postalCode: string; className?: string; children: ReactNode };

/**
 * A link from the clinic search to a clinic. The clinic's back button and the browser's both return
 * to the same search.
 */
export function ClinicLink({ id, postalCode, ...link }: Props) {
  const { location, history } = useRouter();
  const search = `?${stringifyQuery({ postalCode })}`;
  // Adds the postal code to the URL when the link is clicked. If the search form did so when it is
  // submitted, the new URL would move the focus off the form.
  function keepSearchInHistory(): void {
    if (location.search !== search) history.replace({ pathname: location.pathname, search });
  }
  return (
    <KitLink
      {...link}
      to={`/vaccines/appointments/location/${pathSegment(id)}${search}`}
      onClick={keepSearchInHistory}
    />
  );
}
