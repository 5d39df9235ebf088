/*
 * Defines the entries of the context menu and picks those that apply. An entry pairs a shouldShow
 * test on the conditions with an onPress or renderContent that works on the payload, and
 * getShownEntries filters the list without changing its order. Entries that lead elsewhere go
 * through finish, which closes the full menu first and acts once it is hidden. Entries that
 * confirm success act at once and let the menu close after a delay. The changes themselves are
 * made by imported actions.
 */
import {escapeText} from '@commonkit/escapeText';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {
    clearReportActionEditDraft,
    createTransactionThreadReport,
    markCommentAsUnread,
    navigateToAndOpenChildReport,
    openReport,
    readNewestAction,
    startEditingReportAction,
    toggleReportPinned,
    toggleSubscribeToChildReport,
} from '@src/libs/actions/reports/ReportChatActions';
import {Clipboard} from '@src/libs/platform/Clipboard';
import {environmentURL} from '@src/libs/platform/Environment';
import Navigation from '@src/libs/Navigation/Navigation';
import {EmailUtils} from '@src/libs/text/EmailUtils';
import {Parser} from '@src/libs/text/Parser';
import {
    getReportActionHtml,
    getReportActionMessage,
    getReportActionMessageText,
    isActionOfType,
    isCreatedAction,
    isDeletedAction,
    isReportPreviewAction,
    isWhisperAction,
    wasActionTakenByCurrentUser,
} from '@src/libs/reports/ReportActionsUtils';
import {
    canEditReportAction,
    canFlagReportAction,
    getCurrentUserAccountID,
    getReport,
    getReportName,
    getSystemMessageHtml,
    getTaskCreatedMessage,
    isCreatedTaskReportAction,
    isHiddenForCurrentUser,
} from '@src/libs/reports/ReportUtils';
import {isReportMessageAttachment} from '@src/libs/reports/isReportMessageAttachment';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {changeMoneyRequestHoldStatus} from '@src/libs/actions/expenses/hold';
import {canDeleteEntry, getHoldRights, getMoneyRequestAction} from './moneyEntries';
import {contextMenuRef} from './contextMenuRef';
import {MiniQuickEmojiReactions, QuickEmojiReactions} from './QuickReactions';
import type {ContextMenuConditions, ContextMenuEntry, ContextMenuPayload} from './types';
import {downloadAttachmentOf, findStoredAttachment} from './downloadAttachmentOf';

const {LINK, EMAIL, REPORT, REPORT_ACTION, TEXT} = CONST.CONTEXT_MENU_TYPES;
const {TYPE} = CONST.REPORT.ACTIONS;
/**
 * Has a name of its own because getShownEntries must recognise it and leave it out of the full
 * menu, where it would lead back to itself.
 */
const OVERFLOW_ENTRY = 'menu';

/** The entry of a report, if that is what the menu is for and it still says something. */
const getEntry = ({type, reportAction}: ContextMenuConditions) =>
    type === REPORT_ACTION && reportAction && !isDeletedAction(reportAction) ? reportAction : undefined;

/**
 * Stricter than the tests of emojiReaction and replyInThread, which look at isArchivedRoom alone
 * and so stay available when isHoloroReport is set.
 */
const isWritable = ({isArchivedRoom, isHoroloReport}: ContextMenuConditions) => !isArchivedRoom && !isHoroloReport;

/**
 * Leaves out whispers. Whether the room still takes replies is not asked here but by
 * replyInThread.
 */
function canBeRepliedTo(action: ReportAction): boolean {
    return isActionOfType(action, TYPE.ADD_COMMENT, TYPE.IOU, TYPE.REPORT_PREVIEW) && !isWhisperAction(action);
}

/** Runs a step; from the full menu, once that has gone. */
function finish(isPopover: boolean, step: () => void) {
    if (isPopover) {
        // The step travels as the onHide callback, so a page or dialog it opens does not meet a
        // menu that is still closing. isPopover must be true only while a menu is mounted: without
        // an instance hideContextMenu returns early and the step is not run.
        contextMenuRef.hideContextMenu(false, step);
    } else {
        step();
    }
}

