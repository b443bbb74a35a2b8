/**
 * Names the kinds of phone number; each key must equal its value, because the type is made from
 * the keys.
 */
export const PhoneType = { mobile: 'mobile', work: 'work', home: 'home' } as const;
export type PhoneType = keyof typeof PhoneType;
