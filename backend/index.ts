export { type AppFiles, readAppFiles } from './appFiles';
export { createBackend } from './createBackend';
export { type SampleAccountName, sampleAccounts } from './data/accounts';
export { samplePassword } from './identity/passwords';
export { serveApp } from './serveApp';
