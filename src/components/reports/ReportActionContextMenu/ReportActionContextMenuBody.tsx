/*
 * Renders what can be done with a report action, a link or a chat, as a list the arrow keys can
 * walk through or as a bare row of small buttons. Props and stored data are gathered into
 * conditions, getShownEntries turns those into entries, and an entry either draws itself or
 * becomes a MenuRow. Whatever an entry needs to act travels in a payload, which a press completes
 * with its event and anchor. The small menu can open the full one through contextMenuRef, and it
 * holds itself open until that one hides.
 */
import {useRef, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ContextMenuItem} from '@src/components/layers/ContextMenuItem';
import type {PressEvent} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useArrowKeyFocusManager} from '@src/hooks/focus/useArrowKeyFocusManager';
import {useHeldFocus} from '@src/hooks/focus/useHeldFocus';
import {useCurrentReportID} from '@src/hooks/reports/useCurrentReportID';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {runUnlessAnonymous} from '@src/libs/actions/people/Session';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getMoneyRequestAction} from './moneyEntries';
import {contextMenuRef} from './contextMenuRef';
import type {ContextMenuType} from './contextMenuRef';
import {getShownEntries} from './entries';
import type {ContextMenuConditions, ContextMenuItemEntry, ContextMenuPayload} from './types';

export interface ReportActionContextMenuBodyProps {
    isMini?: boolean;
    type?: ContextMenuType;
    reportID?: string;
    /**
     * The report under which the action is stored; it falls back to reportID.
     */
    originalReportID?: string;
    reportActionID?: string;
    selection?: string;
    /**
     * Undefined means that no draft exists. An empty string still counts as a draft, because the
     * edit entry compares with undefined.
     */
    draftMessage?: string;
    isArchivedRoom?: boolean;
    isHoroloReport?: boolean;
    isPinnedChat?: boolean;
    isUnreadChat?: boolean;
    isThreadReportParentAction?: boolean;
    disabledOptions?: readonly string[];
    /** Whether the small menu stays although the mouse has left. */
    setIsKeptOpen?: (isKeptOpen: boolean) => void;
    checkIfContextMenuActive?: () => void;
    setIsEmojiPickerActive?: (isActive: boolean) => void;
}

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
/**
 * One shared function, so the defaults keep the same identity from render to render.
 */
const doNothing = () => {};

interface MenuRowProps {
    entry: ContextMenuItemEntry;
    /** What the labels call the entry by. */
    action: ReportAction | undefined;
    isMini: boolean;
    isFocused: boolean;
    description?: string;
    isBusy: boolean;
    onFocus: () => void;
    onPress: (event: PressEvent | undefined, anchor: HTMLElement | null) => void;
}

/**
 * Draws one entry and passes its own DOM node to onPress, so that another menu can be anchored to
 * the pressed button. Edit and delete have labels that are translated with the action, while the
 * others take no parameters.
 */
function MenuRow({entry, action, isMini, isFocused, description, isBusy, onFocus, onPress}: MenuRowProps) {
    const {translate} = useLocalize();
    const {textTranslateKey: key} = entry;
    // Read when the button is pressed, not while rendering, because it is null until the button is
    // mounted.
    const button = useRef<HTMLDivElement>(null);
    return (
        <ContextMenuItem
            buttonRef={button}
            text={
                key === 'reportActionContextMenu.editAction' || key === 'reportActionContextMenu.deleteAction'
                    ? translate(key, {action})
                    : translate(key)
            }
            icon={entry.icon}
            successIcon={entry.successIcon}
            successText={entry.successTextTranslateKey && translate(entry.successTextTranslateKey)}
            description={description}
            disabled={isBusy}
            shouldShowLoadingSpinnerIcon={isBusy}
            isMini={isMini}
            isFocused={isFocused}
            isAnonymousAction={entry.isAnonymousAction}
            onFocus={onFocus}
            onPress={(event) => onPress(event, button.current)}
        />
    );
}

