/*
 * Draws the rows of the inbox and leads the keyboard focus through them. The list element is the
 * Tab stop: handleFocus passes the focus on to a row, and handleKeyDown works out the next one
 * from there. Both use goToRow, which scrolls first and then finds the row by its data-report-id.
 * Two refs remember the last focused chat and its place, for coming back to the list and for
 * changes in the data. The scroll offset is saved by route and restored once there are rows.
 */
import {useRoute} from '@react-navigation/core';
import {useEffect, useEffectEvent, useRef} from 'react';
import type {FocusEvent, KeyboardEvent} from 'react';
import {FlatList} from '@src/components/lists/FlatList';
import type {ListHandle} from '@src/components/lists/FlatList';
import {useScrollOffsets} from '@src/hooks/layout/ScrollOffsetContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {CurrentRowContext} from './CurrentRowContext';
import {OptionRowLHNData} from './OptionRowLHNData';
import {useScrollingSignal} from './useScrollingSignal';

interface LHNOptionsListProps {
    /** IDs of the chats, in order. */
    data: readonly string[];
    currentReportID: string;
    onSelectRow: (reportID: string) => void;
    isCompact: boolean;
    /**
     * When true, no row is marked as open. The open chat still serves as an entry point for the
     * keyboard.
     */
    shouldDisableFocusOptions: boolean;
    onFirstItemRendered: () => void;
}

/** A row that was far away takes a few frames to come in. */
const MAX_FRAMES = 10;

/**
 * Looks at once and then again on each of up to ten frames, and gives up quietly if the row has
 * not appeared by then.
 */
function focusRow(list: HTMLElement, reportID: string, frames = MAX_FRAMES) {
    const row = list.querySelector<HTMLElement>(`[data-report-id="${CSS.escape(reportID)}"]`);
    if (row) {
        // The list has already been scrolled to the row, so the browser must not scroll a second
        // time.
        row.focus({preventScroll: true});
    } else if (frames > 0) {
        requestAnimationFrame(() => focusRow(list, reportID, frames - 1));
    }
}

/**
 * An event may start at a text or picture inside a row, so this climbs to the nearest element that
 * carries the ID.
 */
const getReportID = (element: EventTarget) =>
    element instanceof Element ? element.closest<HTMLElement>('[data-report-id]')?.dataset.reportId : undefined;

/** The chats of the inbox. The list is one stop of the Tab key; inside it the arrow keys lead from row to row. */
export function LHNOptionsList({
    data,
    currentReportID,
    onSelectRow,
    isCompact,
    shouldDisableFocusOptions,
    onFirstItemRendered,
}: LHNOptionsListProps) {
    const styles = useThemeStyles();
    const route = useRoute();
    const {getScrollOffset, saveScrollOffset} = useScrollOffsets();
    const signalScrolling = useScrollingSignal();
    const list = useRef<ListHandle>(null);
    // Kept after the focus has left, so that Tab returns to the same chat.
    const lastFocusedID = useRef<string>(undefined);
    // The index of the focused row, or -1 while no row has the focus.
    const focusedPlace = useRef(-1);

    const restoreOffset = useEffectEvent(() => {
        const offset = getScrollOffset(route);
        if (offset) {
            list.current?.scrollToOffset({offset, animated: false});
        }
    });
    const reportFirstRow = useEffectEvent(onFirstItemRendered);
    const hasRows = data.length > 0;
    // Runs when the list goes from empty to filled, not on every change of the data. An empty list
    // has nothing to scroll, so restoring has to wait for rows.
    useEffect(() => {
        if (hasRows) {
            restoreOffset();
            reportFirstRow();
        }
    }, [hasRows]);

    const goToRow = (index: number) => {
        const reportID = data[index];
        const element = list.current?.getElement();
        if (reportID !== undefined && element) {
            // Must come before focusRow, since a row far out of view may have no element yet.
            list.current?.scrollToIndex({index, animated: false, align: 'nearest'});
            focusRow(element, reportID);
        }
    };
    const keepFocus = useEffectEvent(() => {
        if (focusedPlace.current === -1) {
            return;
        }
        const place = data.indexOf(lastFocusedID.current ?? '');
        if (place !== -1) {
            // The chat is still listed but may have moved, so its place is brought up to date.
            focusedPlace.current = place;
        } else if (document.activeElement === document.body) {
            // Acts only if the focus has fallen back to the body, so it isn't taken from another
            // field. If the last of five chats goes, place 4 becomes 3. With no chats left the
            // index is -1 and goToRow does nothing.
            goToRow(Math.min(focusedPlace.current, data.length - 1));
        }
    });
    // A chat may go while its row has the focus. The one that takes its place gets it, or the arrow keys would lead nowhere.
    useEffect(() => keepFocus(), [data]);

    const handleKeyDown = (event: KeyboardEvent<HTMLElement>) => {
        const index = data.indexOf(getReportID(event.target) ?? '');
        const page = Math.floor(event.currentTarget.clientHeight / variables.optionRowHeight);
        const last = data.length - 1;
        const targets: Record<string, number | undefined> = {
            ArrowDown: index + 1,
            ArrowUp: index - 1,
            PageDown: index + page,
            PageUp: index - page,
            Home: 0,
            End: last,
        };
        const target = targets[event.key];
        // Other keys, and combinations with a modifier, are left to the browser and to outer
        // handlers.
        if (target === undefined || event.ctrlKey || event.metaKey || event.altKey || event.shiftKey) {
            return;
        }
        // Otherwise the browser would scroll the list by itself on top of the move.
        event.preventDefault();
        event.stopPropagation();
        // From index 3 with a page of 9, PageUp gives -6, which becomes 0.
        goToRow(Math.min(Math.max(target, 0), last));
    };
    const handleFocus = (event: FocusEvent<HTMLElement>) => {
        if (event.target !== event.currentTarget) {
            lastFocusedID.current = getReportID(event.target);
            focusedPlace.current = data.indexOf(lastFocusedID.current ?? '');
            // While a row has the focus the list is no Tab stop. Otherwise Shift+Tab would land on
            // the list, which would send the focus straight back to a row.
            event.currentTarget.tabIndex = -1;
            return;
        }
        // The last focused chat comes first, then the open one, then the top row. A chat that is
        // no longer listed gives -1 and is passed over.
        const known = [lastFocusedID.current, currentReportID].map((reportID) => data.indexOf(reportID ?? ''));
        goToRow(known.find((index) => index !== -1) ?? 0);
    };

    return (
        <CurrentRowContext value={shouldDisableFocusOptions ? undefined : currentReportID}>
            <FlatList
                ref={list}
                data={data}
                keyExtractor={(reportID) => `report_${reportID}`}
                renderItem={({item}) => <OptionRowLHNData reportID={item} isCompact={isCompact} onSelectRow={onSelectRow} />}
                estimatedItemSize={isCompact ? variables.optionRowHeightCompact : variables.optionRowHeight}
                onScroll={({offset}) => {
                    signalScrolling();
                    saveScrollOffset(route, offset);
                }}
                tabIndex={0}
                onKeyDown={handleKeyDown}
                onFocus={handleFocus}
                onBlur={(event) => {
                    focusedPlace.current = -1;
                    // Moving between rows keeps the focus inside and changes nothing. When it goes
                    // elsewhere, or to no element at all, the list becomes a Tab stop again.
                    if (!event.currentTarget.contains(event.relatedTarget)) {
                        event.currentTarget.tabIndex = 0;
                    }
                }}
                style={styles.flex1}
                contentContainerStyle={styles.pv1}
            />
        </CurrentRowContext>
    );
}
