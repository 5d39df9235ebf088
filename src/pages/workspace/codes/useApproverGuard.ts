import {use} from 'react';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {getApproverRule} from '@src/libs/workspaces/PolicyUtils';

/** Whether the user may delete categories or tags. Where one has an approver of its own, a limited delegate is told that they may not. */
export function useApproverGuard(field: 'category' | 'tag') {
    const {policy} = useWorkspace();
    const {isDelegateAccessRestricted, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    return (names: readonly string[]) => {
        const isRefused = isDelegateAccessRestricted && names.some((name) => getApproverRule(policy, field, name));
        if (isRefused) {
            showDelegateNoAccessModal();
        }
        return !isRefused;
    };
}
