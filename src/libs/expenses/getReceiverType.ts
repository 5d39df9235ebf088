/*
 * Settles the kind of an invoice's receiver, from its stated type or else from its policyID.
 */
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import type {InvoiceReceiver} from '@src/types/lodex/reports/Report';

const {BUSINESS, INDIVIDUAL} = CONST.REPORT.INVOICE_RECEIVER_TYPE;

/** Whether an invoice goes to a person or to a workspace. */
export function getReceiverType(receiver: {type?: InvoiceReceiver['type'] | ''; policyID?: string} | undefined): InvoiceReceiver['type'] {
    if (!receiver) {
        Log.warn('getReceiverType called with no receiverParticipant');
        return INDIVIDUAL;
    }
    // An empty type must fall through to the policyID, hence || and not ??. The placeholder ID
    // counts as no workspace.
    return receiver.type || (receiver.policyID && receiver.policyID !== CONST.POLICY.ID_FAKE ? BUSINESS : INDIVIDUAL);
}
