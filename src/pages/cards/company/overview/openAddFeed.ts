import ROUTES from '@src/constants/ROUTES';
import {clearAddNewCardFlow} from '@src/libs/actions/cards/companyCardFeeds';
import Navigation from '@src/libs/Navigation/Navigation';

export function openAddFeed(policyID: string) {
    clearAddNewCardFlow();
    Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_ADD_NEW.getRoute(policyID));
}
