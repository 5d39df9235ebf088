/*
 * Wraps a step so that it renders only for an accepted expense type and a chat the user may write
 * in. On each render the wrapper reads the report, its draft and the app's loading flag from the
 * store, then settles on a loading indicator, the not-found page or the step itself. An edit whose
 * report is in neither place also asks for it once, on mount, and the store subscription brings
 * the result in.
 */
import {useEffect, useEffectEvent} from 'react';
import type {ComponentType} from 'react';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLodex} from '@src/hooks/useLodex';
import {openReport} from '@src/libs/actions/reports/ReportChatActions';
import {canUserPerformWriteAction} from '@src/libs/reports/ReportUtils';
import {useRule} from '@src/hooks/useRule';
import type {StepProps} from './types';

const {REQUEST, SEND} = CONST.IOU.TYPE;

/**
 * Hands a step its report, unless the user may not write there or the address names no kind of expense. A new expense whose chat closes
 * meanwhile goes on without one, since it can still go elsewhere.
 */
export function withWritableReportOrNotFound<Props extends StepProps>(Step: ComponentType<Props>, allowRequestAndSend = false) {
    // Worked out once for each wrapped step, not on each render. Unless allowRequestAndSend is
    // set, REQUEST and SEND addresses end at the not-found page.
    const acceptedTypes = Object.values(CONST.IOU.TYPE).filter((type) => allowRequestAndSend || (type !== REQUEST && type !== SEND));

    function WithReport(props: Props) {
        const {action, iouType, reportID} = props.route.params;
        const [report] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`);
        const [reportDraft] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT}${reportID}`);
        // An undefined flag counts as still loading, so an edit isn't turned away before the app's
        // data has had a chance to arrive.
        const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
        const isArchived = useReportIsArchived(reportID);
        const isEditing = action === CONST.IOU.ACTION.EDIT;

        const fetchMissingReport = useEffectEvent(() => {
            if (isEditing && reportID && !report && !reportDraft) {
                openReport(reportID);
            }
        });
        // The empty list limits this to the mount. The effect event reads the values of that
        // moment without making them dependencies, so later changes to the report don't fetch
        // again.
        useEffect(() => fetchMissingReport(), []);

        // This hook has to stay above the early returns, since React needs the same hooks in the
        // same order on every render.
        const consult = useRule();
        if (isEditing && isLoadingApp) {
            return <FullScreenLoadingIndicator />;
        }
        const isOpen = consult(() => canUserPerformWriteAction(report ?? {reportID: ''}, isArchived));
        // A new expense gets a second chance, with the check made on a bare report and no archived
        // flag. If its chat is archived and the first check fails, it may still go on, and the
        // step then receives report as undefined. An edit in the same state ends at the not-found
        // page.
        const mayGoOn = isOpen || (!isEditing && consult(() => canUserPerformWriteAction({reportID: ''})));
        if (!acceptedTypes.includes(iouType) || !mayGoOn) {
            return <FullPageNotFoundView shouldShow />;
        }
        return <Step {...props} report={isOpen ? report : undefined} reportDraft={reportDraft} />;
    }
    WithReport.displayName = `withWritableReportOrNotFound(${Step.displayName ?? Step.name})`;
    return WithReport;
}
