/*
 * Turns care plan operations into named API requests. `carePlanApi` builds the request from the
 * arguments, and `apiRequest` combines it with a name and the caller's options. The methods share
 * no state except the readonly `name`, so their order doesn't matter.
 */
import { carePlanApi } from '@/core/endpoints';
import type { QueryParameters } from '@/core/query';
import { apiRequest, type NamedRequestOptions } from '@/core/requests';

/** Creates requests for care plans. The name of each request begins with `name`. */
export class CarePlanActions {
  readonly name: string;

  constructor(name: string) {
    this.name = name;
  }

  linkPlanDefinition(
    groupId: string,
    planDefinitionId: string,
    patientId: string,
    careTeam?: object,
    options?: NamedRequestOptions,
  ) {
    const request = carePlanApi.linkPlanDefinition(groupId, planDefinitionId, patientId, careTeam);
    return apiRequest(`${this.name}/linkPlanDefinition`, request, options);
  }

  search(query?: QueryParameters, options?: NamedRequestOptions) {
    return apiRequest(`${this.name}/search`, carePlanApi.search(query), options);
  }

  searchGroup(query?: QueryParameters, options?: NamedRequestOptions) {
    // The name nests under that of `search`: with the prefix 'plans' it is 'plans/search/group'.
    return apiRequest(`${this.name}/search/group`, carePlanApi.searchGroup(query), options);
  }

  notify(carePlanId: string, options?: NamedRequestOptions) {
    return apiRequest(`${this.name}/notify`, carePlanApi.notify(carePlanId), options);
  }
}
