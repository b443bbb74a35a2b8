import type { ReactNode } from 'react';
import { stringifyQuery } from '@/core/query';
import { useRouter } from '@/core/routing';
import { pathSegment } from '@/core/safety';
import { KitLink } from '@/ui';

type Props = { id: string; postalCode: string; className?: string; children: ReactNode };

/** From the finder to a clinic. Both the clinic's back button and the browser's keep the search. */
export function ClinicLink({ id, postalCode, ...link }: Props) {
  const { location, history } = useRouter();
  const search = `?${stringifyQuery({ postalCode })}`;
  // Not when the search is submitted: a new URL would take the focus out of the form.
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