/** What the chat shows for an entry. */
function getShownHtml(action: ReportAction, reportID: string | undefined): string {
    // Has to come before the comment check, because a created task that is also an ADD_COMMENT
    // would otherwise be copied with its stored html.
    if (isCreatedTaskReportAction(action)) {
        // Callers treat the result as html, so a title such as a<b must be escaped or it would be
        // read as markup.
        return escapeText(getTaskCreatedMessage(action, getReport(action.childReportID)));
    }
    // Other types are worded from their data: a changed merchant is described with its new and old
    // name, even if the stored message just says that the expense was changed.
    return isActionOfType(action, TYPE.ADD_COMMENT)
        ? getReportActionHtml(action)
        : getSystemMessageHtml(action, getReportName, getReport(reportID));
}

function copyMessage({reportAction, originalReportID, selection}: ContextMenuPayload) {
    // A selection wins over the whole message.
    const html = selection || (reportAction ? getShownHtml(reportAction, originalReportID) : '');
    // If there is no html at all, the action's message text is used, and it goes out as plain text
    // even where the clipboard could take html.
    const text = html ? Parser.htmlToText(html) : getReportActionMessageText(reportAction);
    if (Clipboard.canSetHtml() && html) {
        Clipboard.setHtml(html, text);
    } else {
        Clipboard.setString(text);
    }
}

function copyText(isPopover: boolean, text: string) {
    Clipboard.setString(text);
    // The delay leaves the success text visible for a moment. From the small menu there is no
    // popover to close.
    if (isPopover) {
        contextMenuRef.hideContextMenu(true);
    }
}

