/*
 * Maps each travel screen to a function that imports its page. A page's code is requested only
 * when its function is called, so listing a page here does not load it.
 */
import SCREENS from '@src/constants/SCREENS';

const {TRAVEL} = SCREENS;

/** The way to the travel site, and booked trips. */
export const travelPages = {
    [TRAVEL.MY_TRIPS]: () => import('./MyTripsPage'),
    [TRAVEL.TCS]: () => import('./TravelTermsPage'),
    [TRAVEL.DOMAIN_SELECTOR]: () => import('./DomainSelectorPage'),
    [TRAVEL.DOMAIN_PERMISSION_INFO]: () => import('./DomainPermissionInfoPage'),
    [TRAVEL.PUBLIC_DOMAIN_ERROR]: () => import('./PublicDomainErrorPage'),
    [TRAVEL.VERIFY_ACCOUNT]: () => import('./TravelVerifyAccountPage'),
    [TRAVEL.WORKSPACE_ADDRESS]: () => import('./WorkspaceAddressForTravelPage'),
    [TRAVEL.TRAVEL_DECK_LINK_WEB_VIEW]: () => import('./TravelDeckLinkWebview'),
    [TRAVEL.TRIP_DETAILS]: () => import('./TripDetailsPage'),
};
