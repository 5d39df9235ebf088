import CONST from '@src/constants/CONST';
import type {ACHData, BankAccount} from '@src/types/lodex/payments/BankAccount';
import type {ValueOf} from '@src/types/utils/ValueOf';

const {STEP} = CONST.NON_USD_BANK_ACCOUNT;
const {STATE, TYPE} = CONST.BANK_ACCOUNT;
const {USD, CAD, AUD} = CONST.CURRENCY;

export type NonUSDStep = ValueOf<typeof STEP>;

/** Direct debits in these currencies need a signed permission. */
export const requiresDocusignStep = (currency: string | undefined) => currency === USD || currency === CAD || currency === AUD;

export const getNonUSDSteps = (currency: string): NonUSDStep[] =>
    Object.values(STEP).filter((step) => step !== STEP.DOCUSIGN || requiresDocusignStep(currency));

/** The first step that the provider has not accepted yet. */
export function getNonUSDStepToContinue(achData: ACHData | undefined, chosenCountry: string): NonUSDStep {
    if (!achData?.bankAccountID) {
        return chosenCountry ? STEP.BANK_INFO : STEP.COUNTRY;
    }
    const {state, corpay} = achData;
    if (state !== STATE.SETUP) {
        return STEP.FINISH;
    }
    if (!corpay?.companyName) {
        return STEP.BUSINESS_INFO;
    }
    if (corpay.anyIndividualOwn25PercentOrMore === undefined) {
        return STEP.BENEFICIAL_OWNER_INFO;
    }
    return corpay.hasAllSigners ? STEP.AGREEMENTS : STEP.SIGNER_INFO;
}

/** Whether it is an open business account in US dollars that does not pay abroad yet. */
export function canEnableGlobalReimbursements(account: Pick<BankAccount, 'accountData'> | undefined): boolean {
    const {type, state, additionalData} = account?.accountData ?? {};
    return (
        type === TYPE.BUSINESS &&
        state === STATE.OPEN &&
        (additionalData?.currency ?? USD) === USD &&
        !additionalData?.hasGlobalReimbursements
    );
}
