import {mapValues} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {allPolicies, settleWorkspace} from '../../books';
import type {Call} from '../../Command';
import type {World} from '../../store/World';
import {endLostPayments, waitingPayments} from '../expenses/deciding/paying';
import {workspaceOf} from '../workspaces/workspace';
import {bankAccountsOf} from './accounts';
import {setReceivingAccount} from './invoiceBalance';

/**
 * By account: the workspaces that pay from it, and whose records the holder's client has no more, since the holder has left them; and those
 * that are gone, or have disconnected it, while a payment of theirs still waits.
 */
export function formerWorkspacesOf(world: World, accountID: number) {
    const left = allPolicies(world).filter(({id}) => !world.canSee(accountID, `policy_${id}`));
    const payments = left.map(({name, achAccount}) => ({name, methodID: String(achAccount?.bankAccountID)}));
    const waiting = waitingPayments(world).flatMap(({report: {type, policyName}, source}) =>
        type === CONST.REPORT.TYPE.EXPENSE && policyName && source && 'methodID' in source
            ? {name: policyName, methodID: source.methodID}
            : [],
    );
    return mapValues(bankAccountsOf(world, accountID), ({methodID}) => ({
        formerWorkspaces: [...payments, ...waiting].filter((payment) => payment.methodID === String(methodID)).map(({name}) => name),
    }));
}

/** A workspace pays from its account no more. Its admins hear of that, and any of them pays now. */
export function takeAccountOff(call: Call, policyID: string) {
    const {policy, update, log} = workspaceOf(call, policyID);
    const {bankAccountID, accountNumber = ''} = policy.achAccount ?? {};
    if (bankAccountID) {
        update({achAccount: null});
        log(
            'UPDATE_ACH_ACCOUNT',
            `removed the payment account ending in ${accountNumber.slice(-4)}, so the workspace has none to pay from`,
        );
        settleWorkspace(call, policyID);
    }
}

/**
 * What follows once somebody has a bank account or card no more: no workspace pays from it or receives money there, not even one that its
 * holder has left, and payments that still waited to leave it end.
 */
export function giveUpAccounts(call: Call, isLost: (methodID: number) => boolean) {
    for (const {id, achAccount, invoice} of allPolicies(call.service.world)) {
        if (achAccount?.bankAccountID && isLost(achAccount.bankAccountID)) {
            takeAccountOff(call, id);
        }
        if (invoice?.bankAccount?.transferBankAccountID && isLost(invoice.bankAccount.transferBankAccountID)) {
            setReceivingAccount(call, id, null);
        }
    }
    endLostPayments(call);
}

/** For accounts that went without a word. */
export function giveUpOrphanedAccounts(call: Call) {
    const {accounts, world} = call.service;
    const people = accounts.present();
    giveUpAccounts(call, (methodID) => !people.some((accountID) => Object.hasOwn(bankAccountsOf(world, accountID), methodID)));
}
