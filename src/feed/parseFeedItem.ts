import { appLogger, isJsonObject, type JsonObject } from '@/vocabulary';

const hasString = (name: string) => (value: unknown) =>
  isJsonObject(value) && typeof value[name] === 'string';

const isString = (value: unknown) => typeof value === 'string';
const isKey = (value: unknown) => isString(value) || typeof value === 'number';
const optional = (isValid: (value: unknown) => boolean) => (value: unknown) =>
  value === undefined || value === null || isValid(value);

/** The fields that screens rely on, with what replaces a faulty value. */
const fields: [name: string, isValid: (value: unknown) => boolean, fallback: unknown][] = [
  ['title', isString, ''],
  ['content', isString, ''],
  ['pubDate', isString, ''],
  ['updated_at', optional(isString), null],
  ['link', optional(isString), null],
  ['region', optional(isString), null],
  ['media', optional(hasString('url')), null],
  ['author', optional(hasString('name')), null],
  ['categories', optional((value) => Array.isArray(value) && value.every(isJsonObject)), []],
];

const hasSomethingToShow = ({ title, content, link, media }: JsonObject) =>
  [title, content, link].some(isString) || hasString('url')(media);

/**
 * Repairs a feed item. Returns undefined for an item without content, without an id or with
 * unreadable audiences only.
 */
export function parseFeedItem(item: JsonObject): JsonObject | undefined {
  if (!hasSomethingToShow(item)) return undefined;
  const audiences = item.audiences ?? [];
  if (!isKey(item.id) || !Array.isArray(audiences)) return undefined;
  const readable = audiences.filter(hasString('reference'));
  // Without any audience the item would be shown to everyone.
  if (audiences.length > 0 && readable.length === 0) return undefined;

  const faulty = fields.filter(([name, isValid]) => !isValid(item[name]));
  if (faulty.length > 0) {
    appLogger.warn(`Feed item ${item.id} has a faulty ${faulty.map(([name]) => name).join(', ')}`);
  }
  return {
    ...item,
    guid: isKey(item.guid) ? item.guid : String(item.id),
    ...(audiences.length > 0 && { audiences: readable }),
    ...Object.fromEntries(faulty.map(([name, , fallback]) => [name, fallback])),
  };
}
