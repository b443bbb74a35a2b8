export type Resource = { resourceType: string; id: string; [element: string]: unknown };

/** The format of every search reply. The app recognises it by the field `reverseIncludes`. */
export type SearchReply = {
  results: Resource[];
  total: number;
  includes: Record<string, Resource>;
  reverseIncludes: Record<string, Resource[]>;
};

export function searchReply(
  results: Resource[],
  reverseIncludes: Record<string, Resource[]> = {},
): SearchReply {
  return { results, total: results.length, includes: {}, reverseIncludes };
}

/** The reference to the person whom the resource is about, or an empty string. */
export function subjectOf({ subject }: Resource): string {
  return (subject as { reference?: string } | undefined)?.reference ?? '';
}
