/*
 * Tests for typed text such as email and web addresses, which all accept an empty value and reject
 * a value that is not a string.
 */
import { isNotEmpty } from './isNotEmpty';

/** Creates a test that accepts an empty value and applies `isValid` to any other. */
function text(isValid: (text: string) => boolean) {
  return (value: unknown) => !isNotEmpty(value) || (typeof value === 'string' && isValid(value));
}

const word = /[^<>()[\]\\.,;:\s@"]+/.source;
const local = `${word}(\\.${word})*|".+"`;
/**
 * The domain is either four groups of digits in square brackets or dotted labels that end in at
 * least two letters.
 */
const domain = /\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,}/.source;
const emailAddress = new RegExp(`^(${local})@(${domain})$`, 'i');
/**
 * Only the start is tested, so a path or query may follow the host.
 */
const webAddress = /^https?:\/\/[\w@:%.+~#=-]{2,256}\.[a-z]{2,6}\b/;

export const email = text((address) => emailAddress.test(address));

export const url = text((address) => webAddress.test(address));

export function stringMaxLengthValidator(length: number) {
  return text((value) => value.length <= length);
}

/**
 * Any JSON value passes, including "5" and "null", not only objects.
 */
export const isJsonValidOrNull = text((json) => {
  try {
    JSON.parse(json);
    return true;
  } catch {
    return false;
  }
});
