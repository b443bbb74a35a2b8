/** Rounds as on paper: 1.005 to two places is 1.01, though the computer holds a little less. */
export function roundTo(value: number, places = 0): number {
  return shiftPoint(Math.round(shiftPoint(value, places)), -places);
}

function shiftPoint(value: number, places: number): number {
  const [digits, exponent = '0'] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
}
