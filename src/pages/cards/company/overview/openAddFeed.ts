/*
 * Starts the add-card flow for a workspace and then opens its first page, for whichever screen
 * offers the button.
 */
import ROUTES from '@src/constants/ROUTES';
import {startAddNewCardFlow} from '@src/libs/actions/cards/companyCardFeeds';
import Navigation from '@src/libs/Navigation/Navigation';

export function openAddFeed(policyID: string) {
    // Runs before the navigation, so the flow has been started by the time its page opens.
    startAddNewCardFlow(policyID);
    Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ADD_NEW.getRoute(policyID));
}
