/*
 * Shows the tags of a workspace in one of two forms, chosen by how many tag lists useTags finds.
 * With two or more lists the screen is handed over to TagListsPage, which gets no props. With one
 * list or none, CodesPage shows the tags, and each callback adds the policyID that the navigation
 * or the action needs.
 */
import ROUTES from '@src/constants/ROUTES';
import {clearPolicyTagErrors, deletePolicyTags, setWorkspaceTagEnabled} from '@src/libs/actions/workspaces';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCleanedTagName} from '@src/libs/workspaces/PolicyUtils';
import {CodesPage} from './CodesPage';
import {TagListsPage} from './TagListsPage';
import {tagTexts} from './texts';
import {TAGS_FEATURE, useTags} from './useTags';

/** The tags that expenses can carry beside their category; where these come in several levels, the levels. */
export default function WorkspaceTagsPage() {
    const {policyID, policy, lists, list, tags, isConnected} = useTags();
    // Two lists already take this branch; a single list goes on below. The hook above has to stay
    // ahead of this return, since React needs the same hooks on each render.
    if (lists.length > 1) {
        return <TagListsPage />;
    }
    // The address of a tag names its list by this weight. Without a list it falls back to 0, so
    // that a route can still be built.
    const orderWeight = list?.orderWeight ?? 0;
    return (
        <CodesPage
            testID="WorkspaceTagsPage"
            texts={tagTexts}
            featureName={TAGS_FEATURE}
            codes={tags}
            getShownName={getCleanedTagName}
            isRequired={!!policy?.requiresTag}
            isConnected={isConnected}
            onAdd={() => Navigation.navigate(ROUTES.WORKSPACE_TAG_CREATE.getRoute(policyID))}
            onOpen={(name) => Navigation.navigate(ROUTES.WORKSPACE_TAG_SETTINGS.getRoute(policyID, orderWeight, name))}
            onOpenSettings={() => Navigation.navigate(ROUTES.WORKSPACE_TAGS_SETTINGS.getRoute(policyID))}
            onSetEnabled={(names, isEnabled) => setWorkspaceTagEnabled(policyID, names, isEnabled)}
            onDelete={(names) => deletePolicyTags(policyID, names)}
            onDismissError={(name) => clearPolicyTagErrors(policyID, name)}
        />
    );
}
