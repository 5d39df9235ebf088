/*
 * Reads an expense type and a request type from the address, closes itself and starts the matching
 * flow. Both values are matched against the known constants, and an unknown one shows the
 * not-found page instead. The redirect waits until navigation is ready, and distance types go to a
 * different starter than the rest.
 */
import {useEffect, useEffectEvent} from 'react';
import {StepScreenWrapper} from '@src/components/expenses/steps';
import CONST from '@src/constants/CONST';
import {startDistanceRequest, startMoneyRequest} from '@src/libs/actions/expenses/draft';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {generateReportID} from '@src/libs/reports/ReportUtils';

const {REQUEST_TYPE, TYPE} = CONST.IOU;

/** Turns a short address such as "start/submit/manual" into the first step of that flow. */
export default function IOURequestRedirectToStartPage({route}: PageProps) {
    const iouType = Object.values(TYPE).find((type) => type === route.params?.iouType);
    const requestType = Object.values(REQUEST_TYPE).find((type) => type === route.params?.iouRequestType);
    const redirect = useEffectEvent(() => {
        if (!iouType || !requestType || requestType === REQUEST_TYPE.PER_DIEM) {
            return;
        }
        const start =
            requestType === REQUEST_TYPE.DISTANCE_MAP || requestType === REQUEST_TYPE.DISTANCE_MANUAL
                ? startDistanceRequest
                : startMoneyRequest;
        // The modal holding this page is dismissed first, and the start is queued behind it, so
        // that the new flow is not opened into the modal being closed. Each start gets a freshly
        // generated report ID.
        Navigation.dismissModal();
        Navigation.setNavigationActionToMicrotaskQueue(() => start(iouType, generateReportID(), requestType));
    });
    useEffect(() => {
        // Navigation may become ready after the page has gone; the flag then stops a redirect that
        // nobody is waiting for.
        let isGone = false;
        void Navigation.isNavigationReady().then(() => !isGone && redirect());
        return () => {
            isGone = true;
        };
    }, []);
    return (
        <StepScreenWrapper testID="IOURequestRedirectToStartPage" shouldShowWrapper shouldShowNotFoundPage={!iouType || !requestType}>
            {null}
        </StepScreenWrapper>
    );
}
