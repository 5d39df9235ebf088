import type {ReactNode} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import type {PressEvent} from '@src/components/controls/Pressable';
import type {TranslationPath} from '@src/languages/types';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ContextMenuType} from './contextMenuRef';

/** By which it is decided what can be done with something. */
export interface ContextMenuConditions {
    type: ContextMenuType;
    reportAction?: ReportAction;
    /** The report that holds the entry. */
    reportID?: string;
    isArchivedRoom: boolean;
    isHoroloReport: boolean;
    isPinnedChat: boolean;
    isUnreadChat: boolean;
    isOffline?: boolean;
    isDebugModeEnabled?: boolean;
    /** The entry stands above its own thread. */
    isThreadReportParentAction: boolean;
}

export interface ContextMenuPayload {
    reportAction?: ReportAction;
    /** The report in which the entry is shown. */
    reportID?: string;
    /** The report that holds it. */
    originalReportID?: string;
    report?: Report;
    draftMessage?: string;
    selection: string;
    /** Lets the small menu over an entry go. */
    close: () => void;
    /** Keeps it there while something that it has opened is open. */
    openContextMenu: () => void;
    openOverflowMenu: (event: PressEvent | undefined, anchor: HTMLElement | null) => void;
    /** Gives a step that a delegate with limited access may not take, or one that says so. */
    guarded: (step: () => void) => () => void;
    setIsEmojiPickerActive?: (isActive: boolean) => void;
    event?: PressEvent;
    /** The button that was pressed. */
    anchor?: HTMLElement | null;
}

interface ContextMenuEntryBase {
    name: string;
    /** Whether somebody who has not signed in may use it. */
    isAnonymousAction: boolean;
    /** Whether the small menu over an entry has it too. */
    isMini?: boolean;
    shouldShow: (conditions: ContextMenuConditions) => boolean;
}

/** Draws itself. */
export interface ContextMenuContentEntry extends ContextMenuEntryBase {
    renderContent: (isPopover: boolean, payload: ContextMenuPayload) => ReactNode;
}

export interface ContextMenuItemEntry extends ContextMenuEntryBase {
    icon: ImageAsset;
    textTranslateKey: TranslationPath;
    /** Shown for a moment after a press. */
    successIcon?: ImageAsset;
    successTextTranslateKey?: TranslationPath;
    getDescription?: (selection: string, type: ContextMenuType) => string;
    /** While this holds the entry can't be pressed, and shows that it is at work. */
    shouldDisable?: (state: {isDownloading: boolean}) => boolean;
    onPress: (isPopover: boolean, payload: ContextMenuPayload) => void;
}

export type ContextMenuEntry = ContextMenuContentEntry | ContextMenuItemEntry;
