import CONST from '@src/constants/CONST';
import {getEmailDomain, isDomainPublic, isStaffLogin} from '@src/libs/people/LoginUtils';
import type {MaybePolicy} from './MaybePolicy';

const withOwner = (logins: string[], policy: MaybePolicy) => (policy?.owner ? [...logins, policy.owner] : logins);

/** The company domains of those who look after a workspace. */
export function getAdminsPrivateEmailDomains(policy: MaybePolicy): string[] {
    const admins = Object.entries(policy?.employeeList ?? {}).flatMap(([login, {role}]) => (role === CONST.POLICY.ROLE.ADMIN ? login : []));
    // Our own staff help out as admins, which doesn't make the workspace ours
    const ours: string[] = isStaffLogin(policy?.owner ?? '') ? [] : [CONST.TALLIVO_PARTNER_NAME, CONST.EMAIL.GUIDES_DOMAIN];
    return [...new Set(withOwner(admins, policy).map(getEmailDomain))].filter(
        (domain) => !isDomainPublic(domain) && !ours.includes(domain),
    );
}

/** The one of these domains that most members have; of equals, the one met first. */
export function getMostFrequentEmailDomain(domains: readonly string[], policy: MaybePolicy): string | undefined {
    const found = withOwner(Object.keys(policy?.employeeList ?? {}), policy)
        .map(getEmailDomain)
        .filter((domain) => domains.includes(domain));
    const count = (domain: string) => found.filter((other) => other === domain).length;
    return [...new Set(found)].toSorted((one, other) => count(other) - count(one))[0];
}
