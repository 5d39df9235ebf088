/*
 * Narrows the workspaces to those that can take the expenses, then settles on one or asks for a
 * choice. When none fits, the ID and the workspace are undefined and no choice is asked for.
 */
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {canSubmitPerDiemExpenseFromWorkspace, isPolicyMember, takesExpenses} from './PolicyUtils';

/** The default workspace, or else the only one that could take the expenses. With several, the user chooses. */
export function choosePolicyForMovingExpenses(
    policies: Readonly<Record<string, Policy | undefined>> | undefined,
    activePolicyID: string | undefined,
    login: string,
    isPerDiem: boolean,
) {
    const fitting = Object.values(policies ?? {}).filter(
        (policy): policy is Policy => takesExpenses(policy) && (!isPerDiem || canSubmitPerDiemExpenseFromWorkspace(policy)),
    );
    const joined = fitting.filter((policy) => (isEmptyObject(policy.employeeList) || isPolicyMember(policy, login)) && !!policy.role);
    // The active workspace only has to be in `fitting`; membership and role count just for the
    // fallback.
    const chosen = fitting.find(({id}) => id === activePolicyID) ?? (joined.length === 1 ? joined[0] : undefined);
    return {policyForMovingExpensesID: chosen?.id, policyForMovingExpenses: chosen, shouldSelectPolicy: !chosen && joined.length > 1};
}
