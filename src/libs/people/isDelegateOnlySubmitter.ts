import CONST from '@src/constants/CONST';
import type {Account} from '@src/types/lodex/people/Account';

/** Whether whoever acts in this account now may only submit. */
export function isDelegateOnlySubmitter(account: Pick<Account, 'delegatedAccess'> | undefined): boolean {
    const {delegate, delegates = []} = account?.delegatedAccess ?? {};
    return !!delegate && delegates.some(({email, role}) => email === delegate && role === CONST.DELEGATE_ROLE.SUBMITTER);
}
