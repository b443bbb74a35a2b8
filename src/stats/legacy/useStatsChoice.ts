import { useEffect, useRef } from 'react';
import { mergeQuery, parseQuery, type QueryParameters } from '@/core/query';
import { useRouter } from '@/core/routing';
import { country } from '../figures/areas';
import { allRegions } from '../figures/useDetailedStatsQuery';
import { useLogStatsChange } from '../figures/useLogStatsChange';

type Origin = 'nav' | 'situationTable' | 'map';
type Id = string | null;

export type SetStat = (stat: string, province: Id, healthRegion: Id) => void;
export type SetProvince = (province: Id, healthRegion: Id, stat: string) => void;

const wholeCountry: readonly string[] = [country.code, country.regionId, allRegions];

const toProvince = (area: Id | undefined) => (area && !wholeCountry.includes(area) ? area : null);

/**
 * Reads the area and the measure from the URL and returns setters for them. Each setter logs the
 * choice and adds a history entry, even if nothing has changed.
 */
export function useStatsChoice() {
  const { location, history } = useRouter();
  const logChange = useLogStatsChange();
  const query = parseQuery(location.search);
  const current = {
    province: toProvince(query.province),
    healthRegion: query.healthRegion || null,
    stat: query.stat || 'cases',
  };

  // After each navigation the app focuses the top of the screen. Choosing an area or a measure also
  // navigates, but the screen stays open, so the focus returns to the element that was used.
  const chooser = useRef<Element>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs after each navigation.
  useEffect(() => {
    const element = chooser.current;
    chooser.current = null;
    if (element instanceof HTMLElement || element instanceof SVGElement)
      element.focus({ preventScroll: true });
  }, [location]);

  function push(changes: QueryParameters) {
    chooser.current = document.activeElement;
    const search = mergeQuery(changes, location.search);
    history.push({ pathname: location.pathname, search: search && `?${search}` });
  }

  const setStatFrom =
    (triggeredFrom: Origin): SetStat =>
    (stat, province, healthRegion) => {
      const to = { stat, province, healthRegion };
      logChange({ triggeredFrom, from: { ...to, stat: current.stat }, to });
      push({ stat });
    };

  const setProvinceFrom =
    (triggeredFrom: Origin): SetProvince =>
    (area, healthRegion, stat) => {
      const to = { stat, province: area, healthRegion };
      logChange({ triggeredFrom, from: { ...to, province: current.province }, to });
      const province = toProvince(area);
      // A health region belongs to one province, so it is dropped when the province changes.
      const staysInArea = province !== null && province === current.province;
      push({ province: province ?? undefined, ...(!staysInArea && { healthRegion: undefined }) });
    };

  return { ...current, setStatFrom, setProvinceFrom };
}
