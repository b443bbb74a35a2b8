const criteriaKeys = ['brand', 'locale', 'region', 'status'] as const;

type OmvConfigCriteria = { [Key in (typeof criteriaKeys)[number]]?: string };

/** Beside `match`, a rule carries whatever it configures. */
type OmvConfigRule = { match?: Readonly<Record<string, string | null | undefined>> };

// An empty text counts, and so does a key that no criteria know.
const specificity = ({ match = {} }: OmvConfigRule) =>
  Object.values(match).filter((value) => value !== null && value !== undefined).length;

/** The most specific first; rules of equal weight keep their order. */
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
