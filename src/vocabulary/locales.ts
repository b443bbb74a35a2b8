/*
 * Derives a locale type and a code-to-label map from one list, so both change together.
 */
import { Languages } from './languages';

const codes = [
  'en',
  'fr',
  'ar',
  'fa',
  'hi',
  'ike',
  'ikt',
  'ko',
  'pa',
  'tl',
  'vi',
  'zh-TW',
] as const;
export type Locale = (typeof codes)[number];

export const Locale = Object.fromEntries(
  codes.map((code) => [code, Languages.getLabel(code)]),
) as Readonly<Record<Locale, string>>;
