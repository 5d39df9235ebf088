/*
 * Reads the category list stored under the workspace's ID and adds it, the category in the address
 * and the accounting connection flag to what `useWorkspace` returns.
 */
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {hasAccountingConnection} from '@src/libs/workspaces/PolicyUtils';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';

export const CATEGORIES_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_CATEGORIES_ENABLED;

/** The categories of the workspace that the address names, and the one that it names. */
export function useCategories() {
    const workspace = useWorkspace();
    const [categories = {}] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${workspace.policyID}`, {allowDynamicKey: true});
    const {categoryName = ''} = workspace.params;
    // The own-property check keeps a name from the address such as `toString` from finding
    // something that the object inherits; it gives undefined instead.
    return {
        ...workspace,
        categories,
        categoryName,
        category: Object.hasOwn(categories, categoryName) ? categories[categoryName] : undefined,
        isConnected: hasAccountingConnection(workspace.policy),
    };
}
