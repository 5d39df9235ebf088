/*
 * Holds the state of one shared popover menu and one deletion dialog, and registers an instance
 * with contextMenuRef through which other code drives them. Opening measures a position, which may
 * take a while, then stores the request and shows the popover. Closing first hides the popover and
 * runs the waiting callbacks only when it has gone. The instance ID ties the two together: a new
 * opening or a closing changes it, and an older opening that is still measuring then gives up. The
 * deletion dialog has its own state and does not depend on the menu being open.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {PopoverWithMeasuredContent} from '@src/components/layers/Popover';
import type {AnchorAlignment, AnchorPosition} from '@src/components/layers/Popover';
import {useCloseOnLeaving} from '@src/hooks/navigation/useCloseOnLeaving';
import {useLocalize} from '@src/hooks/useLocalize';
import {onSignOut} from '@src/libs/actions/people/Session';
import {calculateAnchorPosition} from '@src/libs/platform/calculateAnchorPosition';
import {ComposerFocusManager} from '@src/libs/focus/ComposerFocusManager';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {deleteEntry, getMoneyRequestAction} from './moneyEntries';
import {contextMenuRef} from './contextMenuRef';
import type {ContextMenuInstance, ShowContextMenuRequest} from './contextMenuRef';
import {ReportActionContextMenuBody} from './ReportActionContextMenuBody';

interface OpenMenu extends ShowContextMenuRequest {
    /**
     * Also the key of the menu's body, so another opening mounts a fresh body even for the same
     * entry.
     */
    id: string;
    anchorPosition: AnchorPosition;
    anchorDimensions: {width: number; height: number};
    anchorAlignment: AnchorAlignment;
}

interface DeletionRequest {
    reportID: string;
    reportAction: ReportAction;
    /** What the question calls it by. */
    subject: ReportAction;
    onConfirm?: () => void;
    onCancel?: () => void;
}

/**
 * A pointer is a point, so the popover has no anchor box to keep clear of.
 */
const NO_SIZE = {width: 0, height: 0};
const BELOW_RIGHT_OF_POINTER: AnchorAlignment = {horizontal: 'left', vertical: 'top'};
const ABOVE_ANCHOR: AnchorAlignment = {horizontal: 'right', vertical: 'bottom'};

/**
 * Takes both React events, which wrap the native one, and native events. An event without page
 * coordinates gives 0 and 0, which the opening code reads as "no pointer".
 */
function getPointer(event: ShowContextMenuRequest['event']) {
    const {pageX = 0, pageY = 0} = 'nativeEvent' in event ? (event.nativeEvent as Partial<MouseEvent>) : event;
    return {horizontal: pageX, vertical: pageY};
}

function getFocusedComposer() {
    if (ComposerFocusManager.isFocused()) {
        return 'main' as const;
    }
    return ComposerFocusManager.isEditFocused() ? ('edit' as const) : undefined;
}

