import {Str} from '@commonkit/str';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {LodexData} from '@src/types/lodex/Request';

const {ACCOUNT, PERSONAL_DETAILS_LIST, SESSION} = LODEXKEYS;
const {POLICY} = LODEXKEYS.DARUZUZION;

/** In each workspace the member's entry moves to the new login, and so do the ownership and the right to pay from its account. */
function moveMember(accountID: number, oldLogin: string, newLogin: string): LodexData[] {
    return Object.entries(Lodex.getCached(POLICY) ?? {}).flatMap(([key, policy]) => {
        const member = policy?.employeeList?.[oldLogin];
        const isOwner = policy?.ownerAccountID === accountID;
        const isPayer = policy?.achAccount?.reimburser === oldLogin;
        if (!policy || (!member && !isOwner)) {
            return [];
        }
        return optimisticMerge(key as `${typeof POLICY}${string}`, {
            ...(member && {employeeList: {[oldLogin]: null, [newLogin]: member}}),
            ...(isOwner && {owner: newLogin}),
            ...(isPayer && {achAccount: {reimburser: newLogin}}),
        });
    });
}

/** The login becomes the one by which the account is known, wherever this client names it. */
export function becomePrimary(contactMethod: string, formatPhoneNumber: (login: string) => string): LodexData {
    const {accountID, email = ''} = Lodex.getCached(SESSION) ?? {};
    if (!accountID || email === contactMethod) {
        return {};
    }
    const details = Lodex.getCached(PERSONAL_DETAILS_LIST)?.[accountID];
    const isNamed = !!details?.displayName && ![email, Str.removeSMSDomain(email), formatPhoneNumber(email)].includes(details.displayName);
    return joinUpdates(
        optimisticMerge(ACCOUNT, {primaryLogin: contactMethod}),
        optimisticMerge(SESSION, {email: contactMethod}),
        optimisticMerge(PERSONAL_DETAILS_LIST, {
            [accountID]: {login: contactMethod, displayName: isNamed ? details.displayName : formatPhoneNumber(contactMethod)},
        }),
        ...moveMember(accountID, email, contactMethod),
    );
}
