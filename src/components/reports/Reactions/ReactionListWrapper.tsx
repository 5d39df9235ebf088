/*
 * Renders one reaction popover next to its children and shares the ref to it through context, so
 * that descendants open the same list.
 */
import {useRef} from 'react';
import type {ReactNode} from 'react';
import {ReactionListContext} from '@src/components/reports/chatContexts';
import {PopoverReactionList} from './PopoverReactionList';
import type {PopoverReactionListHandle} from './PopoverReactionList';

/** Gives everything in a chat the list of who reacted. */
export function ReactionListWrapper({children}: {children: ReactNode}) {
    // Null until the popover has mounted, so those who read it from the context have to allow for
    // that.
    const list = useRef<PopoverReactionListHandle>(null);
    return (
        <ReactionListContext value={list}>
            {children}
            <PopoverReactionList ref={list} />
        </ReactionListContext>
    );
}
