import {createContext} from 'react';
import type {RefObject, SyntheticEvent} from 'react';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ListHandle} from '@src/components/lists/FlatList';

/** What the screens of a chat hand down to everything drawn in them. Which report is open tells `useCurrentReportID`. */

/** The entry that a piece of content belongs to. Outside an entry there is none. */
export const ShowContextMenuContext = createContext<{report?: Report; action?: ReportAction}>({});

/** Whether previews open their report in the right-hand pane. */
export const ShouldOpenReportInRHPContext = createContext<{shouldOpenReportInRHP: boolean; onPreviewPressed?: (reportID: string) => void}>({
    shouldOpenReportInRHP: false,
});

/** The list of a chat's entries. */
export const ActionListContext = createContext<{flatListRef: RefObject<ListHandle | null> | null}>({flatListRef: null});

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
