export type ProcedureType = 'procedure' | 'wqhProcedure' | 'evchProcedure';

/** The variant of a procedure question, by its config. */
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
