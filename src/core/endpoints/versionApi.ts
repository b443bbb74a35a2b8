/*
 * Describes the request that asks whether a version is supported.
 */
import type { QueryParameters } from '../query';
import { get, path } from './describeRequest';

export const versionApi = {
  isVersionSupported: (query: QueryParameters = {}) => get(path`v1/version/supported?${query}`),
};
