/*
 * Puts the possible moves for a tracked expense above one last answer that dismisses the question.
 * The moves come from a hook, so their number can vary, while the dismissal is there even if the
 * hook returns none.
 */
import {useTrackedExpenseMoves} from '@src/hooks/expenses/useTrackedExpenseMoves';
import {dismissTrackExpenseActionableWhisper} from '@src/libs/actions/reports/ReportChatActions/messages/whispers';
import {getOriginalMessage} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ActionableItemButtons} from './ActionableItemButtons';

/** The answers to the question what is to become of an expense that was only tracked. */
export function TrackedExpenseButtons({
    action,
    reportID,
}: {
    action: ReportAction & ReportAction<'ACTIONABLETRACKEXPENSEWHISPER'>;
    reportID: string | undefined;
}) {
    // The transaction ID is undefined if the action has no message; the hook is called regardless.
    const moves = useTrackedExpenseMoves(getOriginalMessage(action)?.transactionID, reportID);
    return (
        <ActionableItemButtons
            items={[
                ...moves,
                {text: 'actionableMentionTrackExpense.nothing', onPress: () => dismissTrackExpenseActionableWhisper(reportID, action)},
            ]}
        />
    );
}
