import {useEffect, useEffectEvent} from 'react';
import {PubSub} from '@commonkit/PubSub';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {
    isDraftWrittenHere,
    moveDraftComment,
    SWITCH_TO_PREEXISTING_REPORT_EVENT,
    takeDraftAlong,
} from '@src/libs/actions/reports/ReportChatActions';
import type {SwitchToPreexistingReport} from '@src/libs/actions/reports/ReportChatActions';
import {isOnlyWindow} from '@src/libs/server/ActiveClientManager';
import type {useWrittenComment} from './useWrittenComment';

/** Moves what is being written along when its chat turns out to be another one. */
export function useMovingDrafts(
    reportID: string,
    targetID: string,
    {valueRef, isCommentPendingSaved, drop}: ReturnType<typeof useWrittenComment>,
) {
    // A chat that was made up here may turn out to exist: what is being written goes there
    const moveDraft = useEffectEvent(({preexistingReportID, callback}: SwitchToPreexistingReport) => {
        // Of several windows that show the text, the one in which it was typed takes it along
        if (isCommentPendingSaved.current || isDraftWrittenHere(reportID)) {
            drop();
            takeDraftAlong(reportID, preexistingReportID, valueRef.current, callback);
        } else {
            callback();
        }
    });
    useEffect(() => {
        const id = PubSub.subscribe(`${SWITCH_TO_PREEXISTING_REPORT_EVENT}${reportID}`, (event) =>
            moveDraft(event as SwitchToPreexistingReport),
        );
        return () => PubSub.unsubscribe(id);
    }, [reportID]);

    // What was typed in an expense's own thread, while the report had others, would be out of sight there. In a pane over the report, or
    // in another window, somebody may still be typing it.
    const isScreenFocused = useIsScreenFocused();
    useEffect(() => {
        if (isScreenFocused && targetID !== reportID) {
            void isOnlyWindow().then((isOnly) => (isOnly || isDraftWrittenHere(targetID)) && moveDraftComment(targetID, reportID));
        }
    }, [isScreenFocused, targetID, reportID]);
}
