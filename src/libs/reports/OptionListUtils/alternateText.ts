/*
 * Chooses the second line of a row by the kind of its chat. `getAlternateText` first works out a
 * preview of the newest message, if one is wanted, and then goes through the kinds in a fixed
 * order; the first that fits gives the text to use without a preview. It reads `subtitle` and
 * `lastMessageText` from the option, so these must be filled in before the call.
 */
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import {formatLastMessageText} from '@src/libs/reports/ReportActionsUtils';
import {
    getDisplayNameForParticipant,
    getReportOrDraftReport,
    getReportSubtitlePrefix,
    isAdminRoom,
    isAnnounceRoom,
    isGroupChat,
    isMoneyRequest,
} from '@src/libs/reports/ReportUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import {getLastMessageTextForReport} from './lastMessage';
import type {OptionData} from './types';

export interface PreviewConfig {
    /** The second line is the newest message, where there is one. */
    showChatPreviewLine?: boolean;
    /** Except for workspace chats, which keep the workspace's name. */
    forcePolicyNamePreview?: boolean;
}

/** The second line of a row. */
export function getAlternateText(
    option: OptionData,
    {showChatPreviewLine = false, forcePolicyNamePreview = false}: PreviewConfig,
    isReportArchived = false,
    lastActorDetails: Partial<PersonalDetails> | null = null,
): string {
    const report = getReportOrDraftReport(option.reportID);
    let preview = '';
    if (showChatPreviewLine) {
        // The row's own text goes first. If formatting leaves nothing of it, the text is worked
        // out from the report.
        preview =
            formatLastMessageText(option.lastMessageText) || getLastMessageTextForReport({report, lastActorDetails, isReportArchived});
    }
    // The prefix belongs to the preview alone; the text that replaces a missing preview goes
    // without it.
    const previewOr = (text: string) => (preview ? `${getReportSubtitlePrefix(report)}${preview}` : text);
    const subtitle = option.subtitle ?? '';
    const isSystemRoom = isAdminRoom(report) || isAnnounceRoom(report);

    if (isMoneyRequest(report) || option.isMoneyRequestReport) {
        return previewOr(translateLocal('iou.expense'));
    }
    if (option.isThread) {
        return previewOr(translateLocal('threads.thread'));
    }
    // Admin and announce rooms are left to the next case, where `forcePolicyNamePreview` can put
    // the workspace's name before the preview.
    if (option.isChatRoom && !isSystemRoom) {
        return previewOr(subtitle);
    }
    if (option.isPolicyExpenseChat || isSystemRoom) {
        return forcePolicyNamePreview ? subtitle : previewOr(subtitle);
    }
    if (option.isTaskReport) {
        return previewOr(translateLocal('task.task'));
    }
    if (isGroupChat(report)) {
        return previewOr(translateLocal('common.group'));
    }
    // What remains is treated as a chat with a person and shows the login of the first
    // participant.
    return previewOr(formatPhoneNumber(option.participantsList?.[0]?.login));
}

/** What a workspace chat is for: whom its expenses go to, or just that it is one. */
export function getWorkspaceChatText(approver: Partial<PersonalDetails> | undefined): string {
    const name = getDisplayNameForParticipant({accountID: approver?.accountID, shouldFallbackToHidden: false});
    return name ? translateLocal('iou.submitsTo', {name}) : translateLocal('workspace.common.workspace');
}
