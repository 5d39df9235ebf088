/** Travel booking and trips. */
import {route} from './route';

/**
 * All of these belong to the one `TRAVEL` stack, where their values become the keys. A screen
 * added here also needs a path in `travelRoutes` and a row in `travelStacks`, or the pane won't
 * know it.
 */
export const travelScreens = {
    TRAVEL: {
        MY_TRIPS: 'Travel_MyTrips',
        TCS: 'Travel_TCS',
        DOMAIN_SELECTOR: 'Travel_DomainSelector',
        PUBLIC_DOMAIN_ERROR: 'Travel_PublicDomainError',
        VERIFY_ACCOUNT: 'Travel_VerifyAccount',
        WORKSPACE_ADDRESS: 'Travel_WorkspaceAddress',
        WORKSPACE_CONFIRMATION: 'Travel_WorkspaceConfirmation',
        DOMAIN_PERMISSION_INFO: 'Travel_DomainPermissionInfo',
        TRAVEL_DECK_LINK_WEB_VIEW: 'Travel_DeckLinkWebView',
        TRIP_SUMMARY: 'Travel_TripSummary',
        TRIP_DETAILS: 'Travel_TripDetails',
    },
} as const;

/**
 * `domain` is optional only in `TRAVEL_VERIFY_ACCOUNT`, and the return target still comes after
 * it: `getRoute(undefined, '/travel')` gives 'travel/verify-account?backTo=%2Ftravel', while
 * `getRoute('/travel')` would put the target in the path as the domain. The two trip paths begin
 * with the report, not with 'travel', though their screens sit in the travel stack. A
 * `sequenceIndex` of 0 is kept: `TRAVEL_TRIP_DETAILS.getRoute('12', '5', 0)` gives
 * 'r/12/trip/5/0'.
 */
export const travelRoutes = {
    TRAVEL_MY_TRIPS: 'travel',
    TRAVEL_TCS: route('travel/terms/:domain/accept'),
    TRAVEL_DOMAIN_SELECTOR: route('travel/domain-selector'),
    TRAVEL_PUBLIC_DOMAIN_ERROR: route('travel/public-domain-error'),
    TRAVEL_VERIFY_ACCOUNT: route('travel/verify-account/:domain?'),
    TRAVEL_WORKSPACE_ADDRESS: route('travel/:domain/workspace-address'),
    TRAVEL_WORKSPACE_CONFIRMATION: 'travel/upgrade/workspace/confirmation',
    TRAVEL_DOMAIN_PERMISSION_INFO: route('travel/domain-permission/:domain/info'),
    TRAVEL_DECK_LINK_WEB_VIEW: 'travel/site',
    TRAVEL_TRIP_SUMMARY: route('r/:reportID/trip/:transactionID'),
    TRAVEL_TRIP_DETAILS: route('r/:reportID/trip/:transactionID/:sequenceIndex'),
} as const;

/** Right-hand panes: each stack's screens in order, with their paths. */
export const travelStacks = {
    TRAVEL: {
        [travelScreens.TRAVEL.MY_TRIPS]: travelRoutes.TRAVEL_MY_TRIPS,
        [travelScreens.TRAVEL.TCS]: travelRoutes.TRAVEL_TCS.route,
        [travelScreens.TRAVEL.DOMAIN_SELECTOR]: travelRoutes.TRAVEL_DOMAIN_SELECTOR.route,
        [travelScreens.TRAVEL.PUBLIC_DOMAIN_ERROR]: travelRoutes.TRAVEL_PUBLIC_DOMAIN_ERROR.route,
        [travelScreens.TRAVEL.VERIFY_ACCOUNT]: travelRoutes.TRAVEL_VERIFY_ACCOUNT.route,
        [travelScreens.TRAVEL.WORKSPACE_ADDRESS]: travelRoutes.TRAVEL_WORKSPACE_ADDRESS.route,
        [travelScreens.TRAVEL.WORKSPACE_CONFIRMATION]: travelRoutes.TRAVEL_WORKSPACE_CONFIRMATION,
        [travelScreens.TRAVEL.DOMAIN_PERMISSION_INFO]: travelRoutes.TRAVEL_DOMAIN_PERMISSION_INFO.route,
        [travelScreens.TRAVEL.TRAVEL_DECK_LINK_WEB_VIEW]: travelRoutes.TRAVEL_DECK_LINK_WEB_VIEW,
        [travelScreens.TRAVEL.TRIP_SUMMARY]: travelRoutes.TRAVEL_TRIP_SUMMARY.route,
        [travelScreens.TRAVEL.TRIP_DETAILS]: travelRoutes.TRAVEL_TRIP_DETAILS.route,
    },
} as const;
