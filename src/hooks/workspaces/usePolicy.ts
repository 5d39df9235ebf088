/*
 * Reads a single policy by its ID.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

export function usePolicy(policyID: string | undefined): Policy | undefined {
    // A missing, empty or fake ID leads to no key, so no record is looked up.
    const isReal = !!policyID && policyID !== CONST.POLICY.ID_FAKE;
    const [policy] = useLodex(isReal ? `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` : undefined);
    return policy;
}
