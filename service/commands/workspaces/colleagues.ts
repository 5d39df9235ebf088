import {PUBLIC_DOMAINS_SET} from '@commonkit/PUBLIC_DOMAINS_SET';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Call} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';

const domainOf = (login: string) => login.split('@')[1] ?? '';

/** Anybody can get an address at a public domain, or a phone number. */
export const isCompanyAddress = (login: string) => /^[^@\s]+@[^@\s]+$/.test(login) && !PUBLIC_DOMAINS_SET.has(domainOf(login));

export const areColleagues = (login: string, other: string) => isCompanyAddress(login) && domainOf(login) === domainOf(other);

/** Tells a newcomer whether their company has a workspace. Which ones, they learn once the address is proven. */
export function noteColleagues({service, change}: Call, accountID: number, login: string): boolean {
    const hasAccessibleDomainPolicies = service.world.vault.entries('shared', LODEXKEYS.DARUZUZION.POLICY).some(([, policy]) => {
        const {type, owner} = fieldsAt(policy);
        return type !== CONST.POLICY.TYPE.PERSONAL && areColleagues(login, textOf(owner));
    });
    change.mergeOwn(accountID, LODEXKEYS.ACCOUNT, {hasAccessibleDomainPolicies});
    return hasAccessibleDomainPolicies;
}

/** Empty unless a work e-mail address waits for its code. */
export function unprovenWorkEmailOf({service, accountID}: Call): string {
    const {workEmail = ''} = service.accounts.private(accountID) ?? {};
    const {partnerUserID, validatedDate} = fieldsAt(service.world.view(accountID, LODEXKEYS.LOGIN_LIST), workEmail);
    return partnerUserID && !validatedDate ? workEmail : '';
}
