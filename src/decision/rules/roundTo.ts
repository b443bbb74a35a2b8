/** Rounds the decimal notation: 1.005 becomes 1.01, although its binary value is slightly lower. */
export function roundTo(value: number, places = 0): number {
  return shiftPoint(Math.round(shiftPoint(value, places)), -places);
}

function shiftPoint(value: number, places: number): number {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}
