export { decodeInviteToken } from './decodeInviteToken';
export { tokenMessages } from './tokenMessages';
