/**
 * Defines markers such as `__route-patient-context__` that stand for the beginning of a route's
 * path, so that a route is written once and works under several parents. A path may contain the
 * marker of another entry, and `expandRoutePath` replaces them until none is left. The entries
 * must therefore not refer to each other in a circle.
 */
const scaffold = (name: string) => `__route-${name}-context__`;

/**
 * Declared before the table, because its entries use each other's markers and an object literal
 * cannot refer to itself.
 */
const patient = scaffold('patient');
const carePlan = scaffold('patientCarePlan');
const carePlanOverview = scaffold('patientCarePlanOverview');
const patientTask = scaffold('patientTask');
/**
 * This marker and the next two belong to the keys `circus`, `circusBundle` and
 * `circusBundleCarePlan`.
 */
const organization = scaffold('organization');
const organizationBundle = scaffold('organizationBundle');
const bundleCarePlan = scaffold('bundleCarePlan');

/**
 * The order of a list matters: patterns are tried from the first, and `changeContext` builds links
 * with the first alone. Lists also multiply: `patient` has 3 paths, so `patientTask` expands to 3
 * × 3 = 9.
 */
type RouteScaffold = { scaffold: string; path: string | readonly string[] };

/**
 * Placeholders in the paths of routes, expanded in this order. Each stands for the prefixes in its
 * `path`. "(id)" after a parameter requires a valid id, "?" makes the parameter optional.
 */
export const routeScaffolds = {
  patientTask: {
    scaffold: patientTask,
    path: [
      `${patient}/task/:taskId`,
      `${carePlanOverview}/task/:taskId`,
      `${carePlan}/task/:taskId`,
    ],
  },
  patientComposition: {
    scaffold: scaffold('patientComposition'),
    path: [
      `${patient}/composition/:compositionId`,
      `${patientTask}/composition/:compositionId`,
      `${carePlanOverview}/composition/:compositionId`,
      `${carePlan}/composition/:compositionId`,
    ],
  },
  patientCarePlanOverview: {
    scaffold: carePlanOverview,
    path: `${carePlan}/overview/:planDefinitionId`,
  },
  patientCarePlan: { scaffold: carePlan, path: `${patient}/carePlan/:carePlanId` },
  patientHealthProfile: {
    scaffold: scaffold('patientHealthProfile'),
    path: `${patient}/healthProfile`,
  },
  patient: {
    scaffold: patient,
    path: [
      'patient/:patientId(id)',
      'relatedPerson/:relatedPersonId/patient/:patientId(id)',
      'patient',
    ],
  },
  circus: { scaffold: organization, path: 'circus/:circusId(id)' },
  circusBundle: {
    scaffold: organizationBundle,
    path: `${organization}/bundle/:bundleId(id)?`,
  },
  circusBundleCarePlan: {
    scaffold: bundleCarePlan,
    path: `${organizationBundle}/carePlan/:carePlanId(id)?`,
  },
  circusBundleTask: {
    scaffold: scaffold('bundleTask'),
    path: [`${bundleCarePlan}/task/:taskId/edit`, `${organizationBundle}/task/:taskId/edit`],
  },
} as const satisfies Record<string, RouteScaffold>;

/**
 * Follows the keys of the table, so a link to an unknown scaffold does not compile.
 */
export type RouteScaffoldKey = keyof typeof routeScaffolds;
