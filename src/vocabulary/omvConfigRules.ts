const criteriaKeys = ['brand', 'locale', 'region', 'status'] as const;

type OmvConfigCriteria = { [Key in (typeof criteriaKeys)[number]]?: string };

/** `match` holds the conditions under which the other settings of the rule apply. */
type OmvConfigRule = { match?: Readonly<Record<string, string | null | undefined>> };

// Counts every condition in `match`, even an empty string or one that is not in `criteriaKeys`.
const specificity = ({ match = {} }: OmvConfigRule) =>
  Object.values(match).filter((value) => value !== null && value !== undefined).length;

/** Sorts rules with more conditions first. Rules with equally many keep their order. */
export function sortOmvConfigRules<Rule extends OmvConfigRule>(
  rules: readonly Rule[] | undefined,
): Rule[] | undefined {
  return rules && [...rules].sort((one, other) => specificity(other) - specificity(one));
}

export function matchOmvConfigRuleset<Rule extends OmvConfigRule>(
  rules: readonly Rule[] | undefined,
  criteria: OmvConfigCriteria,
): Rule | undefined {
  return sortOmvConfigRules(rules)?.find(({ match }) =>
    criteriaKeys.every((key) => !match?.[key] || match[key] === criteria[key]),
  );
}

export function matchOmvConfigRules<Rule extends OmvConfigRule>(
  appConfig: { config?: { rules?: readonly Rule[] } } | undefined,
  criteria: OmvConfigCriteria,
): Rule | undefined {
  return matchOmvConfigRuleset(appConfig?.config?.rules, criteria);
}
