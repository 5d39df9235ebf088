/*
 * Changes what a workspace holds about its receipt partners, shows it in the store and sends it to
 * the server. The setters for the ride service come from one factory and go through
 * `changePolicy`, as invitations do, while disconnecting builds its own updates for success and
 * failure. The two clearing functions merge into the store alone, to dismiss errors that a refused
 * request has left there.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Log from '@src/libs/diagnostics/Log';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import type {ValueCarrier} from '@src/types/commands';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {carryValue, changePolicy, forAll, GENERIC_ERROR, policyKey} from './changePolicy';

/** The ride service whose receipts come in as expenses. */

const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {NAME, UBER_EMPLOYEE_STATUS} = CONST.POLICY.RECEIPT_PARTNERS;

/**
 * The partner stays in the store, disabled and marked for deletion, until the server answers. A
 * refusal puts its error under `errorFields.name` of the partner.
 */
export function removePolicyReceiptPartnersConnection(policyID: string, partnerName: ValueOf<typeof NAME>): void {
    const key = policyKey(policyID);
    void write(
        WRITE_COMMANDS.DISCONNECT_WORKSPACE_RECEIPT_PARTNER,
        {policyID, partnerName},
        joinUpdates(optimisticMerge(key, {receiptPartners: {[partnerName]: {pendingAction: DELETE, enabled: false}}}), {
            failureData: [
                mergeUpdate(key, {receiptPartners: {[partnerName]: {errorFields: {name: errorWithTranslationKey(GENERIC_ERROR)}}}}),
            ],
        }),
    );
}

/**
 * `carrier` says under which parameter the value travels, and `field` where it is stored. They can
 * differ: the billing account is sent as `email` and kept as `centralBillingAccountEmail`.
 */
const createUberSetter =
    <Value extends string | boolean>(action: string, carrier: ValueCarrier, field: string) =>
    (policyID: string, value: Value): void => {
        if (!policyID) {
            Log.warn(`${action} invalid params`, {policyID});
            return;
        }
        changePolicy(carrier.command, carryValue(carrier, policyID, value), {
            receiptPartners: {uber: {[field]: value, pendingFields: {[field]: UPDATE}}},
        });
    };

export const togglePolicyUberAutoInvite = createUberSetter<boolean>(
    'togglePolicyUberAutoInvite',
    {command: WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_INVITE, parameter: 'enabled'},
    'autoInvite',
);
export const togglePolicyUberAutoRemove = createUberSetter<boolean>(
    'togglePolicyUberAutoRemove',
    {command: WRITE_COMMANDS.TOGGLE_WORKSPACE_UBER_AUTO_REMOVE, parameter: 'enabled'},
    'autoRemove',
);
export const changePolicyUberBillingAccount = createUberSetter<string>(
    'changePolicyUberBillingAccount',
    {command: WRITE_COMMANDS.SET_WORKSPACE_UBER_CENTRAL_BILL, parameter: 'email'},
    'centralBillingAccountEmail',
);

/**
 * The addresses travel as one string, joined by commas. The employees share one entry, whose
 * `errors: null` clears what an earlier invitation left.
 */
export function inviteWorkspaceEmployeesToUber(policyID: string, emails: readonly string[]): void {
    if (!policyID || emails.length === 0) {
        Log.warn('inviteWorkspaceEmployeesToUber invalid params', {policyID, count: emails.length});
        return;
    }
    const employees = forAll(emails, {status: UBER_EMPLOYEE_STATUS.INVITED, pendingAction: UPDATE, errors: null});
    changePolicy(
        WRITE_COMMANDS.INVITE_WORKSPACE_EMPLOYEES_TO_UBER,
        {policyID, emailList: emails.join()},
        {receiptPartners: {uber: {employees}}},
        {error: 'workspace.receiptPartners.uber.invitationFailure'},
    );
}

export function clearReceiptPartnerError(policyID: string): void {
    void Lodex.merge(policyKey(policyID), {receiptPartners: {uber: {errorFields: null}}});
}

/**
 * `login` must be the key that the invitation used, which is the address as it was passed.
 */
export function clearReceiptPartnerInvitationError(policyID: string, login: string): void {
    void Lodex.merge(policyKey(policyID), {receiptPartners: {uber: {employees: {[login]: {errors: null}}}}});
}
