import {use} from 'react';
import {ActionListContext} from '@src/components/reports/chatContexts';

/** Moves the list of the chat around. Outside a chat there is nothing to move. */
export function useReportScrollManager() {
    const {flatListRef} = use(ActionListContext);
    return {
        ref: flatListRef,
        /** Stays where it is while a message is being edited, or its field would run away from the caret. */
        scrollToIndex: (index: number, isEditing = false) => {
            if (!isEditing) {
                flatListRef?.current?.scrollToIndex({index});
            }
        },
        scrollToBottom: () => flatListRef?.current?.scrollToOffset({offset: 0, animated: false}),
        scrollToEnd: () => flatListRef?.current?.scrollToEnd({animated: false}),
        scrollToOffset: (offset: number) => flatListRef?.current?.scrollToOffset({offset}),
    };
}
