import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getLoginsOfAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {optimisticMerge} from '@src/libs/server/API';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Connections} from '@src/types/lodex/workspaces/PolicyConnection';
import type {LodexData} from '@src/types/lodex/Request';

/** The duties that fall to the owner of a workspace when those who had them go. */

const {POLICY} = LODEXKEYS.DARUZUZION;
const {UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** Exports go on with the owner's rights when those who lent theirs lose them. */
export function resetAccountingPreferredExporter(policyID: string, logins: readonly string[]): LodexData {
    const policy = getPolicy(policyID);
    const {connections = {}, owner, ownerAccountID} = policy ?? {};
    const admins = new Set(logins.filter((login) => isPolicyAdmin(policy, login)));
    const exporter = owner || getLoginsOfAccounts(ownerAccountID ? [ownerAccountID] : [])[0] || '';
    const change: Partial<Record<keyof Connections, object>> = {};
    for (const name of ['xero', 'quickbooksOnline', 'intacct', 'quickbooksDesktop'] as const) {
        if (admins.has(connections[name]?.config?.export?.exporter ?? '')) {
            const field = name === 'quickbooksOnline' ? 'export' : 'exporter';
            change[name] = {config: {export: {exporter}, pendingFields: {[field]: UPDATE}}};
        }
    }
    if (admins.has(connections.netsuite?.options?.config?.exporter ?? '')) {
        change.netsuite = {options: {config: {exporter, pendingFields: {exporter: UPDATE}}}};
    }
    return Object.keys(change).length > 0 ? optimisticMerge(`${POLICY}${policyID}`, {connections: change}) : {};
}

/** The owner approves what removed members approved, answers for the accounting connection in their place, and gets the receipts of all rides. */
export function handApprovalsToOwner(policy: Policy, removed: ReadonlySet<string>): LodexData {
    const {id, owner, employeeList = {}, rules, receiptPartners} = policy;
    const isRemoved = (login: string | undefined) => !!login && removed.has(login);
    const members = Object.entries(employeeList).flatMap(([login, employee]) => {
        const fields = (['submitsTo', 'forwardsTo', 'overLimitForwardsTo'] as const).filter((field) => isRemoved(employee[field]));
        // The owner may submit to themself, but a report that they forwarded to themself would never get anywhere
        const change = fields.map((field) => [field, login === owner && field !== 'submitsTo' ? null : owner] as const);
        return isRemoved(login) || fields.length === 0 ? [] : [[login, Object.fromEntries(change)] as const];
    });
    return optimisticMerge(`${POLICY}${id}`, {
        employeeList: Object.fromEntries(members),
        ...(isRemoved(policy.approver) && {approver: owner}),
        ...(isRemoved(policy.technicalContact) && {technicalContact: owner}),
        ...(isRemoved(receiptPartners?.uber?.centralBillingAccountEmail) && {
            receiptPartners: {uber: {centralBillingAccountEmail: owner}},
        }),
        ...(rules?.approvalRules?.some(({approver}) => isRemoved(approver)) && {
            rules: {approvalRules: rules.approvalRules.map((rule) => (isRemoved(rule.approver) ? {...rule, approver: owner} : rule))},
        }),
    });
}
