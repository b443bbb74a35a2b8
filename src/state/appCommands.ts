/*
 * Holds the side effects of the app state as commands, which get the store's `dispatch`, do the
 * slow work and report its result as another action. Requests may overlap, so configuration loads
 * and device registrations each remember which request is the newest and drop the outcome of an
 * older one where it would overwrite newer data.
 */
import { deviceInfo } from '@/core/native';
import { getBaseUrl, signOutEverywhere } from '@/core/session';
import { runtimeConfig } from '@/core/settings';
import type { Command } from '@/core/store';
import {
  saveDeviceInfo,
  saveDeviceInfoFailed,
  saveDeviceInfoSucceeded,
  setAppConfig,
  setAppUpdateAvailable,
} from './appActions';
import { cachedAppValuesRead, readCachedAppValues } from './cachedAppValues';
import { type AppConfigQuery, fetchAppConfig } from './fetchAppConfig';
import { fetchAppUpdateAvailable } from './fetchAppUpdateAvailable';
import { isNewestRegistration, markNewestRegistration } from './newestRegistration';
import { type DeviceRegistration, postDeviceInfo } from './postDeviceInfo';

export const checkForAppUpdate: Command = async ({ dispatch }) => {
  const updateAvailable = await fetchAppUpdateAvailable({
    appName: runtimeConfig.isVelmoraApp ? 'rudir19velmora' : 'rudir19ev',
    env: runtimeConfig.settings.ENVIRONMENT,
    platform: deviceInfo.info.platform,
    version: deviceInfo.info.appVersion,
  });
  dispatch(setAppUpdateAvailable(updateAvailable));
};

/**
 * Compared by identity, not by content, so each load needs a query object of its own to count as
 * newer.
 */
let newestAppConfigQuery: AppConfigQuery | undefined;

export function loadAppConfigFor(query: AppConfigQuery): Command {
  return async ({ dispatch }) => {
    newestAppConfigQuery = query;
    const appConfig = await fetchAppConfig(query);
    // An older reply would bring back the features of another region or language.
    if (query === newestAppConfigQuery) dispatch(setAppConfig(appConfig));
  };
}

export const sendDeviceInfo: Command = ({ dispatch }) => dispatch(saveDeviceInfo());

/**
 * A reply without an audience is reported even when superseded, since it carries no tags that
 * could overwrite newer ones.
 */
export function sendDeviceRegistration(req: string, registration: DeviceRegistration): Command {
  return async ({ dispatch }) => {
    // Must come before the wait, so that a registration started in the meantime can take over the
    // mark.
    markNewestRegistration(req);
    try {
      const audience = await postDeviceInfo(registration);
      // A superseded reply would bring back the tags from before another tab's self-check.
      if (!audience || isNewestRegistration(req)) dispatch(saveDeviceInfoSucceeded(req, audience));
    } catch (error) {
      dispatch(saveDeviceInfoFailed(req, error));
    }
  };
}

export const takeOverFromCache: Command = ({ dispatch }) =>
  dispatch(cachedAppValuesRead(readCachedAppValues()));

export const signOut: Command = () => signOutEverywhere(getBaseUrl());
