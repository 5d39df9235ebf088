import {takesExpenses} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** The workspace that new expenses go to: the active one, or else the only one there is. */
export function getDefaultExpensePolicy(
    policies: Readonly<Record<string, Policy | undefined>> | undefined,
    activePolicyID: string | undefined,
): Policy | undefined {
    const candidates = Object.values(policies ?? {}).filter(takesExpenses);
    return candidates.find(({id}) => id === activePolicyID) ?? (candidates.length === 1 ? candidates[0] : undefined);
}
