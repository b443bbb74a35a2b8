import type { MapOf } from 'immutable';

/**
 * The state type of every slice, by key. Each slice augments this interface beside its reducer:
 *
 *     declare module '../store/rootState' {
 *       interface RootSlices {
 *         unread: UnreadState;
 *       }
 *     }
 */
// biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can be augmented
// biome-ignore lint/suspicious/noEmptyInterface: each slice declares its own key
export interface RootSlices {}

export type RootState = MapOf<{ [Key in keyof RootSlices]: RootSlices[Key] }>;
