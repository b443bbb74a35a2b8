export const isHttpUrl = (text: string) => /^https?:\/\//.test(text);
