import {use} from 'react';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {useUnlessLocked} from '@src/components/people/useUnlessLocked';

/** Wraps what neither a limited delegate nor a locked account may do, so that they are told instead. */
export function useUnlessRefused() {
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const unlessLocked = useUnlessLocked();
    return (action: () => void) => (isDelegateAccessRestricted ? showDelegateNoAccessModal : unlessLocked(action));
}
