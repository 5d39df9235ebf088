/*
 * Records in a change the personal policy of one account: first the shared policy, with the owner
 * as its single employee, then the owner's role merged under the same key for their account.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Change} from './Change';

/**
 * Account 7 gets PERSONAL7, so the ID follows from the account alone.
 */
export const personalPolicyIDOf = (accountID: number) => `PERSONAL${accountID}`;

/** Everybody has a workspace for personal expenses, which nobody else sees. These begin in its currency. */
export function plantPersonalPolicy(
    change: Change,
    {accountID, login}: {accountID: number; login: string},
    outputCurrency: string = CONST.CURRENCY.USD,
) {
    const id = personalPolicyIDOf(accountID);
    const key = `${LODEXKEYS.DARUZUZION.POLICY}${id}` as const;
    const role = CONST.POLICY.ROLE.ADMIN;
    change.set(key, {
        id,
        name: login,
        type: CONST.POLICY.TYPE.PERSONAL,
        owner: login,
        ownerAccountID: accountID,
        outputCurrency,
        employeeList: {[login]: {email: login, role}},
    });
    change.mergeOwn(accountID, key, {role});
}
