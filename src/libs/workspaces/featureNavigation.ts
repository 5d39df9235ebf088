import ROUTES from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';

/** Where the user is taken once a feature is on. */

/** Long enough to see the switch move. */
const SWITCH_TIME = 300;

/** A narrow window hides the workspace's menu, so whoever is in one of its pages goes back to it and sees the new entry. */
export function goBackWhenEnableFeature(policyID: string): void {
    const route = Navigation.getActiveRoute();
    if (!getIsNarrowLayout() || !route.includes(policyID)) {
        return;
    }
    setTimeout(() => {
        if (Navigation.getActiveRoute() === route) {
            Navigation.goBack(ROUTES.WORKSPACE_INITIAL.getRoute(policyID));
        }
    }, SWITCH_TIME);
}

export const navigateToReceiptPartnersPage = (policyID: string): void =>
    Navigation.navigate(ROUTES.WORKSPACE_RECEIPT_PARTNERS.getRoute(policyID));
export const navigateToTallivoCardPage = (policyID: string): void => Navigation.navigate(ROUTES.WORKSPACE_TALLIVO_CARD.getRoute(policyID));
