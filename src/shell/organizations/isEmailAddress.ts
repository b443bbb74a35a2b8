/**
 * Accepts a text only if all of it is an email address, with a dotted or bracketed numeric domain.
 */
const run = String.raw`[^<>()[\]\\.,;:@"\s]+`;
const localPart = String.raw`${run}(\.${run})*|".+"`;
const domain = String.raw`\[\d{1,3}(\.\d{1,3}){3}\]|([a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;
const emailPattern = new RegExp(`^(${localPart})@(${domain})$`);

export function isEmailAddress(text: string): boolean {
  return emailPattern.test(text);
}
