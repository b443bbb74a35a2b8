function serialize(error: Error, chain: readonly Error[]): Record<string, unknown> {
  const record: Record<string, unknown> = {
    type: error.constructor.name,
    message: error.message,
    stack: error.stack,
  };
  const fields = error as unknown as Record<string, unknown>;
  for (const key in fields) {
    const value = fields[key];
    // The `config` of an Axios error contains the headers of the request.
    if (record[key] !== undefined || (key === 'config' && fields.isAxiosError)) continue;
    if (!(value instanceof Error)) record[key] = value;
    else if (!chain.includes(value)) record[key] = serialize(value, [...chain, value]);
  }
  return record;
}

/** An error as a plain record, without references back to an enclosing error. */
export function errSerializer(value: unknown): unknown {
  return value instanceof Error ? serialize(value, [value]) : value;
}
