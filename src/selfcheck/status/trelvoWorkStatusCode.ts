/** Audience tags of the last check-in's result. */
export const TrelvoWorkStatusCode = { red: 'trelvo2:red', green: 'trelvo2:green' } as const;
