import CONST from '@src/constants/CONST';
import type {ACHData, BankAccountStep, ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';

const {STEP, STATE} = CONST.BANK_ACCOUNT;

/** The last segment of the address of each step of a business account. */
const REIMBURSEMENT_ACCOUNT_ROUTE_NAMES = {
    COMPANY: 'company',
    PERSONAL_INFORMATION: 'personal-information',
    BENEFICIAL_OWNERS: 'beneficial-owners',
    CONTRACT: 'contract',
    VALIDATE: 'validate',
    ENABLE: 'enable',
    NEW: 'new',
} as const;

const ROUTE_OF_STEP: Record<string, string | undefined> = {
    [STEP.COMPANY]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.COMPANY,
    [STEP.REQUESTOR]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.PERSONAL_INFORMATION,
    [STEP.BENEFICIAL_OWNERS]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.BENEFICIAL_OWNERS,
    [STEP.ACH_CONTRACT]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.CONTRACT,
    [STEP.VALIDATION]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.VALIDATE,
    [STEP.ENABLE]: REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.ENABLE,
};

export const getRouteForCurrentStep = (step: string | undefined) => ROUTE_OF_STEP[step ?? ''] ?? REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.NEW;

export function hasInProgressUSDVBBA(achData: ACHData | undefined): boolean {
    return !!achData?.bankAccountID && !!achData.state && achData.state !== STATE.OPEN && achData.state !== STATE.LOCKED;
}

/** `currentStep` is the step of the flow for other currencies; only the empty text says that there is none. */
export function hasInProgressVBBA(achData: ACHData | undefined, isNonUSDWorkspace: boolean, currentStep?: string): boolean {
    return isNonUSDWorkspace ? (!!achData?.bankAccountID && !!achData.created) || currentStep !== '' : hasInProgressUSDVBBA(achData);
}

/** The step that an address names; the empty text when it names none. */
export function getStepToOpenFromRouteParams(route: {params?: {stepToOpen?: string}}, skipCountryStep: boolean): BankAccountStep | '' {
    const segment = route.params?.stepToOpen;
    if (segment === REIMBURSEMENT_ACCOUNT_ROUTE_NAMES.NEW) {
        return skipCountryStep ? STEP.BANK_ACCOUNT : STEP.COUNTRY;
    }
    return Object.values(STEP).find((step) => !!segment && ROUTE_OF_STEP[step] === segment) ?? '';
}

/** What each of some inputs holds: what was typed, else what the service knows, else the empty text. */
export function getSubStepValues(
    inputIDs: Readonly<Record<string, string>> | readonly string[],
    draft: Readonly<Record<string, unknown>> | undefined,
    account: ReimbursementAccount | undefined,
): Record<string, unknown> {
    return Object.fromEntries(Object.values(inputIDs).map((inputID) => [inputID, draft?.[inputID] ?? account?.achData?.[inputID] ?? '']));
}