/** Who wrote a message follows its thread from the start. */
function getThreadPreference(action: ReportAction) {
    const {ALWAYS, HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;
    const thread = getReport(action.childReportID);
    // Without a signed-in account the default ID is looked up instead.
    const known = thread?.participants?.[getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID]?.notificationPreference;
    // The user's setting in the thread comes first, then the value kept on the action, then a
    // default. For a message without a thread or a kept value, that gives its author ALWAYS and
    // everybody else HIDDEN.
    return known ?? action.childReportNotificationPreference ?? (wasActionTakenByCurrentUser(action) ? ALWAYS : HIDDEN);
}

/** Follows the thread of a message, or stops following it. */
const followThread = (name: 'joinThread' | 'leaveThread'): ContextMenuEntry => ({
    name,
    isAnonymousAction: false,
    icon: name === 'joinThread' ? icons.bell : icons.exit,
    textTranslateKey: `reportActionContextMenu.${name}`,
    shouldShow: (conditions) => {
        const action = getEntry(conditions);
        if (!action || !isActionOfType(action, TYPE.ADD_COMMENT) || isWhisperAction(action) || isCreatedTaskReportAction(action)) {
            return false;
        }
        // Joining and leaving share this test with opposite outcomes, so the two are never offered
        // together. Leaving also needs a childReportID: the author of a fresh comment counts as
        // following, but has no thread to leave, and so sees neither.
        const isFollowed = !isHiddenForCurrentUser(getThreadPreference(action));
        return !conditions.isArchivedRoom && (name === 'joinThread' ? !isFollowed : isFollowed && !!action.childReportID);
    },
    // The preference is worked out anew when the step runs, so a change made while the menu was
    // open is taken into account.
    onPress: (isPopover, {reportAction: action, originalReportID}) =>
        finish(
            isPopover,
            () => action && toggleSubscribeToChildReport(action.childReportID, action, originalReportID, getThreadPreference(action)),
        ),
});

/**
 * Builds hold and unhold from one mould; right names the flag of getHoldRights that has to be set
 * for the entry to show.
 */
const holdEntry = (name: 'hold' | 'unhold', right: keyof ReturnType<typeof getHoldRights>): ContextMenuEntry => ({
    name,
    isAnonymousAction: false,
    icon: icons.stopwatch,
    textTranslateKey: `iou.${name}`,
    shouldShow: (conditions) => isWritable(conditions) && getHoldRights(getEntry(conditions))[right],
    // guarded wraps the change into the step that finish runs. The name is not passed on, so the
    // direction is left to changeMoneyRequestHoldStatus.
    onPress: (isPopover, {reportAction, guarded}) =>
        finish(
            isPopover,
            guarded(() => changeMoneyRequestHoldStatus(getMoneyRequestAction(reportAction))),
        ),
});

/** Everything that can be done with an entry, a link or a chat, in the order of the menu. */
const contextMenuEntries: readonly ContextMenuEntry[] = [
    {
        name: 'emojiReaction',
        isAnonymousAction: false,
        isMini: true,
        shouldShow: (conditions) => {
            const action = getEntry(conditions);
            // Takes the same types as canBeRepliedTo, but whispers too: they can be reacted to
            // although they cannot be replied to.
            return !!action && !conditions.isArchivedRoom && isActionOfType(action, TYPE.ADD_COMMENT, TYPE.IOU, TYPE.REPORT_PREVIEW);
        },
        renderContent: (isPopover, payload) => {
            const Reactions = isPopover ? QuickEmojiReactions : MiniQuickEmojiReactions;
            // Needs its own key, because the menu body puts this element straight into its array
            // of rows.
            return payload.reportAction && <Reactions key="emojiReaction" reportAction={payload.reportAction} payload={payload} />;
        },
    },
    {
        name: 'replyInThread',
        isAnonymousAction: false,
        isMini: true,
        icon: icons['chat-bubble-reply'],
        textTranslateKey: 'reportActionContextMenu.replyInThread',
        // In an archived room the entry shows only if childReportID is set, since it then opens a
        // thread that exists instead of starting one.
        shouldShow: (conditions) => {
            const action = getEntry(conditions);
            return (
                !!action &&
                canBeRepliedTo(action) &&
                !conditions.isThreadReportParentAction &&
                (!conditions.isArchivedRoom || !!action.childReportID)
            );
        },
        onPress: (isPopover, {reportAction, originalReportID}) =>
            finish(isPopover, () => {
                if (reportAction) {
                    navigateToAndOpenChildReport(reportAction.childReportID, reportAction, originalReportID);
                }
            }),
    },
    {
        name: 'edit',
        isAnonymousAction: false,
        isMini: true,
        icon: icons.pencil,
        textTranslateKey: 'reportActionContextMenu.editAction',
        // For a money request the right to edit is judged by the action that getMoneyRequestAction
        // finds; where it finds none, the entry itself is judged.
        shouldShow: (conditions) =>
            canEditReportAction(getMoneyRequestAction(getEntry(conditions)) ?? getEntry(conditions)) && isWritable(conditions),
        onPress: (isPopover, {reportAction, originalReportID, draftMessage}) =>
            finish(isPopover, () => {
                if (!reportAction) {
                    return;
                }
                // Money requests are not edited in place. Their thread is opened instead, and it
                // is created first if childReportID is missing.
                if (getMoneyRequestAction(reportAction)) {
                    const childReportID =
                        reportAction.childReportID ?? createTransactionThreadReport(getReport(originalReportID), reportAction)?.reportID;
                    openReport(childReportID);
                    Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(childReportID ?? ''));
                } else if (draftMessage === undefined) {
                    startEditingReportAction(originalReportID, reportAction);
                } else {
                    // A draft exists already, perhaps an empty one, so pressing edit again drops
                    // it. That makes the entry a switch.
                    void clearReportActionEditDraft(originalReportID, reportAction);
                }
            }),
    },
    holdEntry('hold', 'canHoldRequest'),
    holdEntry('unhold', 'canUnholdRequest'),
    {
        name: 'markAsUnread',
        isAnonymousAction: false,
        icon: icons['chat-bubble-unread'],
        successIcon: icons.checkmark,
        textTranslateKey: 'reportActionContextMenu.markAsUnread',
        // For a chat this is the reverse of markAsRead, so exactly one of the two is offered. For
        // a message it does not depend on the read state.
        shouldShow: (conditions) => (conditions.type === REPORT ? !conditions.isUnreadChat : !!getEntry(conditions)),
        onPress: (isPopover, {reportAction, originalReportID}) => {
            // Runs at once instead of through finish, so that the checkmark can appear in the menu
            // while the delayed hide is pending. In the menu of a chat there is no reportAction,
            // and undefined is passed.
            markCommentAsUnread(originalReportID, reportAction);
            if (isPopover) {
                contextMenuRef.hideContextMenu(true);
            }
        },
    },
    {
        name: 'markAsRead',
        isAnonymousAction: false,
        icon: icons.mail,
        successIcon: icons.checkmark,
        textTranslateKey: 'reportActionContextMenu.markAsRead',
        shouldShow: ({type, isUnreadChat}) => type === REPORT && isUnreadChat,
        // Like markAsUnread it acts first and closes later, for the sake of the checkmark.
        onPress: (isPopover, {reportID}) => {
            readNewestAction(reportID, true);
            if (isPopover) {
                contextMenuRef.hideContextMenu(true);
            }
        },
    },
    {
        name: 'pin',
        isAnonymousAction: false,
        icon: icons.pin,
        textTranslateKey: 'common.pin',
        shouldShow: ({type, isPinnedChat}) => type === REPORT && !isPinnedChat,
        // The second argument is the present state, not the wanted one: pin passes false, and
        // unpin passes true.
        onPress: (isPopover, {reportID = ''}) => finish(isPopover, () => toggleReportPinned(reportID, false)),
    },
    {
        name: 'unpin',
        isAnonymousAction: false,
        icon: icons.pin,
        textTranslateKey: 'common.unPin',
        shouldShow: ({type, isPinnedChat}) => type === REPORT && isPinnedChat,
        onPress: (isPopover, {reportID = ''}) => finish(isPopover, () => toggleReportPinned(reportID, true)),
    },
    followThread('joinThread'),
    followThread('leaveThread'),
    {
        name: 'copyMessage',
        isAnonymousAction: true,
        icon: icons.copy,
        successIcon: icons.checkmark,
        textTranslateKey: 'reportActionContextMenu.copyMessage',
        successTextTranslateKey: 'reportActionContextMenu.copied',
        // Leaves out entries without text worth copying: the creation of a report, report previews
        // and messages that are just an attachment. Deleted ones have been dropped by getEntry.
        shouldShow: (conditions) => {
            const action = getEntry(conditions);
            return (
                !!action &&
                !isCreatedAction(action) &&
                !isReportPreviewAction(action) &&
                !isReportMessageAttachment(getReportActionMessage(action))
            );
        },
        onPress: (isPopover, payload) => {
            copyMessage(payload);
            if (isPopover) {
                contextMenuRef.hideContextMenu(true);
            }
        },
    },
    {
        name: 'copyLink',
        isAnonymousAction: true,
        icon: icons['new-window'],
        successIcon: icons.checkmark,
        textTranslateKey: 'reportActionContextMenu.copyLink',
        successTextTranslateKey: 'reportActionContextMenu.copied',
        shouldShow: (conditions) => conditions.type === LINK || !!getEntry(conditions),
        // Shows the address of a link under the label; for a message the description stays empty.
        getDescription: (selection, type) => (type === LINK ? selection : ''),
        onPress: (isPopover, {reportAction, originalReportID = '', selection}) => {
            // Cutting a trailing slash before adding one gives a single slash whether
            // environmentURL ends in one or not. Without an action the menu belongs to a link, and
            // the selection is its address.
            const address = reportAction
                ? `${environmentURL.replace(/\/$/, '')}/${ROUTES.REPORT_WITH_ID.getRoute(originalReportID, reportAction.reportActionID)}`
                : selection;
            copyText(isPopover, address);
        },
    },
    {
        name: 'copyEmail',
        isAnonymousAction: true,
        icon: icons.copy,
        successIcon: icons.checkmark,
        textTranslateKey: 'reportActionContextMenu.copyEmail',
        successTextTranslateKey: 'reportActionContextMenu.copied',
        shouldShow: ({type}) => type === EMAIL,
        getDescription: EmailUtils.trimMailTo,
        // Trimmed in the same way as the description, so that what is copied matches what is
        // shown.
        onPress: (isPopover, {selection}) => copyText(isPopover, EmailUtils.trimMailTo(selection)),
    },
    {
        name: 'copyText',
        isAnonymousAction: true,
        icon: icons.copy,
        successIcon: icons.checkmark,
        textTranslateKey: 'reportActionContextMenu.copyToClipboard',
        successTextTranslateKey: 'reportActionContextMenu.copied',
        shouldShow: ({type}) => type === TEXT,
        onPress: (isPopover, {selection}) => copyText(isPopover, selection),
    },
    {
        name: 'download',
        isAnonymousAction: true,
        icon: icons.download,
        textTranslateKey: 'common.download',
        // Asks the same function that the download itself relies on, so the entry does not show
        // for messages without a stored file. Being offline hides it as well.
        shouldShow: (conditions) => !conditions.isOffline && !!findStoredAttachment(getEntry(conditions)),
        // Keeps a second download of the same file from being started while one is running.
        shouldDisable: ({isDownloading}) => isDownloading,
        onPress: (isPopover, {reportAction}) => finish(isPopover, () => void downloadAttachmentOf(reportAction)),
    },
    {
        name: 'flagAsOffensive',
        isAnonymousAction: false,
        icon: icons.flag,
        textTranslateKey: 'reportActionContextMenu.flagAsOffensive',
        // The menu body fills conditions.reportID with originalReportID, so the right is judged in
        // the report that holds the message.
        shouldShow: (conditions) => isWritable(conditions) && canFlagReportAction(getEntry(conditions), conditions.reportID),
        onPress: (isPopover, {reportAction, originalReportID = ''}) =>
            finish(isPopover, () =>
                Navigation.navigate(
                    ROUTES.FLAG_COMMENT.getRoute(originalReportID, reportAction?.reportActionID ?? '', Navigation.getActiveRoute()),
                ),
            ),
    },
    {
        name: 'copyLodexData',
        isAnonymousAction: true,
        icon: icons.copy,
        successIcon: icons.checkmark,
        textTranslateKey: 'reportActionContextMenu.copyLodexData',
        successTextTranslateKey: 'reportActionContextMenu.copied',
        // The setting may be undefined, which counts as off.
        shouldShow: ({type, isDebugModeEnabled = false}) => type === REPORT && isDebugModeEnabled,
        onPress: (isPopover, {report}) => copyText(isPopover, JSON.stringify(report, null, 4)),
    },
    {
        name: 'debug',
        isAnonymousAction: true,
        icon: icons.monitor,
        textTranslateKey: 'debug.debug',
        shouldShow: (conditions) => !!conditions.isDebugModeEnabled && (conditions.type === REPORT || !!getEntry(conditions)),
        // Defaults are filled from left to right, so reportID has to come before originalReportID,
        // which falls back to it.
        onPress: (isPopover, {reportAction, reportID = '', originalReportID = reportID}) =>
            finish(isPopover, () =>
                Navigation.navigate(
                    reportAction
                        ? ROUTES.DEBUG_REPORT_ACTION.getRoute(originalReportID, reportAction.reportActionID)
                        : ROUTES.DEBUG_REPORT.getRoute(reportID),
                ),
            ),
    },
    {
        name: 'delete',
        isAnonymousAction: false,
        icon: icons.trashcan,
        textTranslateKey: 'reportActionContextMenu.deleteAction',
        // A missing reportID is ruled out first, because canDeleteEntry judges the action within
        // its report.
        shouldShow: (conditions) => {
            const action = getEntry(conditions);
            return !!conditions.reportID && !!action && isWritable(conditions) && canDeleteEntry(action, conditions.reportID);
        },
        // Deletes nothing itself: it opens the delete modal once the menu has gone, and without a
        // reportID contextMenuRef does not open that either.
        onPress: (isPopover, {reportAction, reportID}) =>
            finish(isPopover, () => reportAction && contextMenuRef.showDeleteModal(reportID, reportAction)),
    },
    {
        name: OVERFLOW_ENTRY,
        isAnonymousAction: true,
        isMini: true,
        icon: icons.more,
        textTranslateKey: 'reportActionContextMenu.menu',
        shouldShow: (conditions) => !!getEntry(conditions),
        onPress: (_isPopover, {openOverflowMenu, openContextMenu, event, anchor = null}) => {
            // The hold must come first. The mouse leaves the small menu for the full one, and the
            // button that serves as anchor would otherwise disappear with its menu.
            openContextMenu();
            openOverflowMenu(event, anchor);
        },
    },
];

/** What the full menu offers, or what fits over an entry. The way to the rest always does. */
export function getShownEntries(conditions: ContextMenuConditions, isMini: boolean, disabledOptions: readonly string[] = []) {
    // Filtering keeps the order of the list, and the cut below counts on the overflow entry being
    // last in it.
    const shown = contextMenuEntries.filter(
        ({name, isMini: isInMini = false, shouldShow}) =>
            (isMini ? isInMini : name !== OVERFLOW_ENTRY) && !disabledOptions.includes(name) && shouldShow(conditions),
    );
    if (!isMini || shown.length <= CONST.MINI_CONTEXT_MENU_MAX_ITEMS) {
        return shown;
    }
    // Makes room for the overflow entry by dropping those just before it. If the limit were 3,
    // emojiReaction, replyInThread, edit and menu would become emojiReaction, replyInThread and
    // menu. What is cut stays reachable, because the small menu passes on just the names it shows.
    return [...shown.slice(0, CONST.MINI_CONTEXT_MENU_MAX_ITEMS - 1), ...shown.slice(-1)];
}
