import CONST from '@src/constants/CONST';
import type {ACHData, BankAccountStep} from '@src/types/lodex/payments/BankAccount';

const {STEP, STATE} = CONST.BANK_ACCOUNT;
const ORDER = Object.values(STEP);

/** The step that can be shown when one is asked for: none beyond what the service has reached, and once the test amounts are sent only the company beside them. */
export function limitStep(step: BankAccountStep, achData: ACHData | undefined): BankAccountStep {
    if (achData?.state === STATE.PENDING && step === STEP.COMPANY) {
        return step;
    }
    if (achData?.state === STATE.PENDING || achData?.state === STATE.LOCKED) {
        return STEP.VALIDATION;
    }
    const reached = achData?.bankAccountID ? (achData.currentStep ?? STEP.REQUESTOR) : STEP.BANK_ACCOUNT;
    // What another admin has said about themself is hidden, and whoever speaks of the owners says first who they are
    const isKnown = !!achData?.isOnfidoSetupComplete && (!!achData.firstName || step !== STEP.BENEFICIAL_OWNERS);
    const furthest = achData?.bankAccountID && !isKnown ? STEP.REQUESTOR : reached;
    return ORDER.indexOf(step) > ORDER.indexOf(furthest) ? furthest : step;
}

/** Where the back button leads from the first screen of a step; null is the page's entry. */
export function getPreviousStep(step: BankAccountStep, achData: ACHData | undefined): BankAccountStep | null {
    const isAtStart = step === STEP.VALIDATION || (step === STEP.REQUESTOR && achData?.state === STATE.VERIFYING);
    return isAtStart ? null : (ORDER[ORDER.indexOf(step) - 1] ?? null);
}
