import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {RefObject} from 'react';
import type {ListScrollEvent} from '@src/components/lists/FlatList';
import CONST from '@src/constants/CONST';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {readNewestAction} from '@src/libs/actions/reports/ReportChatActions';

interface ScrollTracking {
    reportID: string;
    /** Pixels between the newest message and what is in view. */
    currentVerticalScrollingOffsetRef: RefObject<number>;
    /** Set when new messages came in that could not count as read yet. */
    readActionSkippedRef: RefObject<boolean>;
    onTrackScrolling: (event: ListScrollEvent) => void;
    /** Where the unread marker stands, or -1. */
    unreadMarkerReportActionIndex: number;
    isInverted: boolean;
}

const {LATEST_MESSAGES_PILL_SCROLL_OFFSET_THRESHOLD: FAR_AWAY} = CONST.REPORT.ACTIONS;

/** Knows when to offer the way to the newest messages, and marks the report read once the user has come to what was new. */
export function useReportUnreadMessageScrollTracking({
    reportID,
    currentVerticalScrollingOffsetRef,
    readActionSkippedRef,
    onTrackScrolling,
    unreadMarkerReportActionIndex,
    isInverted,
}: ScrollTracking) {
    const isFocused = useIsScreenFocused();
    const [isFloatingMessageCounterVisible, setIsFloatingMessageCounterVisible] = useState(false);
    const visible = useRef<{reportID: string; indexes: readonly number[]}>({reportID, indexes: []});

    const compareWithMarker = () => {
        const {indexes} = visible.current;
        if (visible.current.reportID !== reportID || indexes.length === 0) {
            return;
        }
        const hasMarker = unreadMarkerReportActionIndex !== -1;
        const isReached = isInverted
            ? unreadMarkerReportActionIndex >= Math.min(...indexes)
            : unreadMarkerReportActionIndex <= Math.max(...indexes);
        if (hasMarker) {
            setIsFloatingMessageCounterVisible(!isReached);
        }
        if (hasMarker && isReached && readActionSkippedRef.current) {
            readActionSkippedRef.current = false;
            readNewestAction(reportID);
        }
    };
    const handleMarkerMove = useEffectEvent(compareWithMarker);
    useEffect(() => handleMarkerMove(), [unreadMarkerReportActionIndex]);

    return {
        isFloatingMessageCounterVisible,
        setIsFloatingMessageCounterVisible,
        trackVerticalScrolling: (event: ListScrollEvent) => {
            onTrackScrolling(event);
            if (unreadMarkerReportActionIndex !== -1) {
                return;
            }
            const offset = currentVerticalScrollingOffsetRef.current;
            if (offset !== FAR_AWAY) {
                setIsFloatingMessageCounterVisible(offset > FAR_AWAY);
            }
        },
        onViewableItemsChanged: (rows: ReadonlyArray<{index: number}>) => {
            if (isFocused) {
                visible.current = {reportID, indexes: rows.map(({index}) => index)};
                compareWithMarker();
            }
        },
    };
}
