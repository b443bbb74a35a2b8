/*
 * Turns glyphs into image URLs when the module loads, and groups them by key into maps for tasks,
 * navigation and notifications. Two sets combine these maps, one without navigation icons, and
 * each exported density is one of the two.
 */
import { solvanePalette as palette } from '../theme/solvanePalette';
import type { Glyph } from './glyph';
import * as glyphs from './glyphs';

/** Returns an SVG data URL for an `img`. */
function picture(
  { icon: [width, height, , , path] }: Glyph,
  colour: string = palette.blue,
): string {
  // Leaves a margin of 2 units on each side: a 20 by 20 glyph gets the view box "-2 -2 24 24".
  const frame = `xmlns="http://www.w3.org/2000/svg" viewBox="-2 -2 ${width + 4} ${height + 4}"`;
  const svg = `<svg ${frame}><path fill="${colour}" d="${path}"/></svg>`;
  // Encoding is needed because a bare `#`, as in a hex colour, would end the data and start a URL
  // fragment.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

/**
 * Keep the key `default`, on which `Icon` falls back for unknown keys.
 */
const task = new Map(
  Object.entries({
    babyMove: picture(glyphs.baby),
    calendar: picture(glyphs.calendar),
    checklist: picture(glyphs.clipboardCheck),
    default: picture(glyphs.clipboard),
    generic: picture(glyphs.file),
    medicationRequest: picture(glyphs.pills),
    mentalHealth: picture(glyphs.brain),
    onlineConsent: picture(glyphs.signature),
    pain: picture(glyphs.bolt),
    resource: picture(glyphs.bookOpen),
    survey: picture(glyphs.diagnoses),
    tips: picture(glyphs.lightbulb),
    photos: picture(glyphs.camera),
    wound: picture(glyphs.healing),
    quiz: picture(glyphs.quiz),
    home: picture(glyphs.home),
    message: picture(glyphs.comment),
    module: picture(glyphs.browser),
  }),
);

/**
 * Selected entries are blue and the others slate. Home and resources also change to a solid glyph.
 */
const navigation = new Map(
  Object.entries({
    allPatients: picture(glyphs.users, palette.slate),
    allPatientsSelected: picture(glyphs.users),
    home: picture(glyphs.home, palette.slate),
    homeSelected: picture(glyphs.homeSolid),
    messages: picture(glyphs.envelope, palette.slate),
    messagesSelected: picture(glyphs.envelope),
    profile: picture(glyphs.userCircle, palette.slate),
    profileSelected: picture(glyphs.userCircle),
    resources: picture(glyphs.bookOpen, palette.slate),
    resourcesSelected: picture(glyphs.bookOpenSolid),
  }),
);

/**
 * `stat` and `urgent` share a colour, so only the shape tells them apart.
 */
const notification = new Map(
  Object.entries({
    asap: picture(glyphs.exclamationCircle, palette.brown),
    stat: picture(glyphs.exclamationCircleSolid, palette.darkRed),
    urgent: picture(glyphs.exclamationTriangle, palette.darkRed),
  }),
);

/**
 * The maps are read-only because densities share them: a change to one would show in several.
 */
export type IconSet = Readonly<
  Record<'task' | 'navigation' | 'notification', ReadonlyMap<string, string>>
>;

// The icon sets for all screen densities share their images, but some lack navigation icons.
const withoutNavigation: IconSet = { task, navigation: new Map(), notification };
const complete: IconSet = { task, navigation, notification };

export const iconsMDPI = withoutNavigation;
export const iconsHDPI = complete;
export const iconsXHDPI = complete;
export const iconsXXHDPI = complete;
export const iconsXXXHDPI = complete;
export const iconsXXXXHDPI = withoutNavigation;
