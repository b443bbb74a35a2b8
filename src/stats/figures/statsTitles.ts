/*
 * Builds the message descriptors for the titles of the statistics figures once, when the module
 * loads: two lookups by area code, filled from the vocabulary's texts, and one by measure alone.
 */
import type { MessageDescriptor } from 'react-intl';
import { type RegionCode, type StatsTitleSubject, statsTitleTexts } from '@/vocabulary';
import { StatsMeasure } from './measures';
import { statsMessages } from './statsMessages';

type TitlesByArea = Record<RegionCode | 'VMCode', MessageDescriptor>;

/**
 * The cast is not checked at run time: a code that statsTitleTexts does not return reads as
 * undefined, although the type promises a descriptor.
 */
const titlesByArea = (subject: StatsTitleSubject) =>
  Object.fromEntries(
    statsTitleTexts(subject).map(({ code, id, en }) => [code, { id, defaultMessage: en }]),
  ) as TitlesByArea;

export const SUMMARY_TITLES = titlesByArea('summary');

export const DAILY_CHANGE_TITLES = Object.fromEntries(
  StatsMeasure.map((measure) => [measure, titlesByArea(measure)]),
) as Record<StatsMeasure, TitlesByArea>;

export const BY_REGION_TITLES: Record<StatsMeasure, MessageDescriptor> = {
  cases: statsMessages.totalCasesByProvinceOrTerritory,
  active: statsMessages.activeCasesByProvinceOrTerritory,
  recovered: statsMessages.recoveredByProvinceOrTerritory,
  deaths: statsMessages.deathsByProvinceOrTerritory,
  tested: statsMessages.testedByProvinceOrTerritory,
  avaccine: statsMessages.vaccinatedByProvinceOrTerritory,
};
