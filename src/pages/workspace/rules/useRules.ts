/*
 * Gathers what the rule pages share: the current workspace, the feature they belong to, the way
 * back to the rules page, and links for their descriptions.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getLinkTo} from '../entries/getLinkTo';

/** The workspace that the address names, with the frame of a pane of its rules. */
export function useRules() {
    const {policyID, policy} = useWorkspace();
    const frame = {featureName: CONST.POLICY.MORE_FEATURES.ARE_RULES_ENABLED, backButtonRoute: ROUTES.WORKSPACE_RULES.getRoute(policyID)};
    // Doubles as the fallback of the two links below: with categories or tags switched off, or no
    // policy yet, they lead to where features are turned on.
    const moreFeaturesLink = getLinkTo(ROUTES.WORKSPACE_MORE_FEATURES.getRoute(policyID));
    return {
        policyID,
        policy,
        frame,
        moreFeaturesLink,
        categoriesPageLink: policy?.areCategoriesEnabled ? getLinkTo(ROUTES.WORKSPACE_CATEGORIES.getRoute(policyID)) : moreFeaturesLink,
        tagsPageLink: policy?.areTagsEnabled ? getLinkTo(ROUTES.WORKSPACE_TAGS.getRoute(policyID)) : moreFeaturesLink,
    };
}
