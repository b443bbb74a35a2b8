const brands = ['VELMORA', 'EV', 'SOLVANE'];

/** Reads and checks the settings for the server: `BRAND`, `PORT` and `BACKEND_CONTROL`. */
export function readServerSettings() {
  const brand = process.env.BRAND || 'VELMORA';
  const port = process.env.PORT || '8080';

  if (!brands.includes(brand)) {
    throw new Error(`BRAND must be one of ${brands.join(', ')}; it is "${brand}".`);
  }
  if (!/^\d{1,5}$/.test(port) || Number(port) > 65_535) {
    throw new Error(`PORT must be a number up to 65535; it is "${port}".`);
  }
  return { brand, port: Number(port), control: process.env.BACKEND_CONTROL === '1' };
}
