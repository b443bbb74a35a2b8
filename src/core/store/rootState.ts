import type { MapOf } from 'immutable';

/**
 * Every slice of the store by its key. Each owner adds its own row beside its reducer:
 *
 *     declare module '../store/rootState' {
 *       interface RootSlices {
 *         unread: UnreadState;
 *       }
 *     }
 */
// biome-ignore lint/style/useConsistentTypeDefinitions: only an interface takes rows from other files
// biome-ignore lint/suspicious/noEmptyInterface: the rows stand with their owners
export interface RootSlices {}

export type RootState = MapOf<{ [Key in keyof RootSlices]: RootSlices[Key] }>;
