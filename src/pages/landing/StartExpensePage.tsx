import {useIsFocused} from '@react-navigation/core';
import {useEffect, useEffectEvent} from 'react';
import {OptionsListSkeletonView, ReportHeaderSkeletonView} from '@src/components/feedback/Skeletons';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import SCREENS from '@src/constants/SCREENS';
import {startMoneyRequest} from '@src/libs/actions/expenses/draft';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {generateReportID, getSelfDMReport} from '@src/libs/reports/ReportUtils';

/** Stands in for a chat while a link from outside begins an expense, to submit or only to track. */
export default function StartExpensePage({route}: PageProps) {
    const isTracking = route.name === SCREENS.TRACK_EXPENSE;
    const isFocused = useIsFocused();

    const start = useEffectEvent(() => {
        Navigation.goBack();
        if (!isTracking) {
            startMoneyRequest(CONST.IOU.TYPE.SUBMIT, generateReportID());
            return;
        }
        startMoneyRequest(CONST.IOU.TYPE.TRACK, getSelfDMReport()?.reportID ?? generateReportID());
    });
    useEffect(() => {
        let isGone = !isFocused;
        void Navigation.isNavigationReady().then(() => !isGone && runIfActionAllowed(() => start())());
        return () => {
            isGone = true;
        };
    }, [isFocused]);

    return (
        <ScreenWrapper testID={isTracking ? 'TrackExpensePage' : 'SubmitExpensePage'}>
            <ReportHeaderSkeletonView onBackButtonPress={() => Navigation.goBack()} />
            <OptionsListSkeletonView />
        </ScreenWrapper>
    );
}
