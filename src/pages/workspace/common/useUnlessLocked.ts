import {use} from 'react';

/** Wraps what a locked account may not do, so that it is told instead. */
export function useUnlessLocked() {
    const {isAccountLocked, showLockedAccountModal} = use(LockedAccountContext);
    return (action: () => void) => (isAccountLocked ? showLockedAccountModal : action);
}
