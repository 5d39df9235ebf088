import {use} from 'react';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';

/** Wraps what a limited delegate may not do, so that they are told instead. */
export function useUnlessRestricted() {
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    return (action: () => void) => (isDelegateAccessRestricted ? showDelegateNoAccessModal : action);
}
