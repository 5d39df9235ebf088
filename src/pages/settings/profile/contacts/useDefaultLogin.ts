import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getContactMethod} from '@src/libs/people/UserUtils';
import {emailSelector, primaryLoginSelector} from '@src/libs/store/selectors/account';

/** The login by which the account is known, and to which its codes go. */
export function useDefaultLogin(): string {
    const [primaryLogin] = useLodex(LODEXKEYS.ACCOUNT, {selector: primaryLoginSelector});
    const [email] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    return getContactMethod(primaryLogin, email);
}
