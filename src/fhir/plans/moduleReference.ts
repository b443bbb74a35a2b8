const prefix = 'DecisionSupportModule/';

export function moduleReference(id: string): string {
  return `${prefix}${id}`;
}

/** Whether a fact with this source is the result of a module. */
export function isModuleSource(source: string | undefined): boolean {
  return source?.startsWith(prefix) ?? false;
}
