import {useUnlessLocked} from '@src/components/people/useUnlessLocked';
import {useUnlessRestricted} from '@src/components/people/useUnlessRestricted';

/** Wraps what neither a limited delegate nor a locked account may do, so that they are told instead. */
export function useUnlessRefused() {
    const unlessRestricted = useUnlessRestricted();
    const unlessLocked = useUnlessLocked();
    return (action: () => void) => unlessRestricted(unlessLocked(action));
}
