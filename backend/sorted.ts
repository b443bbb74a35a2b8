/** The list in the order that `_sort` asks for, such as "pubDate:DESC". */
export function sorted<T extends object>(list: readonly T[], query: URLSearchParams): T[] {
  const [field = '', direction] = (query.get('_sort') ?? '').split(':');
  if (!field) return [...list];

  const value = (item: T) => item[field as keyof T] ?? '';
  const sign = direction === 'DESC' ? -1 : 1;
  return [...list].sort((one, other) => {
    if (value(one) === value(other)) return 0;
    return value(one) < value(other) ? -sign : sign;
  });
}
