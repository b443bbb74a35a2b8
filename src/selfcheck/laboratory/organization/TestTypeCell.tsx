/*
 * Renders the test type of one order as a PCR label, with a second line telling whether a
 * self-collected sample is observed.
 */
import type { ProcedureRequest } from '@/fhir';
import { KitText, MessageTypography, testTypeCellMessages } from '@/ui';

const { pcr, observed, unobserved } = testTypeCellMessages;

/**
 * An order that is neither PCR nor self-collection, or no order at all, renders nothing. Either
 * flag brings the PCR label, but `isObservedVsc` is consulted only for self-collection: with just
 * `isPcr` set, the second line is absent whatever its value. The early return also lets the code
 * below use `order` without optional chaining.
 */
export function TestTypeCell({ procedureRequest: order }: { procedureRequest?: ProcedureRequest }) {
  if (!order?.isPcr && !order?.isSelfCollectionRequest) return null;
  return (
    <>
      <KitText text={pcr} />
      {order.isSelfCollectionRequest && (
        <MessageTypography component="div" variant="subtitle2" color="textSecondary" noWrap>
          {order.isObservedVsc ? observed : unobserved}
        </MessageTypography>
      )}
    </>
  );
}
