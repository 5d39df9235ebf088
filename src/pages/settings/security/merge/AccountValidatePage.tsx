/*
 * Takes a magic code for the other login, has the user confirm, and then starts the merge. The
 * form only stores the submitted code; a stored code opens the modal, and confirming there calls
 * mergeWithValidateCode. The outcome is read from the account record in the store, not from a
 * return value. Once that record holds a merge or a known refusal, the page gives way to the
 * result page, while other errors stay in the form.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ValidateCodeActionForm} from '@src/components/people/ValidateCodeAction';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {
    clearGetValidateCodeForAccountMerge,
    clearMergeWithValidateCode,
    mergeWithValidateCode,
    requestValidationCodeForAccountMerge,
} from '@src/libs/actions/people/MergeAccounts';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {withAccountGuard} from '@src/components/people/AccountGuard';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {getRefusal} from './results';

/** Proves with a magic code that the other account belongs to the user too, and merges it. */
function AccountValidatePage({route}: PageProps) {
    const {translate, translateHTML, formatPhoneNumber} = useLocalize();
    const [account] = useLodex(LODEXKEYS.ACCOUNT);
    // The submitted code that waits for confirmation. An empty string means that none waits, so
    // this one value also decides whether the modal is visible.
    const [code, setCode] = useState('');
    const {login = ''} = route.params ?? {};
    const {mergeWithValidateCode: merge, getValidateCodeForAccountMerge: request} = account ?? {};
    // An error of the merge itself comes first; an error from requesting the code is used only
    // while the merge has none.
    const errors = isEmptyObject(merge?.errors) ? request?.errors : merge?.errors;
    // Stays undefined while nothing is decided and also for an ordinary error text, which
    // getRefusal does not recognise. In both cases the user remains on this page and can try
    // again.
    const result = merge?.isAccountMerged ? CONST.MERGE_ACCOUNT_RESULTS.SUCCESS : getRefusal(errors);

    // An effect event sees the latest login without making it a dependency, so a change of login
    // alone does not navigate.
    const finish = useEffectEvent(() => {
        if (result) {
            Navigation.goOn(ROUTES.SETTINGS_MERGE_ACCOUNTS_RESULT.getRoute(login, result), {forceReplace: true});
        }
    });
    // Runs on mount as well, so a result that is already in the store leads straight on to the
    // result page.
    useEffect(() => finish(), [result]);

    const shownLogin = formatPhoneNumber(login);
    return (
        <ScreenWrapper testID="AccountValidatePage" includeSafeAreaPaddingBottom>
            <HeaderWithBackButton
                title={translate('mergeAccountsPage.mergeAccount')}
                onBackButtonPress={() => Navigation.goBack(ROUTES.SETTINGS_MERGE_ACCOUNTS)}
            />
            <ValidateCodeActionForm
                shouldSkipInitialValidation
                hasMagicCodeBeenSent={request?.validateCodeResent}
                descriptionPrimary={
                    <RenderHTML html={translateHTML('mergeAccountsPage.accountValidate.enterMagicCode', {login: shownLogin})} />
                }
                descriptionSecondary={
                    <RenderHTML html={translateHTML('mergeAccountsPage.accountValidate.lossOfUnsubmittedData', {login: shownLogin})} />
                }
                sendValidateCode={() => requestValidationCodeForAccountMerge(login, true)}
                clearError={() => {
                    // Both records are cleared because the error shown may come from either.
                    // Clearing the merge alone would let an older request error take its place.
                    clearGetValidateCodeForAccountMerge();
                    clearMergeWithValidateCode();
                }}
                validateError={errors}
                isLoading={merge?.isLoading}
                submitButtonText={translate('mergeAccountsPage.mergeAccount')}
                handleSubmitForm={setCode}
            />
            <ConfirmModal
                danger
                isVisible={!!code}
                title={translate('mergeAccountsPage.mergeAccount')}
                prompt={translate('mergeAccountsPage.accountValidate.confirmMerge')}
                confirmText={translate('mergeAccountsPage.mergeAccount')}
                cancelText={translate('common.cancel')}
                onConfirm={() => {
                    mergeWithValidateCode(login, code);
                    // Emptying the code closes the modal. It also makes a second submit of the
                    // same code a change of state, which opens the modal again.
                    setCode('');
                }}
                onCancel={() => setCode('')}
            />
        </ScreenWrapper>
    );
}

export default withAccountGuard(AccountValidatePage, {isForOwnerOnly: true});
