import { resourceFactory } from '@/core/query';

/** A post on the wall of kindness. */
export type Kindness = { id: number; text: string; created_at: string; likeCount: number };

const kindness = { type: 'Kindness', endpoint: 'feed' } as const;

export const kindnessListResource = resourceFactory.makeQueryDocument<Kindness[]>({
  ...kindness,
  path: 'kindnesses?{args.qs}',
});

export const addKindnessResource = resourceFactory.makeMutationDocument<Kindness>({
  ...kindness,
  path: 'kindnesses',
  method: 'POST',
});

// The server counts a device once, however often the request arrives.
const vote = { ...kindness, method: 'POST', isRepeatable: true } as const;

export const KindnessLike = resourceFactory.makeMutationDocument<Kindness>({
  ...vote,
  name: 'KindnessLike',
  path: 'kindnesses/{args.id}/like',
});

export const KindnessUnlike = resourceFactory.makeMutationDocument<Kindness>({
  ...vote,
  name: 'KindnessUnlike',
  path: 'kindnesses/{args.id}/unlike',
});
