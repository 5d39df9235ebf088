/*
 * Pays an invoice through payReport, credits the money unless it was paid elsewhere, and then may
 * turn a personal invoice room into one of a workspace. The payment comes first, so a caller who
 * may not pay gets no further.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {NewWorkspace} from '@src/types/commands/workspaces';
import {isAdminOf, refuse} from '../../../access';
import {policyOf, reportOf, reportsOfChat, settleReport} from '../../../books';
import type {Call} from '../../../Command';
import {creditInvoice} from '../../payments/invoiceBalance';
import {runWorkspaceCommand} from '../../workspaces/runWorkspaceCommand';
import {payReport, type Payment} from './paying';
import {moneyReportOf} from './shared';

const {INDIVIDUAL, BUSINESS} = CONST.REPORT.INVOICE_RECEIVER_TYPE;

/** Who pays as a business an invoice that came to them in person hands its room to that workspace, which may begin with this payment. */
export function payInvoice(call: Call, reportID: string, payment: Payment, newWorkspace?: Partial<Record<keyof NewWorkspace, string>>) {
    const {service, change} = call;
    const {parentReportID, type} = moneyReportOf(call, reportID);
    if (type !== CONST.REPORT.TYPE.INVOICE) {
        refuse('Not an invoice');
    }
    const receiver = reportOf(service.world, parentReportID)?.invoiceReceiver;
    // For a business the room's own workspace replaces whatever was sent. transfer then finds both
    // IDs equal and lets any admin of it pay.
    payReport(call, reportID, {...payment, paymentPolicyID: receiver?.type === BUSINESS ? receiver.policyID : payment.paymentPolicyID});
    if (payment.paymentType !== CONST.IOU.PAYMENT_TYPE.ELSEWHERE) {
        // Read again, since payReport has rewritten the report.
        creditInvoice(call, moneyReportOf(call, reportID));
    }
    const policyID = newWorkspace?.policyID ?? payment.paymentPolicyID;
    if (!payment.payAsBusiness || receiver?.type !== INDIVIDUAL || !policyID) {
        return;
    }
    // Has to precede the admin check, which looks at the workspace created here.
    if (newWorkspace) {
        runWorkspaceCommand(call, WRITE_COMMANDS.CREATE_WORKSPACE, newWorkspace);
    }
    if (!isAdminOf(call, policyID)) {
        refuse('Only an admin pays for a workspace');
    }
    change.merge(`${LODEXKEYS.DARUZUZION.REPORT}${parentReportID}`, {
        invoiceReceiver: {type: BUSINESS, policyID},
        reportName: policyOf(service.world, policyID)?.name,
    });
    // The receiver belongs to the room, so its other invoices are affected too.
    for (const invoice of reportsOfChat(service.world, parentReportID)) {
        settleReport(call, invoice.reportID);
    }
}
