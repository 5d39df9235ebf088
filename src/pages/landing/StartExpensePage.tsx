/*
 * Begins an expense as soon as the page has focus and the navigation is ready, and shows skeletons
 * until then. The name of the route decides between submitting and tracking; tracking also waits
 * until the user's own chat is known or can't be waited for. One effect follows isReady and hands
 * over to start, which leaves this page before it opens the expense.
 */
import {useIsFocused} from '@react-navigation/core';
import {useEffect, useEffectEvent} from 'react';
import {OptionsListSkeletonView, ReportHeaderSkeletonView} from '@src/components/feedback/Skeletons';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import {startMoneyRequest} from '@src/libs/actions/expenses/draft';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {generateReportID, isSelfDM} from '@src/libs/reports/ReportUtils';
import ROUTES from '@src/constants/ROUTES';

/** Stands in for a chat while a link from outside begins an expense, to submit or only to track. */
export default function StartExpensePage({route}: PageProps) {
    const isTracking = route.name === SCREENS.TRACK_EXPENSE;
    const isFocused = useIsFocused();
    const {isOffline} = useNetwork();
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    const [selfChatID] = useLodex(LODEXKEYS.DARUZUZION.REPORT, {
        selector: (reports) => Object.values(reports ?? {}).find((report) => isSelfDM(report))?.reportID,
    });
    const [hasSeenTraining, training] = useLodex(LODEXKEYS.NVP_HAS_SEEN_TRACK_TRAINING);
    // Right after signing in, the user's own chat is still on its way.
    const canTrack = training.status === 'loaded' && (!!selfChatID || isOffline || !isLoadingReportData);
    // Submitting needs focus alone. Tracking online, with the report data still loading and no own
    // chat found, stays at false until either the chat turns up or the loading ends.
    const isReady = isFocused && (!isTracking || canTrack);

    // An effect event reads the latest chat and training state without making them dependencies,
    // so a change in them does not begin another expense.
    const start = useEffectEvent(() => {
        // Leaving comes first: if this page stayed underneath, getting the focus back would turn
        // isReady true again and begin a second expense.
        Navigation.goBack();
        if (!isTracking) {
            startMoneyRequest(CONST.IOU.TYPE.SUBMIT, generateReportID());
            return;
        }
        // Offline, or when loading has ended without such a chat, a fresh ID stands in for the
        // missing one.
        startMoneyRequest(CONST.IOU.TYPE.TRACK, selfChatID ?? generateReportID());
        if (!hasSeenTraining && !isOffline) {
            // The delay lets the transition to the expense pass before the training opens on top
            // of it.
            setTimeout(() => Navigation.navigate(ROUTES.TRACK_TRAINING_MODAL), CONST.ANIMATED_TRANSITION);
        }
    });
    useEffect(() => {
        // Starts as true while the page is not ready, so the callback below then does nothing. The
        // cleanup sets it too, in case the focus is lost before the navigation is ready.
        let isGone = !isReady;
        void Navigation.isNavigationReady().then(() => !isGone && runIfActionAllowed(() => start())());
        return () => {
            isGone = true;
        };
    }, [isReady]);

    return (
        <ScreenWrapper testID={isTracking ? 'TrackExpensePage' : 'SubmitExpensePage'}>
            <ReportHeaderSkeletonView onBackButtonPress={() => Navigation.goBack()} />
            <OptionsListSkeletonView />
        </ScreenWrapper>
    );
}
