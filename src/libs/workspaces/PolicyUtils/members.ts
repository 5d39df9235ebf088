import CONST from '@src/constants/CONST';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {getCurrentUserEmail} from '@src/libs/reports/ReportUtils/store';
import type {PolicyEmployee, PolicyEmployeeList} from '@src/types/lodex/workspaces/PolicyEmployee';
import {getDefaultApprover} from './approval';
import type {MaybePolicy} from './MaybePolicy';
import {isPolicyAdmin} from './roles';

const hasEntries = (record: object | null | undefined) => Object.values(record ?? {}).some((entry) => entry !== null);

/** The accounts of a workspace's members by login. People whom this client doesn't know are left out. */
export function getMemberAccountIDsForWorkspace(
    employeeList: PolicyEmployeeList | null | undefined,
    includeMemberWithErrors = false,
    includeMemberWithPendingDelete = true,
): Record<string, number> {
    const accounts: Record<string, number> = {};
    for (const [login, employee] of Object.entries(employeeList ?? {})) {
        const isCounted =
            (includeMemberWithErrors || !hasEntries(employee.errors)) &&
            (includeMemberWithPendingDelete || employee.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
        const person = isCounted ? personalDetailsForLogin(login) : undefined;
        if (person?.login) {
            accounts[login] = Number(person.accountID);
        }
    }
    return accounts;
}

/** Whether reports wait for somebody's approval anywhere in the workspace. */
export function isApprover(policy: MaybePolicy, login: string): boolean {
    const isNamed = ({submitsTo, forwardsTo, overLimitForwardsTo}: PolicyEmployee) =>
        submitsTo === login || forwardsTo === login || overLimitForwardsTo === login;
    return (
        !!login &&
        (getDefaultApprover(policy) === login ||
            Object.values(policy?.employeeList ?? {}).some(isNamed) ||
            (policy?.rules?.approvalRules ?? []).some(({approver}) => approver === login))
    );
}

/** Whether somebody has a say over others there, which a delegate with limited access may not take from them. */
export const hasSay = (policy: MaybePolicy, login: string): boolean => isPolicyAdmin(policy, login) || isApprover(policy, login);

/** Whether the workspace pays its members back from somebody's account. */
export function isUserReimburserForPolicy(policy: MaybePolicy, login: string | undefined): boolean {
    return !!login && policy?.achAccount?.reimburser === login;
}

/** Whose rights the accounting connections of a workspace export with. */
function getPreferredExporters(policy: MaybePolicy) {
    const {intacct, netsuite, quickbooksDesktop, quickbooksOnline, xero} = policy?.connections ?? {};
    return [
        intacct?.config?.export?.exporter,
        netsuite?.options?.config?.exporter,
        quickbooksDesktop?.config?.export?.exporter,
        quickbooksOnline?.config?.export?.exporter,
        xero?.config?.export?.exporter,
    ];
}

export function isPreferredExporter(policy: MaybePolicy, login = getCurrentUserEmail()): boolean {
    return !!login && getPreferredExporters(policy).includes(login);
}

/** Whether a member is left out of lists. Offline, or after a refusal, the row stays so that the user sees what became of it. */
export function isDeletedPolicyEmployee(employee: PolicyEmployee, isOffline: boolean): boolean {
    return !isOffline && employee.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE && !hasEntries(employee.errors);
}

/** The members who are staying. Whoever the service refused to invite is none, though their row stays until it is dismissed. */
export function getMemberLogins(policy: MaybePolicy): string[] {
    const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
    return Object.entries(policy?.employeeList ?? {}).flatMap(([login, {pendingAction, errors}]) =>
        pendingAction === DELETE || (pendingAction === ADD && hasEntries(errors)) ? [] : login,
    );
}
