import {createContext} from 'react';
import type {RefObject, SyntheticEvent} from 'react';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ListHandle} from '@src/components/lists/FlatList';

/** What the screens of a chat hand down to everything drawn in them. Which report is open tells `useCurrentReportID`. */

export interface ShowContextMenu {
    anchor: HTMLElement | null;
    onShowContextMenu: (callback: () => void) => void;
    report?: Report;
    isReportArchived: boolean;
    action?: ReportAction;
    transactionThreadReport?: Report;
    checkIfContextMenuActive: () => void;
    isDisabled: boolean;
    shouldDisplayContextMenu: boolean;
}

/** The entry that a piece of content belongs to, and the way to its menu. Outside an entry there is none. */
export const ShowContextMenuContext = createContext<ShowContextMenu>({
    anchor: null,
    onShowContextMenu: (callback) => callback(),
    isReportArchived: false,
    checkIfContextMenuActive: () => {},
    isDisabled: true,
    shouldDisplayContextMenu: true,
});

/** Whether previews open their report in the right-hand pane. */
export const ShouldOpenReportInRHPContext = createContext<{shouldOpenReportInRHP: boolean; onPreviewPressed?: (reportID: string) => void}>({
    shouldOpenReportInRHP: false,
});

export interface ActionList {
    flatListRef: RefObject<ListHandle | null> | null;
    scrollPosition: {offset: number} | null;
    setScrollPosition: (position: {offset: number}) => void;
}

/** The list of a chat's entries. */
export const ActionListContext = createContext<ActionList>({flatListRef: null, scrollPosition: null, setScrollPosition: () => {}});

export interface ReactionList {
    showReactionList: (
        event: SyntheticEvent<HTMLElement> | undefined,
        anchor: HTMLElement,
        emojiName: string,
        reportActionID: string,
    ) => void;
}

/** The list of who has reacted with an emoji. */
export const ReactionListContext = createContext<RefObject<ReactionList | null> | null>(null);
