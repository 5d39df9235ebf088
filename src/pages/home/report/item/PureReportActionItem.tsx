/*
 * Draws the frame of one chat entry and holds the state that its controls share. The content,
 * either the editor or the plain view, is made first and then placed by `draw`, which `Hoverable`
 * calls with the hover state. Hover, keyboard focus, an open picker and an open menu merge into
 * one active flag that governs the toolbar and the background. Errors and the pending state go to
 * `OfflineWithFeedback`, whose close and retry presses come back to `dismissErrors` and `resend`.
 * Two report IDs travel with these actions, one for where the entry is shown and one for where it
 * belongs, and they must not be swapped.
 */
import {useId, useRef, useState} from 'react';
import type {KeyboardEvent} from 'react';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import {ShowContextMenuContext} from '@src/components/reports/chatContexts';
import {Hoverable} from '@src/components/controls/Hoverable';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {ReportActionItemEmojiReactions} from '@src/components/reports/Reactions';
import {MiniReportActionContextMenu} from '@src/components/reports/ReportActionContextMenu';
import {View} from '@src/components/controls/View';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {
    clearAllRelatedReportActionErrors,
    resendAttachment,
    returnUnsentCommentToDraft,
    toggleEmojiReaction,
} from '@src/libs/actions/reports/ReportChatActions';
import {keepCaretOnRightPress} from '@src/libs/focus/focusedElement';
import {getEntryErrors} from '@src/libs/reports/getEntryErrors';
import {getLinkedTransactionID, isDeletedAction, isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getCurrentUserAccountID,
    getDisplayNameForParticipant,
    getParticipantAccountIDs,
    isOneOnOneChat,
} from '@src/libs/reports/ReportUtils';
import {dismissError} from '@src/libs/server/API';
import {variables} from '@src/styles';
import type {ReceiptError} from '@src/types/lodex/expenses/Transaction';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportActionReactions} from '@src/types/lodex/reports/ReportActionReactions';
import {useRule} from '@src/hooks/useRule';
import {ReportActionItemContent} from './ReportActionItemContent';
import {ReportActionItemMessageEdit} from './ReportActionItemMessageEdit';
import {ReportActionItemSingle} from './ReportActionItemSingle';
import {ReportActionItemThread} from './ReportActionItemThread';
import {UnreadActionIndicator} from './UnreadActionIndicator';
import {moveByArrowKey} from './entryKeys';
import {useEntryMenu} from './useEntryMenu';
import {useKeyFocusWithin} from './useKeyFocusWithin';

interface PureReportActionItemProps {
    action: ReportAction;
    /** The report that holds the entry. */
    report: Report | undefined;
    /** The report in which it is shown, which may be another for an expense's thread. */
    shownReportID: string | undefined;
    /**
     * Where errors are cleared and files are sent again. Reactions and returned drafts use
     * `shownReportID` instead.
     */
    originalReportID: string | undefined;
    isArchivedRoom: boolean;
    /**
     * When true, the entry goes without the `ReportActionItemSingle` frame and its top margin, and
     * its body is indented by `TEXT_INDENT` to line up as text.
     */
    displayAsGroup: boolean;
    shouldDisplayNewMarker?: boolean;
    shouldHideThreadDividerLine?: boolean;
    /**
     * Permission alone is not enough for a menu: `hasMenu` also rules out entries that are being
     * edited, deleted or about to be deleted.
     */
    shouldDisplayContextMenu: boolean;
    shouldHighlight: boolean;
    /**
     * Undefined means that no edit is under way. An empty string is still an open edit with
     * nothing in it, so test against undefined, not for truth.
     */
    draftMessage?: string;
    emojiReactions?: ReportActionReactions;
    /**
     * Takes the place of the entry's own errors, and is dismissed on the transaction rather than
     * on the entry.
     */
    linkedTransactionRouteError?: Errors;
}

/** Where text starts: past the avatar and the gap beside it. */
const TEXT_INDENT = variables.avatarSizeNormal + 12;

