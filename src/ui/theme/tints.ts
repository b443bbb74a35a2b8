/** Pale background colours of boxes and banners. */
export const tints = {
  green: '#eaf5f1',
  yellow: '#ffe6ba',
  purple: '#e8dff5',
  red: '#f6e6e5',
  blue: '#b4e2ff',
  banner: '#f2f8fc',
};
