/*
 * Serves a director who gives their details apart from the company's set-up. The page takes the
 * account from the route, and currency and country from the route or from the request found in the
 * chats; from these it shows a loading, not-found, finished or form screen. SignerDetails asks and
 * sends, and the flags on this form's record then tell the page when to close and clean up.
 */
import {useEffect} from 'react';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {clearDraftValues, clearErrors} from '@src/libs/actions/interface/FormActions';
import {clearDirectorInformationRequest} from '@src/libs/actions/payments/corpay';
import Navigation from '@src/libs/Navigation/Navigation';
import {getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import type {ReportActions} from '@src/types/lodex/reports/ReportAction';
import {SignerDetails} from './SignerDetails';

const {ENTER_SINGER_INFO_FORM: FORM_ID, ENTER_SINGER_INFO_FORM_DRAFT, REIMBURSEMENT_ACCOUNT_FORM} = LODEXKEYS.FORMS;

/** The entry in a chat that asks for the details of an account's director. An open one comes before those that are done with. */
function findRequest(chats: Record<string, ReportActions | undefined> | undefined, bankAccountID: string | undefined) {
    // Puts the entries of all chats into one list, since the request may stand in any of them,
    // then keeps those of the right type and account.
    const requests = Object.values(chats ?? {})
        .flatMap((entries) => Object.values(entries ?? {}))
        .filter((entry) => isActionOfType(entry, CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED))
        .map(getOriginalMessage)
        .filter((request) => request?.bankAccountID === bankAccountID);
    // With a completed and an open request for one account, the open one is returned whatever
    // their order. If all are completed it is the first of them, and without a match it is
    // undefined.
    return requests.find((request) => !request?.completed) ?? requests[0];
}

interface EnterSignerInfoProps {
    /** A director need not belong to the workspace, so the address or the request in the chat names currency and country. */
    route: {params?: Partial<Record<'bankAccountID' | 'currency' | 'country', string>>};
}

/** Where a director who was asked gives their details. */
export default function EnterSignerInfo({route: {params = {}}}: EnterSignerInfoProps) {
    const {translate} = useLocalize();
    const {CheckmarkCircle} = useMemoizedLazyIllustrations(['CheckmarkCircle']);
    const [form] = useLodex(FORM_ID);
    // The status tells when the draft has been read. The form waits for 'loaded' below, as it
    // would otherwise start from empty answers.
    const [draft = {}, {status}] = useLodex(ENTER_SINGER_INFO_FORM_DRAFT);
    // The empty dependency list ties this to opening and leaving the page, so an error that
    // arrives in between stays visible.
    useEffect(() => {
        clearErrors(FORM_ID);
        // A refusal also stands on the set-up's record, where this director would never find it to dismiss it
        return () => clearErrors(REIMBURSEMENT_ACCOUNT_FORM);
    }, []);
    // The draft is cleared last, so that the form isn't emptied before the closing has been set
    // off.
    useCommandSuccess(form?.isSavingSignerInformation, form?.isSuccess, () => {
        clearDirectorInformationRequest();
        Navigation.closeRHPFlow();
        clearDraftValues(FORM_ID);
    });

    // Counts as loading until a value is known, so that a request which hasn't arrived yet doesn't
    // lead to the not-found page.
    const [isLoadingReportData = true] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    // The selector uses the account's id, so the id is listed as a dependency; a changed id then
    // gets its own request.
    const [request] = useLodex(LODEXKEYS.DARUZUZION.REPORT_ACTIONS, {selector: (chats) => findRequest(chats, params.bankAccountID)}, [
        params.bankAccountID,
    ]);
    // What the route names wins; the request fills in only what is undefined there.
    const {currency = request?.currency, country = request?.country} = params;
    const bankAccountID = Number(params.bankAccountID);
    // One falsy test covers several bad ids: a missing one or a text such as "abc" becomes NaN,
    // and an empty text becomes 0. The hooks stand above this point because an early return must
    // not change how many of them run.
    if (!bankAccountID || !currency || !country) {
        return isLoadingReportData ? <FullScreenLoadingIndicator /> : <NotFoundPage />;
    }
    // During a save the form stays, even if the request is marked as completed before the command
    // has ended.
    if (request?.completed && !form?.isSavingSignerInformation) {
        return (
            <InteractiveStepWrapper
                wrapperID="EnterSignerInfo"
                headerTitle={translate('signerInfoStep.signerInfo')}
                handleBackButtonPress={() => Navigation.goBack()}
            >
                <ConfirmationPage illustration={CheckmarkCircle} heading={translate('signerInfoStep.thisStep')} />
            </InteractiveStepWrapper>
        );
    }
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={['submitter']}>
            {status === 'loaded' && (
                <SignerDetails
                    formID={FORM_ID}
                    bankAccountID={bankAccountID}
                    currency={currency}
                    country={country}
                    draft={draft}
                    isSaving={!!form?.isSavingSignerInformation}
                    onBack={() => Navigation.goBack()}
                />
            )}
        </DelegateNoAccessWrapper>
    );
}
