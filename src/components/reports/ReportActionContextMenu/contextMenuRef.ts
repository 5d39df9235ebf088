import type {SyntheticEvent} from 'react';
import type CONST from '@src/constants/CONST';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** The one menu of messages, links and chats, which anything on the page may open. */

export type ContextMenuType = ValueOf<typeof CONST.CONTEXT_MENU_TYPES>;

export interface ShowContextMenuRequest {
    type: ContextMenuType;
    event: SyntheticEvent<HTMLElement> | globalThis.MouseEvent;
    /** The text that was selected; for links, the address. */
    selection: string;
    contextMenuAnchor?: HTMLElement | null;
    report?: {
        reportID?: string;
        originalReportID?: string;
        isArchivedRoom?: boolean;
        isHorolo?: boolean;
        isPinnedChat?: boolean;
        isUnreadChat?: boolean;
    };
    reportAction?: {reportActionID?: string; draftMessage?: string; isThreadReportParentAction?: boolean};
    callbacks?: {onShow?: () => void; onHide?: () => void; setIsEmojiPickerActive?: (isActive: boolean) => void};
    /** Names of entries that are shown elsewhere already. */
    disabledOptions?: readonly string[];
    /** Whether what was pressed closes the menu when it is pressed again. */
    shouldCloseOnTarget?: boolean;
    isOverflowMenu?: boolean;
    withoutOverlay?: boolean;
}

export interface HideContextMenuOptions {
    onHide?: () => void;
}

export interface ContextMenuInstance {
    /** Tells one opening from the next; empty while closed. */
    instanceIDRef: {current: string};
    showContextMenu: (request: ShowContextMenuRequest) => void;
    hideContextMenu: (options?: HideContextMenuOptions) => void;
    showDeleteModal: (
        reportID: string,
        reportAction: ReportAction,
        shouldSetModalVisibility?: boolean,
        onConfirm?: () => void,
        onCancel?: () => void,
    ) => void;
    hideDeleteModal: () => void;
    isActiveReportAction: (reportActionID: string) => boolean;
    clearActiveReportAction: () => void;
    /** What the menu was opened for, also after it has gone. */
    getAnchor: () => HTMLElement | null;
    composerToRefocusOnCloseEmojiPicker?: 'main' | 'edit';
}

/** Long enough to see that something was copied. */
const HIDE_DELAY = 800;

const mounted: {instance: ContextMenuInstance | null} = {instance: null};

function hideContextMenu(shouldDelay = false, onHideCallback: () => void = () => {}, options: HideContextMenuOptions = {}) {
    const {instance} = mounted;
    if (!instance) {
        return;
    }
    const hide = () => mounted.instance?.hideContextMenu({...options, onHide: onHideCallback});
    if (!shouldDelay) {
        hide();
        return;
    }
    const shownID = instance.instanceIDRef.current;
    setTimeout(() => {
        if (shownID === mounted.instance?.instanceIDRef.current) {
            hide();
        }
    }, HIDE_DELAY);
}

function showContextMenu(request: ShowContextMenuRequest) {
    const show = () => mounted.instance?.showContextMenu(request);
    if (mounted.instance?.instanceIDRef.current) {
        hideContextMenu(false, show);
    } else {
        show();
    }
}

/** Everything here may be called before the menu is on the page, and does nothing then. */
export const contextMenuRef = {
    setInstance: (instance: ContextMenuInstance | null) => {
        mounted.instance = instance;
    },
    showContextMenu,
    hideContextMenu,
    showDeleteModal: (
        reportID: string | undefined,
        ...rest: Parameters<ContextMenuInstance['showDeleteModal']> extends [string, ...infer Rest] ? Rest : never
    ) => {
        if (reportID) {
            mounted.instance?.showDeleteModal(reportID, ...rest);
        }
    },
    hideDeleteModal: () => mounted.instance?.hideDeleteModal(),
    isActiveReportAction: (reportActionID: string) => mounted.instance?.isActiveReportAction(reportActionID) ?? false,
    clearActiveReportAction: () => mounted.instance?.clearActiveReportAction(),
    getAnchor: () => mounted.instance?.getAnchor() ?? null,
    get composerToRefocusOnCloseEmojiPicker() {
        return mounted.instance?.composerToRefocusOnCloseEmojiPicker;
    },
};
