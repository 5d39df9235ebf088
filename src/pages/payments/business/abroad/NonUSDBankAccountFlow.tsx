/*
 * Leads through the steps of a bank account in a foreign currency, one page at a time. The step
 * state is undefined at first, which shows the entry point; from there the user continues at the
 * step worked out from the account and the draft, or starts with the country. After that, the step
 * list for the currency gives the neighbours for back and submit, and the pages share the same
 * account and draft. Finish is shown either on reaching it or when the saved data already leads
 * there.
 */
import {useState} from 'react';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {clearErrors} from '@src/libs/actions/interface/FormActions';
import {getNonUSDSteps, getNonUSDStepToContinue, requiresDocusignStep} from '@src/libs/payments/foreignAccount';
import type {NonUSDStep} from '@src/libs/payments/foreignAccount';
import {getAccountCountries} from '@src/libs/payments/getAccountCountries';
import {hasInProgressVBBA} from '@src/libs/payments/ReimbursementAccountStepUtils';
import type {ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';
import {CountryFullStep} from '../CountryFullStep';
import {VerifiedBankAccountFlowEntryPoint} from '../VerifiedBankAccountFlowEntryPoint';
import {Agreements, Docusign} from './Agreements';
import {BankInfo} from './BankInfo';
import {BusinessInfo} from './BusinessInfo';
import {Finish} from './Finish';
import {BeneficialOwnerInfo} from './owners/BeneficialOwnerInfo';
import {SignerInfo} from './signer/SignerInfo';
import {FORM_ID} from './step';

const {STEP, STEP_NAMES, STEP_NAMES_WITH_DOCUSIGN} = CONST.NON_USD_BANK_ACCOUNT;

/**
 * Country and finish have no entry because both return before the lookup. A step added to the list
 * needs a page here or a branch of its own.
 */
const PAGES = {
    [STEP.BANK_INFO]: BankInfo,
    [STEP.BUSINESS_INFO]: BusinessInfo,
    [STEP.BENEFICIAL_OWNER_INFO]: BeneficialOwnerInfo,
    [STEP.SIGNER_INFO]: SignerInfo,
    [STEP.AGREEMENTS]: Agreements,
    [STEP.DOCUSIGN]: Docusign,
};

interface NonUSDBankAccountFlowProps {
    policyID: string;
    currency: string;
    account: ReimbursementAccount;
    onClose: () => void;
}

/** Sets up a workspace's bank account with the payment provider, in any currency but the US dollar. */
export function NonUSDBankAccountFlow({policyID, currency, account, onClose}: NonUSDBankAccountFlowProps) {
    const [draft = {}, {status}] = useLodex(LODEXKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const [step, setStep] = useState<NonUSDStep>();
    const {achData} = account;
    // The draft may be from before another admin changed the currency
    const chosenCountry =
        getAccountCountries(currency).find((code) => code === draft[REIMBURSEMENT_ACCOUNT_INPUT_IDS.ADDITIONAL_DATA.COUNTRY]) ?? '';
    // Worked out again on each render from the saved data, but it only steers the flow while no
    // step has been picked. Later changes to the account therefore don't pull the user out of the
    // current step.
    const openStep = getNonUSDStepToContinue(achData, chosenCountry);

    // Until the draft is loaded its default is empty, so the chosen country would be missing and
    // the wrong step could be offered.
    if (status !== 'loaded') {
        return null;
    }
    // The last step stays until it has seen its own success
    if (step === STEP.FINISH || (openStep === STEP.FINISH && !step)) {
        return <Finish policyID={policyID} onClose={onClose} />;
    }
    if (!step) {
        const begin = (first: NonUSDStep) => {
            // A refused restart is no error of the step
            clearErrors(FORM_ID);
            setStep(first);
        };
        // Without progress there is no onContinue at all. When no valid country was chosen, the
        // check gets the empty string in place of a step.
        return (
            <VerifiedBankAccountFlowEntryPoint
                currency={currency}
                onContinue={hasInProgressVBBA(achData, true, chosenCountry && openStep) ? () => begin(openStep) : undefined}
                onStart={() => begin(STEP.COUNTRY)}
                onBackButtonPress={onClose}
            />
        );
    }

    // Back and submit move by one place in this list: from index 2 they lead to 1 and 3. At index
    // 0, back reads place -1, which is undefined, and so returns to the entry point.
    const steps = getNonUSDSteps(currency);
    const stepIndex = steps.indexOf(step);
    const shared = {
        policyID,
        stepNames: requiresDocusignStep(currency) ? STEP_NAMES_WITH_DOCUSIGN : STEP_NAMES,
        onBackButtonPress: () => setStep(steps[stepIndex - 1]),
        onSubmit: () => setStep(steps[stepIndex + 1]),
    };
    if (step === STEP.COUNTRY) {
        return <CountryFullStep {...shared} />;
    }
    const Page = PAGES[step];
    return (
        <Page
            {...shared}
            policyCurrency={currency}
            // A country that was only chosen counts once the provider has an account there
            country={(step === STEP.BANK_INFO && chosenCountry) || (achData?.country ?? '')}
            bankAccountID={achData?.bankAccountID ?? CONST.DEFAULT_NUMBER_ID}
            account={account}
            draft={draft}
            stepIndex={stepIndex}
        />
    );
}
