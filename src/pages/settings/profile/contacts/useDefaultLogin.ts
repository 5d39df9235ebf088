import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getContactMethod} from '@src/libs/people/UserUtils';

/** The login by which the account is known, and to which its codes go. */
export function useDefaultLogin(): string {
    const [primaryLogin] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.primaryLogin});
    const [email] = useLodex(LODEXKEYS.SESSION, {selector: (session) => session?.email});
    return getContactMethod(primaryLogin, email);
}
