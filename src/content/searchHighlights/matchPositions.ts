export type Position = readonly [start: number, length: number];

/** `metadata` maps each matched term to the fields that hold it. */
export type MatchData = {
  metadata: Record<string, Partial<Record<'title' | 'text', { position: Position[] }>>>;
};

export type SearchHit<Resource> = {
  ref: string;
  score: number;
  /** Whether the found resource contains only some of the searched words. */
  isPartial?: boolean;
  readonly matchData: MatchData;
  resource: Resource;
};

/** The positions of a hit's terms in one field, term by term. */
export function matchPositions(hit: { matchData: MatchData }, field: 'title' | 'text'): Position[] {
  return Object.values(hit.matchData.metadata).flatMap((fields) => fields[field]?.position ?? []);
}