/** The one menu that entries, links and chats open, and the question before something is deleted. Mounted once for the client. */
export function PopoverReportActionContextMenu() {
    const {translate} = useLocalize();
    const [menu, setMenu] = useState<OpenMenu>();
    const [isVisible, setIsVisible] = useState(false);
    const [deletion, setDeletion] = useState<DeletionRequest>();
    const [isDeletionVisible, setIsDeletionVisible] = useState(false);
    const openings = useRef(0);
    /** The entry whose menu is open, known before the menu is drawn. */
    const activeActionID = useRef<string>(undefined);
    // Waits for the popover to finish leaving. Entries may be undefined, since a menu need not
    // have an onHide.
    const afterHide = useRef<Array<(() => void) | undefined>>([]);

    const finishHiding = () => {
        // The list is emptied before the callbacks run, so one that closes or opens a menu again
        // adds to a new list and none runs twice.
        const callbacks = afterHide.current;
        afterHide.current = [];
        callbacks.forEach((callback) => callback?.());
    };
    const show = useEffectEvent(async (request: ShowContextMenuRequest, instance: ContextMenuInstance) => {
        // Read before the menu opens, as the menu may take the focus away from the composer.
        instance.composerToRefocusOnCloseEmojiPicker = getFocusedComposer();
        const {event, contextMenuAnchor = null, isOverflowMenu = false, callbacks} = request;
        const pointer = getPointer(event);
        // A press from the keyboard has no pointer position, so coordinates 0 and 0 with an anchor
        // place the menu at the anchor. With 300 and 0 it opens at the pointer, unless it is an
        // overflow menu.
        const isBesideAnchor = isOverflowMenu || (!!contextMenuAnchor && !pointer.horizontal && !pointer.vertical);
        openings.current += 1;
        // The ID is claimed before the wait below. If opening 1 is still measuring when opening 2
        // claims "2", opening 1 finds "2" instead of "1" and stops. Closing sets an empty ID,
        // which stops it in the same way.
        const id = String(openings.current);
        instance.instanceIDRef.current = id;
        const {horizontal, vertical, ...size} = isBesideAnchor
            ? await calculateAnchorPosition(contextMenuAnchor)
            : {...pointer, ...NO_SIZE};
        if (instance.instanceIDRef.current !== id) {
            return;
        }
        // Set only after the check, so an opening that was overtaken does not change which entry
        // counts as active.
        activeActionID.current = request.reportAction?.reportActionID;
        // A right click elsewhere opens this one while the last is still leaving, which then never tells its entry that it has gone
        finishHiding();
        setMenu({
            ...request,
            id,
            anchorPosition: {horizontal, vertical},
            anchorDimensions: size,
            anchorAlignment: isBesideAnchor ? ABOVE_ANCHOR : BELOW_RIGHT_OF_POINTER,
        });
        setIsVisible(true);
        callbacks?.onShow?.();
    });
    // As an effect event it sees the latest state, although the instance that calls it is built
    // once.
    const hide = useEffectEvent((onHide: () => void) => {
        // With nothing on screen no hide event would follow, so the callback runs at once instead
        // of waiting in the list.
        if (!isVisible) {
            onHide();
            return;
        }
        // The menu's own onHide goes before the caller's. The menu state itself stays, so the
        // popover keeps its content while it leaves.
        afterHide.current.push(menu?.callbacks?.onHide, onHide);
        setIsVisible(false);
    });

    const getAnchor = useEffectEvent(() => menu?.contextMenuAnchor ?? null);

    // Made once and kept for the life of the component. The empty functions hold the place of
    // those that need effect events, which the effect below supplies.
    const [instance] = useState<ContextMenuInstance>(() => ({
        instanceIDRef: {current: ''},
        showContextMenu: () => {},
        hideContextMenu: () => {},
        showDeleteModal: (reportID, reportAction, _shouldSetModalVisibility, onConfirm, onCancel) => {
            // The deletion gets the entry itself, while the question may name the money request
            // found in it.
            setDeletion({reportID, reportAction, subject: getMoneyRequestAction(reportAction) ?? reportAction, onConfirm, onCancel});
            setIsDeletionVisible(true);
        },
        // Closes the question without an answer: neither onConfirm nor onCancel runs.
        hideDeleteModal: () => setIsDeletionVisible(false),
        isActiveReportAction: () => false,
        clearActiveReportAction: () => setMenu(undefined),
        getAnchor: () => null,
    }));
    useEffect(() => {
        // The copy shares the instanceIDRef object with the first instance. Opening is given this
        // copy, so the composer to refocus is recorded on the object that contextMenuRef holds.
        const mounted: ContextMenuInstance = {
            ...instance,
            showContextMenu: (request) => void show(request, mounted),
            hideContextMenu: (options) => {
                // Cleared before hiding, so the entry stops counting as active at once and not
                // only when the popover has left.
                mounted.instanceIDRef.current = '';
                hide(options?.onHide ?? (() => {}));
            },
            isActiveReportAction: (reportActionID) => !!mounted.instanceIDRef.current && activeActionID.current === reportActionID,
            getAnchor: () => getAnchor(),
        };
        contextMenuRef.setInstance(mounted);
        return () => contextMenuRef.setInstance(null);
    }, [instance]);

    useEffect(() => onSignOut(() => contextMenuRef.hideContextMenu()), []);
    useCloseOnLeaving(isVisible, () => contextMenuRef.hideContextMenu());

    const answer = (isConfirmed: boolean) => {
        // Only the visibility changes; the request stays, so the title and prompt keep their
        // subject while the dialog closes.
        setIsDeletionVisible(false);
        if (!isConfirmed) {
            deletion?.onCancel?.();
            return;
        }
        if (deletion) {
            // The deletion is started before onConfirm, so the caller's follow-up comes after it.
            deleteEntry(deletion.reportAction, deletion.reportID);
            deletion.onConfirm?.();
        }
    };
    return (
        <>
            {!!menu && (
                <PopoverWithMeasuredContent
                    isVisible={isVisible}
                    onClose={() => contextMenuRef.hideContextMenu()}
                    onModalHide={finishHiding}
                    anchorPosition={menu.anchorPosition}
                    anchorDimensions={menu.anchorDimensions}
                    anchorAlignment={menu.anchorAlignment}
                    shouldSwitchPositionIfOverflow
                    shouldSetModalVisibility={false}
                    withoutOverlay={menu.withoutOverlay ?? true}
                    accessibilityLabel={translate('reportActionContextMenu.menu')}
                >
                    <ReportActionContextMenuBody
                        key={menu.id}
                        type={menu.type}
                        reportID={menu.report?.reportID}
                        originalReportID={menu.report?.originalReportID}
                        reportActionID={menu.reportAction?.reportActionID}
                        selection={menu.selection}
                        draftMessage={menu.reportAction?.draftMessage}
                        isArchivedRoom={menu.report?.isArchivedRoom}
                        isHoroloReport={menu.report?.isHorolo}
                        isPinnedChat={menu.report?.isPinnedChat}
                        isUnreadChat={menu.report?.isUnreadChat}
                        isThreadReportParentAction={menu.reportAction?.isThreadReportParentAction}
                        disabledOptions={menu.disabledOptions}
                        setIsEmojiPickerActive={menu.callbacks?.setIsEmojiPickerActive}
                    />
                </PopoverWithMeasuredContent>
            )}
            <ConfirmModal
                isVisible={isDeletionVisible}
                title={translate('reportActionContextMenu.deleteAction', {action: deletion?.subject})}
                prompt={translate('reportActionContextMenu.deleteConfirmation', {action: deletion?.subject})}
                confirmText={translate('common.delete')}
                cancelText={translate('common.cancel')}
                danger
                shouldHandleNavigationBack
                onConfirm={() => answer(true)}
                onCancel={() => answer(false)}
            />
        </>
    );
}
