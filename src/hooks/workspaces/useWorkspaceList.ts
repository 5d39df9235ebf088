/*
 * Turns policies into rows within a rule, then searches and sorts these rows on each drawing. The
 * flags for the caller compare the rows before the search with those left after it.
 */
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {isPolicyAdmin, shouldShowPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';

interface WorkspaceListOptions {
    policies: Readonly<Record<string, Policy | undefined>> | undefined;
    currentUserLogin: string | undefined;
    selectedPolicyIDs?: readonly string[];
    searchTerm: string;
    shouldShowPendingDeletePolicy?: boolean;
    /**
     * Asked last, about policies that passed the other conditions.
     */
    additionalFilter?: (policy: Policy) => boolean;
}

/** The user's workspaces as rows to choose from: the selected ones first, then by name. */
export function useWorkspaceList({
    policies,
    currentUserLogin = '',
    selectedPolicyIDs = [],
    searchTerm,
    shouldShowPendingDeletePolicy = false,
    additionalFilter = () => true,
}: WorkspaceListOptions) {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    // Equal rows stay the same array when a record that was read changes. An absent policy is
    // dropped here, so the mapping below can rely on having one.
    const options = consult(() =>
        Object.values(policies ?? {})
            .flatMap((policy) =>
                policy &&
                shouldShowPolicy(policy, shouldShowPendingDeletePolicy, currentUserLogin) &&
                !policy.isJoinRequestPending &&
                additionalFilter(policy)
                    ? [policy]
                    : [],
            )
            .map((policy) => ({
                text: policy.name,
                policyID: policy.id,
                keyForList: policy.id,
                icons: [{source: policy.avatarURL, name: policy.name, type: CONST.ICON_TYPE_WORKSPACE, id: policy.id}],
                isPolicyAdmin: isPolicyAdmin(policy, currentUserLogin),
                isSelected: selectedPolicyIDs.includes(policy.id),
            })),
    );
    // A selected row against an unselected one gives 0 - 1 = -1 and comes first. Two alike give 0,
    // and the names decide.
    const data = tokenizedSearch(options, searchTerm, ({text}) => [text]).toSorted(
        (one, other) => Number(other.isSelected) - Number(one.isSelected) || localeCompare(one.text, other.text),
    );

    // Having no workspaces at all is not a search without results. The search field depends on the
    // number before searching, so typing doesn't make it disappear.
    return {
        data,
        shouldShowNoResultsFoundMessage: data.length === 0 && options.length > 0,
        shouldShowSearchInput: options.length >= CONST.STANDARD_LIST_ITEM_LIMIT,
    };
}
