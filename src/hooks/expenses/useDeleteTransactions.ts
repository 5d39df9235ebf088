/*
 * Prepares the deletion action for one report by binding its place, completed with the policy's
 * categories and tags from the store, so that callers pass just the remaining arguments.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {deleteTransactions} from '@src/libs/actions/expenses/remove';
import type {DeletionPlace} from '@src/libs/actions/expenses/remove';

const {POLICY_CATEGORIES, POLICY_TAGS} = LODEXKEYS.DARUZUZION;

/** Deletes the expenses that are selected in a report. */
export function useDeleteTransactions(place: Pick<DeletionPlace, 'report' | 'reportActions' | 'policy'>) {
    const policyID = place.report?.policyID;
    const [policyCategories] = useLodex(policyID ? `${POLICY_CATEGORIES}${policyID}` : undefined);
    const [policyTagList] = useLodex(policyID ? `${POLICY_TAGS}${policyID}` : undefined);
    // The place is fixed at render time: a function kept from an earlier render still carries the
    // categories and tags of that render.
    return {deleteTransactions: deleteTransactions.bind(undefined, {...place, policyCategories, policyTagList})};
}
