import {use} from 'react';
import {LockedAccountContext} from '@src/components/people/LockedAccountModalProvider';

/** Wraps what a locked account may not do, so that it is told instead. */
export function useUnlessLocked() {
    const {isAccountLocked, showLockedAccountModal} = use(LockedAccountContext);
    return (action: () => void) => (isAccountLocked ? showLockedAccountModal : action);
}
