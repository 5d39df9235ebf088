import type {ComponentType} from 'react';
import {VerifyAccountPageBase} from '@src/components/people/VerifyAccount';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {isUserValidatedSelector} from '@src/libs/store/selectors/account';

/** Asks for a magic code first where a page for validated accounts was opened by its address or from a chat. */
export function withValidatedAccount(Page: ComponentType) {
    return function ValidatedPage() {
        const [isValidated, {status}] = useLodex(LODEXKEYS.ACCOUNT, {selector: isUserValidatedSelector});
        if (status !== 'loaded') {
            return null;
        }
        return isValidated ? <Page /> : <VerifyAccountPageBase />;
    };
}
