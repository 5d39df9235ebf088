/*
 * Wraps a screen so that it is drawn once the report of its route is stored and may be seen.
 * Stored data flows into a few flags on each render, and an effect requests the report while it is
 * missing. The request's result is not awaited: it shows when the store changes and the component
 * renders again. Having drawn the screen once is remembered, since it changes what a later loss of
 * the report looks like.
 */
import {useIsFocused} from '@react-navigation/core';
import {useEffect, useState} from 'react';
import type {ComponentType} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {openReport} from '@src/libs/actions/reports/ReportChatActions/open';
import {canAccessReport} from '@src/libs/reports/ReportUtils/listing';
import {isArchivedReport} from '@src/libs/reports/ReportUtils/kinds';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import {useRule} from '@src/hooks/useRule';

/** What a screen about a report is given. */
export interface WithReportOrNotFoundProps {
    report: Report | undefined;
    betas: string[] | undefined;
    policy: Policy | undefined;
    reportMetadata: ReportMetadata | undefined;
    isLoadingReportData: boolean | undefined;
}

interface ReportRouteProps {
    route: {params?: {reportID?: string}};
}

const {REPORT, POLICY, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;

/**
 * Gives a screen the report that its route names, and fetches it where it is missing. Meanwhile the loading view shows; where there is
 * nothing to see for the user, the not-found page: `withReportOrNotFound()(ReportDetailsPage)`.
 */
export function withReportOrNotFound(shouldRequireReportID = true) {
    // Call this outside of rendering. Each call makes a new component type, and React would mount
    // that afresh and lose its state.
    return function wrap<Props extends ReportRouteProps>(Screen: ComponentType<Props & WithReportOrNotFoundProps>) {
        function WithReportOrNotFound(props: Props) {
            const reportID = props.route.params?.reportID ?? '';
            const [betas] = useLodex(LODEXKEYS.BETAS);
            const [report] = useLodex(`${REPORT}${reportID || CONST.DEFAULT_NUMBER_ID}`);
            const [policy] = useLodex(`${POLICY}${report?.policyID || CONST.DEFAULT_NUMBER_ID}`);
            const [reportMetadata] = useLodex(`${REPORT_METADATA}${reportID || CONST.DEFAULT_NUMBER_ID}`);
            const [nameValuePairs] = useLodex(`${REPORT_NAME_VALUE_PAIRS}${reportID || CONST.DEFAULT_NUMBER_ID}`);
            const [isLoadingReportData] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
            const isFocused = useIsFocused();
            const [wasDrawn, setWasDrawn] = useState(false);

            const isReportLoaded = !!report?.reportID;
            // Metadata not stored yet also counts as a reason to fetch; only an explicit false,
            // with the first load over, stops it.
            const shouldFetch = !!reportID && reportMetadata?.isLoadingInitialReportActions !== false;
            // The dependencies are plain values, so other changes to the report or its metadata
            // don't send the request again.
            useEffect(() => {
                if (!isReportLoaded && shouldFetch) {
                    openReport(reportID);
                }
            }, [isReportLoaded, reportID, shouldFetch]);

            // With `shouldRequireReportID` false and no ID in the route, the screen is drawn at
            // once and its report may be undefined.
            const isGuarded = shouldRequireReportID || !!reportID;
            // The app-wide flag counts as loading while undefined. With the flag false and an ID
            // of "5", a missing report still loads until its metadata says false.
            const isLoading = !isReportLoaded && (isLoadingReportData !== false || shouldFetch);
            const consult = useRule();
            const isNotFound = !isReportLoaded || !consult(() => canAccessReport(report, betas, isArchivedReport(nameValuePairs)));
            const canDraw = !isGuarded || (!isLoading && !isNotFound);
            // Setting state while rendering is allowed here because the condition turns false
            // straight afterwards; without it the component would render in an endless loop.
            if (canDraw && !wasDrawn) {
                setWasDrawn(true);
            }
            if (canDraw) {
                return <Screen {...props} {...{report, betas, policy, reportMetadata, isLoadingReportData}} />;
            }
            // A report that was just left or deleted goes without a word under the screen that lies over it.
            if (isNotFound && wasDrawn && !isFocused) {
                return null;
            }
            // A report that is still missing is both loading and not found, so loading has to be
            // asked first.
            return isLoading ? <FullScreenLoadingIndicator extraLoadingContext={LOADING_CONTEXT} /> : <NotFoundPage isReportRelatedPage />;
        }
        WithReportOrNotFound.displayName = `withReportOrNotFound(${Screen.displayName ?? (Screen.name || 'Component')})`;
        return WithReportOrNotFound;
    };
}

/**
 * Declared below its use, which works because it is read only on rendering; being outside, it
 * stays the same object between renders.
 */
const LOADING_CONTEXT = {context: 'withReportOrNotFound'};
