import {enableTallivoCard} from '@src/libs/actions/workspaces';
import {navigateToTallivoCardPage} from '@src/libs/workspaces/featureNavigation';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';

/** Shows the maker's own card, which is switched on for that. */
export function openTallivoCard(policyID: string) {
    if (getPolicy(policyID)?.areTallivoCardsEnabled) {
        navigateToTallivoCardPage(policyID);
    } else {
        enableTallivoCard(policyID, true, true);
    }
}
