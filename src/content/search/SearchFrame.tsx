/*
 * Reads the kind of search from the URL and draws the screen around it, with the title and exit
 * that belong to that kind.
 */
import type { Location } from 'history';
import type { ReactNode } from 'react';
import type { SearchType } from '@/shell/appBar';
import { Screen } from '@/shell/frame';
import { TitleBar } from '../feedWidgets';
import { searchMessages } from './searchMessages';

/**
 * The keys are also the list of valid types, which `isSearchType` checks.
 */
const exits: Record<SearchType, string> = {
  resources: '/resources',
  updates: '/updates',
  vaccineFaq: '/vaccines/faq',
};

/**
 * `Object.hasOwn` ignores inherited names, so `?type=constructor` is rejected.
 */
const isSearchType = (type: string): type is SearchType => Object.hasOwn(exits, type);

export function readSearchType({ search }: Location): SearchType | undefined {
  const type = new URLSearchParams(search).get('type') ?? '';
  return isSearchType(type) ? type : undefined;
}

export const SearchFrame = ({ type, children }: { type: SearchType; children: ReactNode }) => (
  <Screen title={searchMessages[`${type}Heading`]}>
    <TitleBar title={searchMessages[`${type}Heading`]} to={exits[type]} timesIcon />
    <main>{children}</main>
  </Screen>
);
