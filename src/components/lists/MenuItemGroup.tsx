/*
 * Gives the rows inside it one execution guard and one navigation waiter through the context, or
 * an explicit null when the caller turns the guard off.
 */
import type {ReactNode} from 'react';
import {useSingleExecution} from '@src/hooks/timing/useSingleExecution';
import {useWaitForNavigation} from '@src/hooks/navigation/useWaitForNavigation';
import {MenuItemGroupContext} from './MenuItem';

interface MenuItemGroupProps {
    children?: ReactNode;
    shouldUseSingleExecution?: boolean;
}

function GuardedGroup({children}: {children?: ReactNode}) {
    const guard = useSingleExecution();
    const waitForNavigate = useWaitForNavigation();
    return <MenuItemGroupContext value={{...guard, waitForNavigate}}>{children}</MenuItemGroupContext>;
}

/** Lets the rows inside share one guard against double presses. */
export function MenuItemGroup({children, shouldUseSingleExecution = true}: MenuItemGroupProps) {
    if (shouldUseSingleExecution) {
        return <GuardedGroup>{children}</GuardedGroup>;
    }
    // Null also hides the value of an enclosing group, so the rows in here do not pick up its
    // guard.
    return <MenuItemGroupContext value={null}>{children}</MenuItemGroupContext>;
}
