import type {Delegate, DelegatedAccess} from '@src/types/lodex/people/Account';

/** Who may act in the account. Somebody whom the service has refused to add stays in the record, and is none of them. */
export function listDelegates(delegatedAccess: DelegatedAccess | undefined): Delegate[] {
    return (delegatedAccess?.delegates ?? []).filter(({pendingAction, isLoading}) => pendingAction !== 'add' || isLoading);
}
