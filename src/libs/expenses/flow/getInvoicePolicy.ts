import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getActivePolicyID} from '@src/libs/reports/OptionListUtils';
import {getCurrentUserEmail} from '@src/libs/reports/ReportUtils';
import {getActiveAdminWorkspaces} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

/** An invoice goes out in the name of the workspace that was chosen, or else of the active one. */
export function getInvoicePolicy(chosenID?: string): Policy | undefined {
    const senders = getActiveAdminWorkspaces(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY), getCurrentUserEmail()).filter(
        (policy) => policy.areInvoicesEnabled,
    );
    return [chosenID, getActivePolicyID()].flatMap((policyID) => senders.find(({id}) => id === policyID) ?? [])[0] ?? senders[0];
}
