import CONST from '@src/constants/CONST';
import {getCurrentUserEmail} from '@src/libs/reports/ReportUtils/store';
import type {MaybePolicy} from './MaybePolicy';

const {ROLE, TYPE} = CONST.POLICY;

/** Whether people share the workspace and pay for it. */
export function isPaidGroupPolicy(policy: MaybePolicy): boolean {
    return policy?.type === TYPE.TEAM || policy?.type === TYPE.CORPORATE;
}

/** Whether the workspace is of the upper tier. */
export function isCorporatePolicy(policy: MaybePolicy): boolean {
    return policy?.type === TYPE.CORPORATE;
}

/** What the signed-in user, or the person with the given login, is in a workspace. */
function getRole(policy: MaybePolicy, login?: string) {
    if (!login || login === getCurrentUserEmail()) {
        return policy?.role ?? policy?.employeeList?.[login ?? getCurrentUserEmail()]?.role;
    }
    return policy?.employeeList?.[login]?.role;
}

export function isPolicyAdmin(policy: MaybePolicy, login?: string): boolean {
    return getRole(policy, login) === ROLE.ADMIN;
}

export function isPolicyAuditor(policy: MaybePolicy, login?: string): boolean {
    return getRole(policy, login) === ROLE.AUDITOR;
}

export function isPolicyMember(policy: MaybePolicy, login: string): boolean {
    return !!policy?.employeeList && Object.hasOwn(policy.employeeList, login);
}

export function isPolicyOwner(policy: MaybePolicy, accountID: number | undefined): boolean {
    return !!accountID && policy?.ownerAccountID === accountID;
}
