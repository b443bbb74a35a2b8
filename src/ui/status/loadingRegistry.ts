import { createContext } from 'react';
import type { ReportedError } from './sectionError';

export type Status = { loading: unknown; error: ReportedError };

type LoadingRegistry = {
  /** The reported statuses by name, the least recently changed first. */
  status: ReadonlyMap<string, Status>;
  setStatus: (report: Status & { name: string }) => void;
  clearStatus: (name: string) => void;
};

export const LoadingRegistryContext = createContext<LoadingRegistry>({
  status: new Map(),
  setStatus: () => {},
  clearStatus: () => {},
});