/** The frame around an entry: who said it and when, what can be done with it, how people answered. */
export function PureReportActionItem({
    action,
    report,
    shownReportID,
    originalReportID,
    isArchivedRoom,
    displayAsGroup,
    shouldDisplayNewMarker = false,
    shouldHideThreadDividerLine,
    shouldDisplayContextMenu,
    shouldHighlight,
    draftMessage,
    emojiReactions,
    linkedTransactionRouteError,
}: PureReportActionItemProps) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isSmallScreenWidth} = useResponsiveLayout();
    const {translate} = useLocalize();
    const {ask, tell} = useConfirmModal();
    // Generated per instance, so that the aria references of one entry cannot point into another
    // entry of the same list.
    const [rowID, contentID, waitingID] = [useId(), useId(), useId()];
    const row = useRef<HTMLDivElement>(null);
    // Set by the toolbar and the emoji pickers. It keeps the entry active after the pointer has
    // moved away from it.
    const [isKeptOpen, setIsKeptOpen] = useState(false);
    const {reportActionID, actorAccountID} = action;
    // A deleted entry does not open the editor, even if a draft for it is still around.
    const isEditing = draftMessage !== undefined && !isDeletedAction(action);
    const {hasKeyFocus, focusHandlers} = useKeyFocusWithin(isEditing);
    const hasMenu =
        shouldDisplayContextMenu &&
        !isEditing &&
        !isDeletedAction(action) &&
        action.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
    // A report preview is left out even when it has visible replies, since its child report is the
    // expense report that its card opens.
    const hasThread = !!action.childVisibleActionCount && !!action.childReportID && !isReportPreviewAction(action);

    const consult = useRule();
    const {isOffline} = useNetwork();
    // Withheld while there is a draft, so the editor is neither styled as pending nor described as
    // waiting.
    const pendingAction = draftMessage === undefined ? action.pendingAction : undefined;
    // Both are needed: a pending entry is not announced as waiting while the network is there.
    const isWaiting = isOffline && !!pendingAction;
    // Being a participant is not enough. A group that includes this account fails the first test,
    // so it counts as an ordinary chat.
    const isHorolo = consult(() => isOneOnOneChat(report)) && getParticipantAccountIDs(report).includes(CONST.ACCOUNT_ID.HOROLO);
    const {isMenuActive, checkIfContextMenuActive, showMenu} = useEntryMenu(row, hasMenu, {
        report: {reportID: shownReportID, originalReportID, isArchivedRoom, isHorolo},
        reportAction: {reportActionID, draftMessage},
    });

    // Arrow keys are offered to `moveByArrowKey` first. Enter opens the menu only if the row
    // itself has the focus; without the target check, Enter on a button or in the editor inside
    // would bubble up and open it too.
    const handleKeys = (event: KeyboardEvent<HTMLElement>) => {
        moveByArrowKey(event);
        if (event.key === 'Enter' && event.target === event.currentTarget) {
            showMenu(event);
        }
    };
    // A route error wins over whatever the entry itself reports, so the two are not shown
    // together.
    const errors = linkedTransactionRouteError ?? consult(() => getEntryErrors(action));
    // The expense was still being added when it failed. Dismissing such an entry gives the expense
    // up, hence the question before it and the label on the close button.
    const isLostExpense = action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && !!getLinkedTransactionID(action);
    const title = translate('reportActionContextMenu.deleteAction', {action});
    // There are three ways through. A route error on an expense that is not being added is cleared
    // from the transaction's `route` field, and the entry is left alone. A failed file or a failed
    // new expense needs a confirmation, and a refusal changes nothing. Plain text errors go
    // straight to the clean-up. An error counts as a file when its value is an object: `{a:
    // 'Failed'}` asks nothing, `{a: {...}}` asks. The extra truth test is there because `typeof
    // null` is also 'object'.
    const dismissErrors = async () => {
        if (linkedTransactionRouteError && !isLostExpense) {
            dismissError(`${LODEXKEYS.DARUZUZION.TRANSACTION}${getLinkedTransactionID(action)}`, {fields: ['route']});
            return;
        }
        // Words go back into the composer, but a file or an expense would be lost
        const hasFile = Object.values(errors ?? {}).some((error) => typeof error === 'object' && !!error);
        const prompt = translate('reportActionContextMenu.deleteConfirmation', {action});
        if ((hasFile || isLostExpense) && !(await ask({title, prompt, confirmText: translate('common.delete'), danger: true}))) {
            return;
        }
        // The comment goes back to the report where the entry is shown, while the errors are
        // cleared in the report that owns it.
        returnUnsentCommentToDraft(shownReportID, action);
        clearAllRelatedReportActionErrors(originalReportID, action);
    };

    // A falsy result from `resendAttachment` brings up the notice about the file. Without an
    // `originalReportID` nothing is sent and no notice appears.
    const resend = async (file: ReceiptError) => {
        if (originalReportID && !(await resendAttachment(originalReportID, shownReportID, action, file))) {
            tell({
                title: translate('attachmentPicker.attachmentError'),
                prompt: translate('attachmentPicker.errorWhileSelectingCorruptedAttachment'),
            });
        }
    };

    // Made outside `draw`, so when only the hover state changes the same element is handed back
    // and React can skip redrawing what is inside.
    const content = isEditing ? (
        <ReportActionItemMessageEdit action={action} report={report} draftMessage={draftMessage} />
    ) : (
        <ReportActionItemContent action={action} report={report} />
    );
    const padding = isSmallScreenWidth ? styles.ph4 : undefined;
    const draw = (isHovered: boolean) => {
        // Any one of the four is enough. If the pointer leaves while a picker is open, `isHovered`
        // is false but `isKeptOpen` is true, so the toolbar stays mounted and the picker keeps its
        // place.
        const isActive = isHovered || hasKeyFocus || isKeptOpen || isMenuActive;
        const body = (
            <>
                {content}
                {!isEditing && !isDeletedAction(action) && (
                    <ReportActionItemEmojiReactions
                        reportAction={action}
                        currentUserAccountID={consult(getCurrentUserAccountID) ?? CONST.DEFAULT_NUMBER_ID}
                        emojiReactions={emojiReactions}
                        shouldBlockReactions={isArchivedRoom}
                        setIsEmojiPickerActive={setIsKeptOpen}
                        toggleReaction={(emoji, shouldIgnoreSkinTone) =>
                            toggleEmojiReaction(shownReportID, action, emoji, emojiReactions, undefined, shouldIgnoreSkinTone)
                        }
                    />
                )}
                {hasThread && (
                    <ReportActionItemThread
                        reportID={originalReportID}
                        reportAction={action}
                        isHovered={isActive && !shouldUseNarrowLayout}
                        onSecondaryInteraction={showMenu}
                    />
                )}
            </>
        );
        // In a group, `aria-labelledby` names the row itself before its content, so the hidden
        // sender's name is read first and the message after it. The waiting note has `display:
        // 'none'` yet still works, because `aria-describedby` may point at hidden elements. During
        // an edit the row leaves the Tab order with a `tabIndex` of -1, and the background stays
        // on without hover, on small screens too. The toolbar is drawn outside the `contentID`
        // element, which keeps its buttons out of the entry's label.
        return (
            <View
                ref={row}
                nativeID={rowID}
                role="article"
                // All that it says, with its buttons. Of neighbours from one sender only the first shows the name
                accessibilityLabel={displayAsGroup ? consult(() => getDisplayNameForParticipant({accountID: actorAccountID})) : undefined}
                aria-labelledby={displayAsGroup ? `${rowID} ${contentID}` : contentID}
                aria-describedby={isWaiting ? waitingID : undefined}
                tabIndex={isEditing ? -1 : 0}
                className="focus-inside"
                dataSet={{reportActionId: reportActionID}}
                style={[
                    ((isActive && !isSmallScreenWidth) || isEditing) && styles.hoveredComponentBG,
                    shouldHighlight && styles.messageHighlightBG,
                    !displayAsGroup && styles.mt1Half,
                ]}
                onMouseDown={keepCaretOnRightPress}
                onContextMenu={showMenu}
                onKeyDown={handleKeys}
                {...focusHandlers}
            >
                {isActive && hasMenu && !isSmallScreenWidth && (
                    <MiniReportActionContextMenu
                        displayAsGroup={displayAsGroup}
                        isBelowNewMarker={shouldDisplayNewMarker}
                        reportID={shownReportID}
                        originalReportID={originalReportID}
                        reportActionID={reportActionID}
                        draftMessage={draftMessage}
                        isArchivedRoom={isArchivedRoom}
                        isHoroloReport={isHorolo}
                        setIsKeptOpen={setIsKeptOpen}
                        checkIfContextMenuActive={checkIfContextMenuActive}
                        setIsEmojiPickerActive={setIsKeptOpen}
                    />
                )}
                {/* To the eye it is pale */}
                {isWaiting && (
                    <View nativeID={waitingID} style={{display: 'none'}}>
                        {translate('iou.pending')}
                    </View>
                )}
                <View nativeID={contentID}>
                    <OfflineWithFeedback
                        pendingAction={pendingAction}
                        errors={errors}
                        errorRowStyles={[{marginLeft: TEXT_INDENT + variables.pageGutter}, styles.mr5, styles.mb2]}
                        onClose={() => void dismissErrors()}
                        closeLabel={isLostExpense ? title : undefined}
                        retryUpload={(file) => void resend(file)}
                    >
                        {displayAsGroup ? (
                            <View style={[styles.reportActionItem, padding]}>
                                <View style={[styles.flex1, {marginLeft: TEXT_INDENT}]}>{body}</View>
                            </View>
                        ) : (
                            <ReportActionItemSingle action={action} report={report} style={[styles.reportActionItem, padding]}>
                                {body}
                            </ReportActionItemSingle>
                        )}
                    </OfflineWithFeedback>
                </View>
            </View>
        );
    };
    // The new marker stands outside `Hoverable`, so pointing at it does not make the entry active.
    // Attachments are tied to the owning report, or to the shown one when no owner is known.
    // Hovering is switched off during an edit.
    return (
        <ShowContextMenuContext value={{report, action}}>
            {shouldDisplayNewMarker && (
                <UnreadActionIndicator reportActionID={reportActionID} shouldHideThreadDividerLine={shouldHideThreadDividerLine} />
            )}
            <AttachmentContext value={{type: CONST.ATTACHMENT_TYPE.REPORT, reportID: originalReportID ?? shownReportID}}>
                <Hoverable shouldHandleScroll isDisabled={isEditing} shouldFreezeCapture={isMenuActive}>
                    {draw}
                </Hoverable>
            </AttachmentContext>
        </ShowContextMenuContext>
    );
}
