/*
 * Links the Patient of a device to the signed-in account and, when a token is sent, also accepts
 * the invitation behind it. The token and the ownership are checked before anything changes. Then
 * takeOver moves an unowned Patient to the account, and accept adds the organisation's Patient.
 */
import { RegistrationResult } from '@/vocabulary';
import { isRecord, requireAccount, requireFields, requireFound } from '../checks';
import type { Collections } from '../collections';
import type { Account } from '../data/accounts';
import type { Invitation } from '../data/invitations';
import { invitationOf } from '../identity/linkTokens';
import { patientsOf, wrapPatient } from '../profileOf';
import { Refusal, type Route } from '../route';
import type { Resource } from '../searchReply';

/**
 * Gives the Patient of a device to the account. If the account already has a Patient of its own,
 * the new one is merged into it.
 */
function takeOver(patient: Resource, account: Account, collections: Collections): void {
  // This search must come before the Patient gets the user id and joins collections.patients, or
  // it could find that same Patient. A Patient with a managing organisation is not the account's
  // own.
  const own = patientsOf(account, collections).find((known) => !known.managingOrganization);
  wrapPatient(patient).userId = account.userId;
  collections.resources = collections.resources.filter((resource) => resource !== patient);
  collections.patients.push(patient);
  if (!own) return;

  // The merged Patient stays stored, but profileOf leaves it out. Its responses are pointed at the
  // older one: with `own` "p1" and the new Patient "p2", "Patient/p2" becomes "Patient/p1".
  patient.active = false;
  for (const { resource } of collections.responses) {
    if (isRecord(resource.subject) && resource.subject.reference === `Patient/${patient.id}`) {
      resource.subject = { reference: `Patient/${own.id}` };
    }
  }
}

function accept(
  { patient, organizationId }: Invitation,
  account: Account,
  collections: Collections,
) {
  const isMember = patientsOf(account, collections).some(
    (known) =>
      known.active !== false &&
      wrapPatient(known).managingOrganization?.reference === `Organization/${organizationId}`,
  );
  // A user id on the invitation's Patient means that the invitation has already been accepted.
  if (isMember || wrapPatient(patient).userId) return RegistrationResult.alreadyRegistered;
  // This marks the invitation as used, and has to precede the copy so that the stored Patient has
  // the owner too. Later changes to the copy do not reach the invitation.
  wrapPatient(patient).userId = account.userId;
  collections.patients.push(structuredClone(patient));
  return RegistrationResult.success;
}

export default [
  {
    method: 'POST',
    path: '/api/v1/ombrivo/claimPatient',
    answer(call) {
      const { collections } = call;
      const account = requireAccount(call);
      const { patientId, deviceId, token } = requireFields(call.body, 'patientId', 'deviceId');
      const invitation = token ? invitationOf(String(token), collections) : undefined;
      if (token && !invitation) throw new Refusal(400, 'Invalid Token');

      const patient = requireFound(
        [...collections.patients, ...collections.resources].find(
          ({ resourceType, id }) => resourceType === 'Patient' && id === patientId,
        ),
      );
      const { userId: owner, deviceId: device } = wrapPatient(patient);
      // With an owner, only the account counts and the device is ignored. Without one, the device
      // id must match: a Patient of device "d1" can be claimed only with "d1".
      if (owner ? owner !== account.userId : device !== deviceId) {
        throw new Refusal(403, 'This Patient belongs to somebody else');
      }
      // A repeated claim by the owner skips this step, so the Patient is not moved or merged
      // twice.
      if (!owner) takeOver(patient, account, collections);

      const status = invitation
        ? accept(invitation, account, collections)
        : RegistrationResult.success;
      return { status, data: { patientId } };
    },
  },
] satisfies Route[];
