/*
 * Chooses what somebody spends, and the workspaces and codes that go with it. `spend` draws one
 * set of fields, then files it in the chat of a workspace or tracks it without one; `newCodes`
 * adds what the workspace offers at the moment of filing. `workspacesOf`, `isThere` and `newMoney`
 * also serve the files that draw up other steps.
 */
import {happens, oneOf, upTo} from './chance';
import type {Member, Steps} from './openMember';

/** Where somebody can spend: their workspaces, but for those that are about to go. */
export const workspacesOf = (member: Member) =>
    member
        .getActivePolicies(member.Lodex.getCached('policy_'), member.login)
        .filter(({pendingAction, type}) => pendingAction !== 'delete' && type !== 'personal')
        .toSorted((one, other) => one.id.localeCompare(other.id));

/** Whether the lists that offer members for something have somebody, who may have closed their account. */
export const isThere = (member: Member, login: string) => !member.hasClosedAccount(member.personalDetailsForLogin(login)?.accountID);

/**
 * 'USD' stands twice, so that it comes up in half of all even draws. Amounts are whole hundreds: a
 * draw of 24 gives 100 * (1 + 24) = 2500, and the 1 keeps a draw of 0 from giving nothing.
 */
export const newMoney = () => ({currency: oneOf(['USD', 'USD', 'EUR', 'JPY']), amount: 100 * (1 + upTo(90))});

const offered = (entries: Record<string, {enabled?: boolean; pendingAction?: string | null} | undefined> = {}) =>
    Object.keys(entries).filter((name) => entries[name]?.enabled && entries[name].pendingAction !== 'delete');

/** A category, a tag on each level and a rate, as the workspace offers them, or none. */
export function newCodes(member: Member, policyID = '') {
    const policy = member.getPolicy(policyID);
    const tags = member.getTagLists(member.Lodex.getCached(`policyTags_${policyID}`)).map((list) => oneOf(['', ...offered(list.tags)]));
    const rates = Object.entries(policy?.taxRates?.taxes ?? {}).filter(([, rate]) => !rate.isDisabled && rate.pendingAction !== 'delete');
    // An empty string means no tag on that level. Empty levels at the end are cut, but those
    // before a tag stay, since the place tells the level: '', 'Oslo', '' becomes ':Oslo'.
    return {
        category: oneOf(['', ...offered(member.Lodex.getCached(`policyCategories_${policyID}`))]),
        tag: tags.join(':').replace(/:+$/, ''),
        taxCode: policy?.tax?.trackingEnabled ? oneOf(rates.map(([code]) => code)) : undefined,
    };
}

/** What people spend, with now and then the same once more. */
export function spend(member: Member): Steps {
    const workspaces = workspacesOf(member);
    const policy = workspaces.length > 0 ? oneOf(workspaces) : undefined;
    const chat = policy && member.getPolicyExpenseChat(member.accountID, policy.id);
    const fields = {...newMoney(), merchant: `Shop ${upTo(1000)}`, created: '2026-03-04', reimbursable: happens(0.8)};
    const track = () =>
        member.trackExpense({report: member.getSelfDMReport(), participantParams: {participant: {}}, transactionParams: fields});
    if (!policy || !chat || member.isReportArchived(chat.reportID)) {
        return {track};
    }
    const participant = {reportID: chat.reportID, isPolicyExpenseChat: true};
    // Codes are drawn anew at each call, so the two expenses of `spendTwice` share money, merchant
    // and date but can differ in category, tag or tax.
    const file = (transactionParams: typeof fields) => {
        const {taxCode, ...codes} = newCodes(member, policy.id);
        return member.createRequestedExpense({
            participantParams: {participant},
            policyParams: {policy},
            transactionParams: {...transactionParams, ...codes, ...(taxCode && {taxCode, taxAmount: 10})},
        });
    };
    return {
        spend: () => file(fields),
        spendMore: () => file(fields),
        spendTwice: async () => {
            file(fields);
            // Lets work that is already queued run between the two; neither filing is awaited.
            await new Promise(setImmediate);
            file(fields);
        },
        newReport: () => member.createNewReport(policy.id),
        track,
    };
}
