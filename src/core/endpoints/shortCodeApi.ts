/*
 * Describes the GET request that looks up one short code.
 */
import { get, path } from './describeRequest';

export const shortCodeApi = {
  get: (code: string) => get(path`v1/shortcode/${code}`),
};
