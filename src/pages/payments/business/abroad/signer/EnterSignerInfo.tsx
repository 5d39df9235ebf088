import {useEffect} from 'react';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useLodex} from '@src/hooks/useLodex';
import {clearDraftValues, clearErrors} from '@src/libs/actions/interface/FormActions';
import {clearDirectorInformationRequest} from '@src/libs/actions/payments/corpay';
import Navigation from '@src/libs/Navigation/Navigation';
import {SignerDetails} from './SignerDetails';

const {ENTER_SINGER_INFO_FORM: FORM_ID, ENTER_SINGER_INFO_FORM_DRAFT, REIMBURSEMENT_ACCOUNT_FORM} = LODEXKEYS.FORMS;

interface EnterSignerInfoProps {
    /** A director need not belong to the workspace, so the request names currency and country. */
    route: {params?: Partial<Record<'bankAccountID' | 'currency' | 'country', string>>};
}

/** Where a director who was asked gives their details. */
export default function EnterSignerInfo({route: {params = {}}}: EnterSignerInfoProps) {
    const [form] = useLodex(FORM_ID);
    const [draft = {}, {status}] = useLodex(ENTER_SINGER_INFO_FORM_DRAFT);
    useEffect(() => {
        clearErrors(FORM_ID);
        // A refusal also stands on the set-up's record, where this director would never find it to dismiss it
        return () => clearErrors(REIMBURSEMENT_ACCOUNT_FORM);
    }, []);
    useCommandSuccess(form?.isSavingSignerInformation, form?.isSuccess, () => {
        clearDirectorInformationRequest();
        Navigation.closeRHPFlow();
        clearDraftValues(FORM_ID);
    });

    const {currency, country} = params;
    const bankAccountID = Number(params.bankAccountID);
    if (!bankAccountID || !currency || !country) {
        return <NotFoundPage />;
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
