/** The date of a COVID-19 test, wherever it shows: "Apr 06, 2021". */
export const testDateFormat = { year: 'numeric', month: 'short', day: '2-digit' } as const;
