/*
 * Joins the switch of the categories feature with a selector over the stored categories, so a
 * workspace with the feature off answers false even while enabled categories remain.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {hasEnabledOptions} from '@src/libs/workspaces/PolicyUtils';

/** Whether the workspace offers its members any category. */
export function useHasCategories(): boolean {
    const {policyID, policy} = useWorkspace();
    const [hasAny] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${policyID}`, {selector: hasEnabledOptions, allowDynamicKey: true});
    return !!policy?.areCategoriesEnabled && !!hasAny;
}
