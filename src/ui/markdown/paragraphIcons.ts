import type { Glyph } from '../icons/glyph';
import * as glyphs from '../icons/glyphs';

/** Icons by name. A paragraph that begins with ":regular-userMd:" has the icon "regular-userMd". */
export const paragraphIcons = new Map<string, Glyph>([
  ['regular-infoCircle', glyphs.infoCircle],
  ['regular-userMd', glyphs.userMd],
  ['regular-chartScatter', glyphs.chartScatter],
  ['regular-phoneVolume', glyphs.phoneVolume],
  ['regular-houseUser', glyphs.houseUser],
  ['regular-thermometerHalf', glyphs.thermometerHalf],
  ['regular-handsWash', glyphs.handsWash],
  ['regular-peopleArrows', glyphs.peopleArrows],
  ['regular-usersSlash', glyphs.usersSlash],
  ['regular-diagnoses', glyphs.diagnoses],
  ['regular-exclamationCircle', glyphs.exclamationCircle],
  ['regular-headSideCoughSlash', glyphs.headSideCoughSlash],
  ['regular-userNurse', glyphs.userNurse],
  ['solid-infoCircle', glyphs.infoCircleSolid],
  ['solid-userMd', glyphs.userMdSolid],
  ['solid-chartScatter', glyphs.chartScatterSolid],
]);
