import {useEffect} from 'react';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {requestValidateCodeAction, resetActionCodeSentState} from '@src/libs/actions/people/UserAccountActions/validateActionCode';

/** What the code forms of cards have in common. A code serves once, so the screen after this one asks for a new one. */
export function useCardMagicCode(
    validateCodeActionErrorField: string,
    text: 'cardPage.enterMagicCode' | 'contacts.enterMagicCode' = 'cardPage.enterMagicCode',
) {
    const {translate, formatPhoneNumber} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    useEffect(() => resetActionCodeSentState, []);
    return {
        title: translate('cardPage.validateCardTitle'),
        descriptionPrimary: translate(text, {contactMethod: formatPhoneNumber(account?.primaryLogin ?? '')}),
        sendValidateCode: requestValidateCodeAction,
        validateCodeActionErrorField,
        isLoading: !!account?.isLoading,
    };
}
