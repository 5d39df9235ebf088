/*
 * Shows the step where a magic code is entered, shared by adding a delegate and by changing a
 * delegate's role. The delegate's entry and the errors for this login are read from the account in
 * the store on each render, so submitting only hands the code to the caller's onSubmit and the
 * outcome comes back through the store. Once the entry satisfies isDone and has no errors, an
 * effect leads back to the security settings.
 */
import {useEffect, useEffectEvent} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ValidateCodeActionContent} from '@src/components/people/ValidateCodeAction';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearDelegateErrorsByField, openSecuritySettingsPage} from '@src/libs/actions/people/Delegate';
import {requestValidateCodeAction, resetActionCodeSentState} from '@src/libs/actions/people/UserAccountActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {emailSelector} from '@src/libs/store/selectors/account';
import type {Delegate, DelegatedAccess} from '@src/types/lodex/people/Account';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

interface DelegateMagicCodePageProps {
    login: string;
    /**
     * Selects the errors that are shown, the field that clearError resets and the wording of the
     * description, so it has to match the change that onSubmit makes.
     */
    errorField: 'addDelegate' | 'updateDelegateRole';
    /** Whether the change has arrived, as far as the delegate's entry tells. */
    isDone: (delegate: Delegate) => boolean;
    onSubmit: (validateCode: string, delegatedAccess: DelegatedAccess) => void;
    /**
     * Gets undefined as long as no entry in the list has exactly this login.
     */
    getBackTo: (delegate: Delegate | undefined) => string;
}

/** Asks the owner for a magic code before somebody else may do more in the account. Leaves by itself once that is so. */
export function DelegateMagicCodePage({login, errorField, isDone, onSubmit, getBackTo}: DelegateMagicCodePageProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    const [email = ''] = useLodex(LODEXKEYS.SESSION, {selector: emailSelector});
    const [request] = useLodex(LODEXKEYS.VALIDATE_ACTION_CODE);
    const delegatedAccess = account?.delegatedAccess ?? {};
    const delegate = delegatedAccess.delegates?.find((entry) => entry.email === login);
    const errors = delegatedAccess.errorFields?.[errorField]?.[login];
    // A missing entry counts as not arrived, and an error keeps the page open even if the entry
    // already looks done.
    const hasArrived = !!delegate && isDone(delegate) && isEmptyObject(errors ?? {});

    // An effect event, so the effect below can call it while depending on hasArrived alone.
    const leave = useEffectEvent(() => {
        // The service may know the person by another login than the one that was typed, and has them in the list already
        openSecuritySettingsPage();
        Navigation.goBack(ROUTES.SETTINGS_SECURITY);
    });
    useEffect(() => {
        if (hasArrived) {
            leave();
        }
    }, [hasArrived]);
    // The function is returned, not called: React runs it as the cleanup when the page unmounts,
    // and nothing happens on mount.
    useEffect(() => resetActionCodeSentState, []);

    const clearError = () => {
        if (!isEmptyObject(errors ?? {}) || !isEmptyObject(request?.errorFields ?? {})) {
            clearDelegateErrorsByField({email: login, fieldName: errorField, delegatedAccess});
        }
    };
    return (
        <ValidateCodeActionContent
            title={translate('delegate.makeSureItIsYou')}
            descriptionPrimary={translate(errorField === 'addDelegate' ? 'delegate.enterMagicCode' : 'delegate.enterMagicCodeUpdate', {
                contactMethod: formatPhoneNumber(account?.primaryLogin ?? email),
            })}
            sendValidateCode={requestValidateCodeAction}
            validateCodeActionErrorField={errorField}
            handleSubmitForm={(code) => onSubmit(code, delegatedAccess)}
            validateError={errors}
            clearError={clearError}
            isLoading={account?.isLoading}
            onClose={() => Navigation.goBack(getBackTo(delegate))}
        />
    );
}