/** What can be done with an entry, a link or a chat: as a list, or as small buttons in a row. */
export function ReportActionContextMenuBody({
    isMini = false,
    type = CONST.CONTEXT_MENU_TYPES.REPORT_ACTION,
    reportID,
    originalReportID = reportID,
    reportActionID = '',
    selection = '',
    draftMessage,
    isArchivedRoom = false,
    isHoroloReport = false,
    isPinnedChat = false,
    isUnreadChat = false,
    isThreadReportParentAction = false,
    disabledOptions,
    setIsKeptOpen = doNothing,
    checkIfContextMenuActive = doNothing,
    setIsEmojiPickerActive,
}: ReportActionContextMenuBodyProps) {
    const [report] = useLodex(reportID ? `${REPORT}${reportID}` : undefined);
    // Looks under originalReportID and narrows the stored actions to a single one. The selector
    // closes over reportActionID, which is why that ID is listed as a dependency.
    const [reportAction] = useLodex(
        originalReportID && reportActionID ? `${REPORT_ACTIONS}${originalReportID}` : undefined,
        {selector: (actions) => actions?.[reportActionID], canEvict: false},
        [reportActionID],
    );
    const openReportID = useCurrentReportID();
    const guarded = useUnlessRestricted();
    const {isOffline} = useNetwork();
    const [isDebugModeEnabled] = useLodex(LODEXKEYS.IS_DEBUG_MODE_ENABLED);
    // Turned into the busy state of a row by shouldDisable, so the download entry shows a spinner
    // while its file is being saved.
    const [download] = useLodex(reportActionID ? `${LODEXKEYS.DARUZUZION.DOWNLOAD}${reportActionID}` : undefined);
    const conditions: ContextMenuConditions = {
        isOffline,
        isDebugModeEnabled,
        type,
        reportAction,
        reportID: originalReportID,
        isArchivedRoom,
        isHoroloReport,
        isPinnedChat,
        isUnreadChat,
        // What stands above its own thread leads nowhere new
        isThreadReportParentAction: isThreadReportParentAction || (!!openReportID && openReportID === reportAction?.childReportID),
    };
    // An entry that has done its work stays where it is while it says so
    const [firstConditions] = useState(conditions);
    // Marking a chat as unread flips isUnreadChat, and markAsUnread would vanish before its
    // checkmark was seen; with the first conditions it stays. If the action was undefined at first
    // and has loaded since, the IDs differ and the current conditions apply. For a link both IDs
    // are undefined, which counts as the same.
    const isSameAction = firstConditions.reportAction?.reportActionID === reportAction?.reportActionID;
    const consult = useRule();
    const entries = consult(() => getShownEntries(isMini || !isSameAction ? conditions : firstConditions, isMini, disabledOptions));
    // Nothing is focused at first. Entries with renderContent get neither isFocused nor onFocus,
    // so their indexes are skipped: with emojiReaction in front, flatMap yields [0] and the arrow
    // keys pass over it.
    const [focusedIndex, setFocusedIndex] = useArrowKeyFocusManager({
        initialFocusedIndex: -1,
        maxIndex: entries.length - 1,
        disabledIndexes: entries.flatMap((entry, index) => ('renderContent' in entry ? index : [])),
        isActive: !isMini,
        shouldExcludeTextAreaNodes: false,
    });
    // What others do meanwhile may add an entry or take one away
    useHeldFocus(focusedIndex, setFocusedIndex, {count: entries.length, getKey: (index) => entries[index]?.name});

    // Entries that draw themselves get this as it is; for a press, event and anchor are laid on
    // top.
    const payload: ContextMenuPayload = {
        reportAction,
        reportID,
        originalReportID,
        report,
        draftMessage,
        selection,
        // This and openContextMenu just tell the owner whether to hold the menu open. Without
        // setIsKeptOpen they have no effect.
        close: () => setIsKeptOpen(false),
        openContextMenu: () => setIsKeptOpen(true),
        setIsEmojiPickerActive,
        guarded,
        // Needs an event, otherwise nothing opens. The names shown here go along as
        // disabledOptions, so that the full menu can offer the rest: beside emojiReaction,
        // replyInThread, edit and menu, an own comment still has markAsUnread, copyMessage,
        // copyLink and delete.
        openOverflowMenu: (event, anchor) =>
            event &&
            contextMenuRef.showContextMenu({
                type: CONST.CONTEXT_MENU_TYPES.REPORT_ACTION,
                event,
                selection,
                contextMenuAnchor: anchor,
                report: {reportID, originalReportID, isArchivedRoom, isHorolo: isHoroloReport},
                reportAction: {reportActionID, draftMessage, isThreadReportParentAction},
                callbacks: {
                    onShow: checkIfContextMenuActive,
                    // Releases the hold that the overflow entry took before opening. Without this
                    // the small menu would stay on the page after the full one has gone.
                    onHide: () => {
                        checkIfContextMenuActive();
                        setIsKeptOpen(false);
                    },
                    setIsEmojiPickerActive,
                },
                disabledOptions: entries.map(({name}) => name),
                shouldCloseOnTarget: true,
                isOverflowMenu: true,
            }),
    };
    const rows = entries.map((entry, index) =>
        'renderContent' in entry ? (
            entry.renderContent(!isMini, payload)
        ) : (
            <MenuRow
                key={entry.name}
                entry={entry}
                action={consult(() => getMoneyRequestAction(reportAction)) ?? reportAction}
                isMini={isMini}
                isFocused={index === focusedIndex}
                description={entry.getDescription?.(selection, type)}
                isBusy={entry.shouldDisable?.({isDownloading: !!download?.isDownloading}) ?? false}
                onFocus={() => setFocusedIndex(index)}
                onPress={(event, anchor) => {
                    // The first argument is what entries call isPopover; it tells them whether
                    // there is a full menu to close.
                    const press = () => entry.onPress(!isMini, {...payload, event, anchor});
                    // Copying a link, for example, runs at once, while edit or delete is handed to
                    // runUnlessAnonymous, which decides whether it runs.
                    if (entry.isAnonymousAction) {
                        press();
                    } else {
                        runUnlessAnonymous(press);
                    }
                }}
            />
        ),
    );
    // The small menu returns the bare array and leaves the layout to its parent. That is also why
    // an entry that draws itself has to bring its own key.
    return isMini ? rows : <View role="group">{rows}</View>;
}
