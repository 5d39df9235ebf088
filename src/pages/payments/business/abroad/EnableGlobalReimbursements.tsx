/*
 * Takes a company through business questions, agreements and a signed form, then sends a single
 * command that enables global reimbursements for one bank account. The exported page reads the
 * accounts, the form's state and the draft from Lodex, and chooses between an empty render, a
 * confirmation, a not-found page and the steps. Steps keeps just the index of the current stage,
 * while the answers live in the draft. Sending does not move the index: the last stage stays until
 * the account itself reports global reimbursements, and the confirmation then takes its place.
 */
import {pick} from 'es-toolkit';
import {useEffect, useState} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import {InteractiveStepWrapper} from '@src/components/forms/InteractiveStepWrapper';
import {QuestionFlow} from '@src/components/forms/Questions';
import {DelegateNoAccessWrapper} from '@src/components/people/DelegateNoAccessWrapper';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {NotFoundPage} from '@src/components/screen/NotFoundPage';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCommandSuccess} from '@src/hooks/payments/useCommandSuccess';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {clearEnableGlobalReimbursements, enableGlobalReimbursementsForUSDBankAccount} from '@src/libs/actions/payments/corpay';
import Navigation from '@src/libs/Navigation/Navigation';
import {canEnableGlobalReimbursements, getFirstFiles} from '@src/libs/payments/foreignAccount';
import type {FormValues} from '@src/types/lodex/Form';
import {AgreementsStep, getAgreements, SignatureStep} from './agreementSteps';
import {askBusinessKindAndVolumes, askRegistrationNumber} from './questions/business';
import {IDS} from './step';
import {usePicklists} from './usePicklists';

const {ENABLE_GLOBAL_REIMBURSEMENTS: FORM_ID, ENABLE_GLOBAL_REIMBURSEMENTS_DRAFT} = LODEXKEYS.FORMS;
const {STEP_NAMES} = CONST.ENABLE_GLOBAL_REIMBURSEMENTS;
const {USD} = CONST.CURRENCY;

interface StepsProps {
    bankAccountID: number;
    country: string;
    draft: FormValues;
    isEnabling: boolean;
}

function Steps({bankAccountID, country, draft, isEnabling}: StepsProps) {
    const {translate} = useLocalize();
    const picklists = usePicklists(country);
    const [stepIndex, setStepIndex] = useState(0);
    // One list serves twice: the flow asks these questions, and enable collects their fields for
    // the request. A question added here is therefore sent as well.
    const questions = [askRegistrationNumber(translate, country), ...askBusinessKindAndVolumes(translate, picklists, USD, false)];
    const frame = {formID: FORM_ID, stepNames: STEP_NAMES, stepIndex};
    const goOn = () => setStepIndex(stepIndex + 1);

    if (stepIndex === 0) {
        return (
            <QuestionFlow
                {...frame}
                headerTitle={translate('businessInfoStep.businessInfoTitle')}
                questions={questions}
                values={draft}
                startFrom={0}
                summary={{title: translate('businessInfoStep.letsDoubleCheck')}}
                onFinished={goOn}
                onBack={() => Navigation.goBack()}
            />
        );
    }
    // The index is 1 or 2 from here on, because 0 has returned above, so going back can't take it
    // below 0.
    const step = {...frame, currency: USD, draft, onBackButtonPress: () => setStepIndex(stepIndex - 1)};
    // Picks just the fields that were asked, so other keys left in the draft are not sent, and
    // adds the agreements as plain booleans. The signed form goes beside inputs, as JSON can't
    // carry a file's contents.
    const enable = () =>
        void enableGlobalReimbursementsForUSDBankAccount({
            inputs: JSON.stringify({
                ...pick(
                    draft,
                    questions.flatMap(({fields}) => fields),
                ),
                ...getAgreements(draft),
            }),
            ...getFirstFiles(draft, [IDS.ACH_AUTHORIZATION_FORM]),
            bankAccountID,
        });
    return stepIndex === 1 ? (
        <AgreementsStep {...step} onSubmit={goOn} />
    ) : (
        <SignatureStep {...step} isLoading={isEnabling} onSubmit={enable} />
    );
}

/** Signs a company with an account in US dollars up with the payment provider, so that the account can pay abroad. */
export default function EnableGlobalReimbursements({route}: {route: {params?: {bankAccountID?: string}}}) {
    const {translate} = useLocalize();
    // Without the parameter this is NaN, which finds no account as a key. The country then falls
    // back to the US, and canEnableGlobalReimbursements is asked about undefined.
    const bankAccountID = Number(route.params?.bankAccountID);
    const [accounts, accountsState] = useLodex(LODEXKEYS.BANK_ACCOUNT_LIST);
    const [form] = useLodex(FORM_ID);
    const [draft = {}, draftState] = useLodex(ENABLE_GLOBAL_REIMBURSEMENTS_DRAFT);
    const isEnabling = !!form?.isEnablingGlobalReimbursements;
    useEffect(() => clearErrors(FORM_ID), []);
    useCommandSuccess(isEnabling, form?.isSuccess, clearEnableGlobalReimbursements);

    const account = accounts?.[bankAccountID];
    const {country = CONST.COUNTRY.US, hasGlobalReimbursements} = account?.accountData?.additionalData ?? {};
    // Both must be there before anything is decided. Without the accounts, an existing one would
    // look missing, and without the draft the questions would start from the empty default instead
    // of the earlier answers.
    if (accountsState.status !== 'loaded' || draftState.status !== 'loaded') {
        return null;
    }
    // Stands before the check below, so an account that already has the feature gets the
    // confirmation whatever that check would say. It also ends the flow when the flag turns true
    // after the command.
    if (hasGlobalReimbursements) {
        const close = () => Navigation.closeRHPFlow();
        return (
            <InteractiveStepWrapper
                wrapperID="GlobalReimbursementsEnabled"
                headerTitle={translate('globalReimbursements.enable')}
                handleBackButtonPress={close}
            >
                <ConfirmationPage
                    animation={LottieAnimations.Fireworks}
                    heading={translate('globalReimbursements.enabled')}
                    description={translate('globalReimbursements.enabledDescription')}
                    buttonText={translate('common.buttonConfirm')}
                    onButtonPress={close}
                />
            </InteractiveStepWrapper>
        );
    }
    if (!canEnableGlobalReimbursements(account)) {
        return <NotFoundPage />;
    }
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={['submitter']}>
            <Steps bankAccountID={bankAccountID} country={country} draft={draft} isEnabling={isEnabling} />
        </DelegateNoAccessWrapper>
    );
}
