/*
 * Lists the buttons that answer a whisper. The kinds are tried in turn and the first match
 * decides; a whisper that is resolved or of another kind gets an empty list. Building the list
 * changes nothing, since the report ID, action and resolution wait in each onPress until it is
 * pressed.
 */
import {
    dismissTrackExpenseActionableWhisper,
    resolveActionableMentionWhisper,
    resolveActionableReportMentionWhisper,
} from '@src/libs/actions/reports/ReportChatActions/whispers';
import {
    isActionableMentionWhisper,
    isActionableReportMentionWhisper,
    isActionableTrackExpense,
    isResolvedActionableWhisper,
} from '@src/libs/reports/ReportActionsUtils';
import {isPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import type {ActionableItem} from './ActionableItemButtons';

/** How a question that only the user sees can be answered. */
export function getWhisperItems(action: ReportAction, report: Report | undefined): ActionableItem[] {
    const reportID = report?.reportID;
    // Comes before the kinds, so that an answered whisper can't offer its buttons again.
    if (isResolvedActionableWhisper(action)) {
        return [];
    }
    if (isActionableMentionWhisper(action)) {
        // Returns a handler instead of acting. With one arrow fewer, the whisper would be resolved
        // while the list is being built.
        const resolve = (resolution: 'invited' | 'inviteToSubmitExpense' | 'nothing') => () =>
            resolveActionableMentionWhisper(reportID, action, resolution);
        const submit: ActionableItem = {
            text: 'actionableMentionWhisperOptions.inviteToSubmitExpense',
            onPress: resolve('inviteToSubmitExpense'),
            isPrimary: true,
        };
        // A policy expense chat gets three answers with submitting as the primary one. Other chats
        // get two, and inviting to the chat becomes primary, so exactly one stands out.
        return [
            ...(isPolicyExpenseChat(report) ? [submit] : []),
            {
                text: 'actionableMentionWhisperOptions.inviteToChat',
                onPress: resolve('invited'),
                isPrimary: !isPolicyExpenseChat(report),
            },
            {text: 'actionableMentionWhisperOptions.nothing', onPress: resolve('nothing')},
        ];
    }
    if (isActionableReportMentionWhisper(action)) {
        const resolve = (resolution: 'created' | 'nothing') => () => resolveActionableReportMentionWhisper(reportID, action, resolution);
        return [
            {text: 'common.yes', onPress: resolve('created'), isPrimary: true},
            {text: 'common.no', onPress: resolve('nothing')},
        ];
    }
    if (isActionableTrackExpense(action)) {
        return [{text: 'actionableMentionTrackExpense.nothing', onPress: () => dismissTrackExpenseActionableWhisper(reportID, action)}];
    }
    // Callers get an empty array rather than undefined, so they can map it or test its length.
    return [];
}
