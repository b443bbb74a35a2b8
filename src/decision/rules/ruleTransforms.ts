/*
 * Runs the transforms of rules, the names written after `|`. `applyTransform` looks a name up in
 * three maps in turn: searches over all facts, steps on facts already found, and calculations on
 * plain values. In a chain such as `'fever'|syncId|latest|value`, each step is a separate call
 * that receives the result of the one before.
 */
import type { DurationUnit } from 'luxon';
import { Fact } from '../facts/fact';
import { Facts } from '../facts/facts';
import { readDate } from '../facts/readDate';
import { roundTo } from './roundTo';

/** Transforms that search all facts for the string before them, as in `'fever'|syncId`. */
const searches = new Map<string, (facts: Facts, text: string, other: string) => Facts>(
  Object.entries({
    source: (facts, text) => facts.bySource(text),
    linkId: (facts, text) => facts.byLinkId(text),
    syncId: (facts, text) => facts.bySyncId(text),
    text: (facts, text) => facts.byText(text),
    type: (facts, text) => facts.byType(text),
    snomed: (facts, text) => facts.bySnomed(text),
    snomedGroup: (facts, text) => facts.bySnomedGroup(text),
    // The one search that reads an argument of its own, which arrives as text.
    snomedPell: (facts, text, pellCode) => facts.bySnomedPell(text, pellCode),
    pell: (facts, text) => facts.byPell(text),
    pellGroup: (facts, text) => facts.byPellGroup(text),
  }),
);

/** Transforms of the facts before them, such as `latest` in `'fever'|syncId|latest`. */
const collectionTransforms = new Map<string, (facts: Facts, argument: unknown) => unknown>(
  Object.entries({
    earliest: (facts) => facts.earliest(),
    latest: (facts) => facts.latest(),
    first: (facts) => facts.first(),
    since: (facts, date) => facts.since(date),
    within: (facts, time) => facts.within(String(time)),
    value: (facts) => facts.value(),
    // Number turns undefined into NaN, for which `<` and `>=` are both false, but it turns null
    // into 0.
    nvalue: (facts) => Number(facts.value()),
    toUnits: (facts, unit) => facts.toUnits(String(unit)),
    positive: (facts) => facts.positive(),
    count: (facts) => facts.countItems(),
    numFacts: (facts) => facts.length,
    optional: (facts) => facts.setRequire(false),
  }),
);

/**
 * A Map has no inherited keys, so a name like `constructor` is reported as not defined.
 */
const valueTransforms = new Map<string, (value: unknown, ...args: unknown[]) => unknown>(
  Object.entries({
    timeBetween,
    round: (value, places = 0) => roundTo(Number(value), Number(places)),
    // An empty list gives -Infinity here and Infinity for `min`. One element that is not a number
    // makes the result NaN.
    max: (list) => Math.max(...readNumbers(list)),
    min: (list) => Math.min(...readNumbers(list)),
  }),
);

export function applyTransform(
  name: string,
  allFacts: Facts,
  [piped, ...args]: readonly unknown[],
): unknown {
  const search = searches.get(name);
  // A rule can write a code as a number, as in `386661006|snomed`.
  if (search) return search(allFacts, String(piped), String(args[0]));

  const transformFacts = collectionTransforms.get(name);
  if (transformFacts) {
    // A single fact is wrapped in a collection, so that steps such as `value` work on it too.
    const facts = piped instanceof Fact ? new Facts([piped]) : piped;
    if (!(facts instanceof Facts)) throw new Error(`Transform ${name} needs facts`);
    return transformFacts(facts, args[0]);
  }
  const transformValue = valueTransforms.get(name);
  if (!transformValue) throw new Error(`Transform ${name} is not defined`);
  return transformValue(piped, ...args);
}

/** The number of whole units between two dates, in either order. */
function timeBetween(from: unknown, to: unknown, name: unknown = 'years'): number | undefined {
  // With a missing date the result is undefined, so a rule such as `>= 65` does not match.
  if (!from || !to) return undefined;
  const unit = name as DurationUnit;
  // The fraction is cut off, not rounded: one day before a 65th birthday still gives 64 years.
  return Math.trunc(Math.abs(readDate(to).diff(readDate(from), unit).as(unit)));
}

function readNumbers(list: unknown): number[] {
  if (!Array.isArray(list)) throw new Error('Expected a list of numbers');
  return list.map(Number);
}
