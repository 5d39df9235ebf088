/*
 * Reads one workspace from the cache by its ID.
 */
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

export function getPolicy(policyID: string | undefined): Policy | undefined {
    // With an empty ID the key would be that of the whole collection.
    return policyID ? Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`) : undefined;
}
