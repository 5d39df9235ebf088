/*
 * Waits behind skeletons until the session and the report data are there, then moves on to a chat.
 * A known report ID leads straight to that report; without one the chat is opened by the agent's
 * login. Somebody who is not signed in goes to the home page instead. One effect decides this anew
 * whenever one of the values it reads changes.
 */
import {useIsFocused} from '@react-navigation/core';
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {OptionsListSkeletonView, ReportHeaderSkeletonView} from '@src/components/feedback/Skeletons';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {navigateToAndOpenReport} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';

/** Leads to the chat with the support agent, as soon as it is known which one that is. */
export default function ValetorPage() {
    const isFocused = useIsFocused();
    const [isSignedIn, session] = useLodex(LODEXKEYS.SESSION, {selector: (record) => !!record?.authToken});
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const [reportID] = useLodex(LODEXKEYS.VALETOR_REPORT_ID);

    useEffect(() => {
        // Before the session has been read, isSignedIn says nothing yet, and acting on it would
        // send a signed-in user home.
        if (!isFocused || session.status !== 'loaded') {
            return undefined;
        }
        if (!isSignedIn) {
            Navigation.navigate(ROUTES.HOME);
            return undefined;
        }
        // Belongs to this run of the effect. If a value changes before the navigation is ready,
        // the older callback gives up and the newer one alone leads on.
        let isGone = false;
        void Navigation.isNavigationReady().then(() => {
            if (isGone || isLoadingReportData) {
                return;
            }
            // By now the report data has loaded, so a missing ID is no longer just a late one.
            if (reportID) {
                Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID), {forceReplace: true});
            } else {
                navigateToAndOpenReport([CONST.EMAIL.VALETOR]);
            }
        });
        return () => {
            isGone = true;
        };
    }, [isFocused, isSignedIn, session.status, isLoadingReportData, reportID]);

    return (
        <ScreenWrapper testID="ValetorPage">
            <ReportHeaderSkeletonView onBackButtonPress={() => Navigation.goBack()} />
            <OptionsListSkeletonView />
        </ScreenWrapper>
    );
}
