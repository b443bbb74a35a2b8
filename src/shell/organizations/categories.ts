import { arrayOf, objectOf, resourceFactory } from '@/core/query';

/** A group has no `parent_id`; its children are the options that members choose from. */
export type Category = {
  id: number | string;
  parent_id?: number | string | null;
  label: string;
  enabled: boolean;
};

/** Groups of categories, by parent id. A group whose parent is missing has only `options`. */
export type GroupedCategories = Record<string, Partial<Category> & { options: Category[] }>;

export type CategoryReference = { reference: string; display?: string };

export type CategorySelection = CategoryReference & { checked: boolean };

export const parseCategories = arrayOf((item) =>
  typeof item.label === 'string' ? item : undefined,
);

export const OrganizationCategoriesResource = resourceFactory.makeCustomQueryDocument<{
  results: Category[];
}>(
  {
    type: 'TrelvoCategory',
    path: 'v1/ombrivo/registrationOrganization/{args.id}/categories',
    parseReply: objectOf((reply) => {
      const results = parseCategories(reply.results);
      return results && { results };
    }),
  },
  ['results'],
);

/** The result is a plain object, in which JavaScript orders integer keys first and ascending. */
export function groupCategoriesByParent(categories: readonly Category[]): GroupedCategories {
  const groups = new Map<string, GroupedCategories[string]>();
  for (const category of categories) {
    const key = String(category.parent_id ?? category.id);
    const group = groups.get(key) ?? { options: [] };
    const isParent = category.parent_id === undefined || category.parent_id === null;
    groups.set(
      key,
      isParent
        ? { ...category, options: group.options }
        : { ...group, options: [...group.options, category] },
    );
  }
  return Object.fromEntries(groups);
}

export function groupEnabledCategories(categories: readonly Category[]): GroupedCategories {
  return groupCategoriesByParent(categories.filter(({ enabled }) => enabled));
}
