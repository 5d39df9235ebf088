/*
 * Gathers what the category pages share: the workspace, its categories, the one that the address
 * names, the routes, and the actions on entries. The pages read their data from here and spread
 * the frame into their panes, so that access and loading are decided in one place.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {deleteWorkspaceCategories, setWorkspaceCategoryEnabled} from '@src/libs/actions/workspaces';
import {getDecodedCategoryName, hasAccountingConnection, isLastEnabled} from '@src/libs/workspaces/PolicyUtils';
import type {EntryActions} from '@src/pages/workspace/entries/EntryActions';
import {useAddressedEntry} from '@src/pages/workspace/entries/useAddressedEntry';
import {categoryTexts} from '../texts';
import {useApproverGuard} from '../useApproverGuard';
import {useCodeRoutes} from '../useCodeRoutes';
import {wordActions} from '../wordActions';

export const CATEGORIES_FEATURE = CONST.POLICY.MORE_FEATURES.ARE_CATEGORIES_ENABLED;

/** The categories of the workspace that the address names, and the one that it names. */
export function useCategories() {
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const routes = useCodeRoutes();
    // The fallback to an empty object lets pages go through the categories before they arrive; the
    // status tells that state from a workspace that has none.
    const [categories = {}, {status}] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_CATEGORIES}${policyID}`, {allowDynamicKey: true});
    const {key: categoryName, entry: category} = useAddressedEntry(categories, 'categoryName', 'previousCategoryName');
    const mayDelete = useApproverGuard('category');
    const isConnected = hasAccountingConnection(policy);
    const isLoading = status === 'loading';
    // The predicate is true when a category is required and the given names include the last
    // enabled ones. Deleting is not offered with an accounting connection, and otherwise runs just
    // if the approver guard agrees to the names.
    const actions: EntryActions = {
        ...wordActions(translate, categoryTexts, (names) => !!policy?.requiresCategory && isLastEnabled(categories, names)),
        setEnabled: (names, isEnabled) => setWorkspaceCategoryEnabled(policyID, names, isEnabled),
        remove: isConnected ? undefined : (names) => mayDelete(names) && deleteWorkspaceCategories(policyID, names),
    };
    // A missing category blocks a pane only after loading has ended; otherwise opening an address
    // directly would block it before the data came.
    return {
        ...routes,
        policyID,
        policy,
        categories,
        categoryName,
        category,
        shownName: getDecodedCategoryName(categoryName),
        isConnected,
        isLoading,
        actions,
        listRoute: routes.getListRoute('CATEGORIES'),
        /** The frame of a pane that changes something of the category. */
        frame: {
            featureName: CATEGORIES_FEATURE,
            isLoading,
            shouldBeBlocked: !category && !isLoading,
            backButtonRoute: routes.routeTo('CATEGORY_SETTINGS', categoryName),
        },
    };
}
