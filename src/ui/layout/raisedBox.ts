import { edgeInForcedColours } from '../theme/forcedColours';

export const boxRadius = '18px';

/** Base styles of all boxes with a shadow: highlights, cards and list cards. */
export const raisedBox = {
  display: 'flex',
  borderRadius: boxRadius,
  ...edgeInForcedColours,
  boxShadow: '0px 1px 4px 1px rgba(0, 0, 0, 0.25)',
};
