export type ProcedureType = 'procedure' | 'wqhProcedure' | 'evchProcedure';

/** Returns the variant of a procedure question from its `config`. */
export function procedureTypeOf(
  config: Readonly<Record<string, unknown>> | null | undefined,
): ProcedureType {
  switch (config?.procedureType) {
    case 'evch':
      return 'evchProcedure';
    case 'none':
      return 'procedure';
    default:
      return 'wqhProcedure';
  }
}
