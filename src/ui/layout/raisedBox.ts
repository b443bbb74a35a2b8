export const boxRadius = '18px';

/** Under every box that stands out from the page: highlights, cards, list cards. */
export const raisedBox = {
  display: 'flex',
  borderRadius: boxRadius,
  boxShadow: '0px 1px 4px 1px rgba(0, 0, 0, 0.25)',
};
