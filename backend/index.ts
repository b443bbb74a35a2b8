export { type AppFiles, readAppFiles } from './appFiles';
export { type Backend, createBackend, type RecordedRequest } from './createBackend';
export { type SampleAccountName, sampleAccounts } from './data/accounts';
export type { Fault } from './faults';
export { samplePassword } from './identity/passwords';
export { serveApp } from './serveApp';
