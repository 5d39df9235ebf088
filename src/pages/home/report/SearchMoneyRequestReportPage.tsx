/*
 * Shows a report within the search navigator, using the same content as the chat screen but with
 * the search scope switched off. Its back button follows backTo when there is one, and otherwise
 * works out the way back from the root navigation state.
 */
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import {SearchScopeProvider} from '@src/hooks/search/SearchScope';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {buildCannedSearchQuery} from '@src/libs/search/SearchQueryUtils';
import {ReportContent} from './ReportContent';

/**
 * Leaves by popping when there is something to pop, and by a fallback route when there isn't. It
 * navigates nowhere if the search navigator is not on top.
 */
export function goBackFromSearchMoneyRequest() {
    const routes = navigationRef.getRootState()?.routes ?? [];
    // Before navigation is ready the list is empty, so the last route is undefined and this branch
    // is taken as well.
    if (routes.at(-1)?.name !== NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR) {
        Log.hmmm(
            '[goBackFromSearchMoneyRequest()] goBackFromSearchMoneyRequest was called from a different navigator than SearchFullscreenNavigator.',
        );
        return;
    }
    // With a single root route nothing lies beneath, so the search root with a canned query is the
    // target.
    Navigation.goBack(routes.length > 1 ? undefined : ROUTES.SEARCH_ROOT.getRoute({query: buildCannedSearchQuery()}));
}

/** A report inside the Reports tab. It lives here because it is made of the chat's list and footer. */
export default function SearchMoneyRequestReportPage({route}: {route: {params?: {reportID?: string; backTo?: string}}}) {
    const {reportID = '', backTo} = route.params ?? {};
    const goBack = () => (backTo ? Navigation.goBack(backTo) : goBackFromSearchMoneyRequest());
    return (
        <ScreenWrapper testID="SearchMoneyRequestReportPage" shouldShowOfflineIndicatorInWideScreen>
            <SearchScopeProvider isOnSearch={false}>
                <ReportContent key={reportID} reportID={reportID} backTo={backTo} onBackButtonPress={goBack} />
            </SearchScopeProvider>
        </ScreenWrapper>
    );
}
