import { isRecord, requireAccount, requireFields, requireFound, requireQuery } from '../checks';
import { locatePostalCode } from '../locatePostalCode';
import { Refusal, type Route } from '../route';

const isTag = (tag: unknown): tag is string => typeof tag === 'string';

export default [
  {
    method: 'POST',
    path: '/api/v1/ombrivo/deviceInfo',
    answer({ query, body, account, collections }) {
      requireQuery(query, 'brand');
      const { deviceInfo, audience, geoBundle } = requireFields(
        body,
        'deviceInfo',
        'audience',
        'geoBundle',
      );
      const { device_id: id } = requireFields(deviceInfo, 'device_id', 'device_type');
      if (!Array.isArray(audience) || !audience.every(isTag)) {
        throw new Refusal(400, 'The audience must be a list of texts');
      }
      if (!isRecord(geoBundle)) throw new Refusal(400, 'The geoBundle must be a record');

      // The region's tag is derived from `province`. Any such tag that the device has sent is
      // removed, because it may name an earlier region.
      const region = /^VM-(\w\w)$/.exec(String(geoBundle.province))?.[1]?.toLowerCase();
      // The tag of the health region is derived from the postal code, if the code is known.
      const located = [geoBundle.postalCodes]
        .flat()
        .flatMap((postalCode) => locatePostalCode(String(postalCode))?.healthRegionTag ?? []);
      const tags = audience.filter(
        (tag) =>
          !tag.startsWith('geo:prov:') && !(located.length > 0 && tag.startsWith('geo:hruid:')),
      );
      const audiences = [
        ...new Set([...tags, 'everyone', ...(region ? [`geo:prov:${region}`] : []), ...located]),
      ];

      collections.devices = collections.devices.filter((device) => device.id !== id);
      collections.devices.push({ id: String(id), userId: account?.userId, audience: audiences });
      return { audiences };
    },
  },
  {
    method: 'GET',
    path: '/api/v1/ombrivo/deviceInfo',
    answer(call) {
      const { userId } = requireAccount(call);
      const { devices, responses } = call.collections;
      const own = devices.filter((device) => device.userId === userId);
      // Prefers the device that sent the latest response, because a device that has just signed in
      // has no results yet.
      const reporting = responses.flatMap(({ device }) => own.filter(({ id }) => id === device));
      const { audience } = requireFound(reporting.at(-1) ?? own.at(-1));
      return { details: { audience } };
    },
  },
] satisfies Route[];
