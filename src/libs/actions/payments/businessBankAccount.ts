import {omit, pick} from 'es-toolkit';
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {hasInProgressUSDVBBA} from '@src/libs/payments/ReimbursementAccountStepUtils';
import {joinUpdates, optimisticMerge, read, write} from '@src/libs/server/API';
import {requestStates} from '@src/libs/server/API/requestStates';
import type {CommandParameters, ParametersOf} from '@src/types/commands';
import type {BankAccountStep, PlaidBankAccount, ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';
import type {LodexData} from '@src/types/lodex/Request';

const {REIMBURSEMENT_ACCOUNT, REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS, REIMBURSEMENT_ACCOUNT_WORKSPACE_ID, ONFIDO_TOKEN, DARUZUZION} = LODEXKEYS;
const {REIMBURSEMENT_ACCOUNT_FORM_DRAFT: DRAFT} = LODEXKEYS.FORMS;
const {STEP} = CONST.BANK_ACCOUNT;
const {DEFAULT_DATA} = CONST.REIMBURSEMENT_ACCOUNT;
const GENERIC_ERROR = 'common.genericErrorMessage';

/** The lists of a step's command. Once it is accepted the page shows `currentStep`; without one it stays where it is. */
function getVBBADataForLodex(policyID: string, currentStep?: BankAccountStep, shouldShowLoading = true): LodexData {
    // By then another workspace's set-up may be open, which knows by the ID that the answer isn't for it
    return requestStates(REIMBURSEMENT_ACCOUNT, {
        optimistic: {isLoading: shouldShowLoading, errors: null},
        success: {errors: null, ...(currentStep && {draftStep: currentStep})},
        failure: {errors: errorWithMessage('walletPage.addBankAccountFailure')},
        final: {isLoading: false, achData: {policyID}},
    });
}

/** Opens a workspace's business account, or its set-up. */
export function openBusinessBankAccountSetup(policyID: string, backTo?: string, options?: {forceReplace?: boolean}) {
    Navigation.navigate(ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID, '', backTo), options);
}

/** Forgets what was typed for a workspace's account, such as when its currency changes. */
export async function resetBusinessBankAccountForm(policyID: string) {
    if ((await Lodex.get(REIMBURSEMENT_ACCOUNT_WORKSPACE_ID)) === policyID) {
        await Lodex.multiSet({[REIMBURSEMENT_ACCOUNT]: DEFAULT_DATA, [DRAFT]: null, [ONFIDO_TOKEN]: null});
    }
    await Lodex.merge(REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS, {[policyID]: null});
}

/** Puts what waits for a workspace back into its set-up, unless another one has been opened meanwhile, perhaps in another window. */
export async function returnBusinessBankAccountDraft(policyID: string) {
    await Promise.all([Lodex.get(REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS), Lodex.get(DRAFT)]);
    const drafts = Lodex.getCached(REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS);
    if (drafts?.[policyID] && Lodex.getCached(REIMBURSEMENT_ACCOUNT_WORKSPACE_ID) === policyID) {
        // What has been typed since then stands
        const draft = {...drafts[policyID], ...Lodex.getCached(DRAFT)};
        await Lodex.multiSet({[DRAFT]: draft, [REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS]: omit(drafts, [policyID])});
    }
}

/**
 * For a command after which all answers, or those in `fields`, are needed no more. They leave the draft with it, for when the reply comes
 * another workspace's set-up may be open. A refusal gives them back to their own.
 */
export function takeFromBusinessBankAccountDraft(policyID: string, fields?: readonly string[]): LodexData {
    const draft = Lodex.getCached(DRAFT);
    const taken = fields ? pick(draft ?? {}, fields) : draft;
    return {
        optimisticData: [fields ? mergeUpdate(DRAFT, Object.fromEntries(fields.map((field) => [field, null]))) : setUpdate(DRAFT, null)],
        failureData: [mergeUpdate(REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS, {[policyID]: taken ?? null})],
    };
}

/** Record and draft serve all workspaces: what was typed for one must never turn up in another's set-up, and waits until its own is opened. */
export async function claimBusinessBankAccountForm(policyID: string) {
    const [previousID, account] = await Promise.all([
        Lodex.get(REIMBURSEMENT_ACCOUNT_WORKSPACE_ID),
        Lodex.get(REIMBURSEMENT_ACCOUNT),
        Lodex.get(DRAFT),
        Lodex.get(REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS),
    ]);
    if (previousID !== policyID) {
        const [draft, others] = [Lodex.getCached(DRAFT), Lodex.getCached(REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS)];
        // All at once: a window that still shows the previous set-up would take back its draft
        await Lodex.multiSet({
            [REIMBURSEMENT_ACCOUNT_WORKSPACE_ID]: policyID,
            [DRAFT]: others?.[policyID] ?? null,
            [REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS]: {
                ...omit(others ?? {}, [policyID]),
                ...(previousID && draft && {[previousID]: {...others?.[previousID], ...draft}}),
            },
            [ONFIDO_TOKEN]: null,
        });
    }
    if (previousID !== policyID || account?.achData?.policyID !== policyID) {
        await Lodex.set(REIMBURSEMENT_ACCOUNT, DEFAULT_DATA);
    }
    await returnBusinessBankAccountDraft(policyID);
    // What is left from the last visit counts only once the service has been asked
    await Lodex.merge(REIMBURSEMENT_ACCOUNT, {isLoading: true, shouldShowResetModal: false});
}

/** Undoes what a late answer for another workspace has made of the record. */
export const restoreReimbursementAccount = (account: ReimbursementAccount) => Lodex.set(REIMBURSEMENT_ACCOUNT, account);

export function openReimbursementAccountPage(stepToOpen: string, subStep: string, localCurrentStep: string, policyID: string) {
    read(
        READ_COMMANDS.OPEN_REIMBURSEMENT_ACCOUNT_PAGE,
        {stepToOpen, subStep, localCurrentStep, policyID},
        requestStates(REIMBURSEMENT_ACCOUNT, {optimistic: {isLoading: true}, final: {isLoading: false}}),
    );
}

/** Shows a step of the account in US dollars; with null, none. The error of the step before goes. */
export const goToReimbursementAccountStep = (step: BankAccountStep | null) =>
    Lodex.merge(REIMBURSEMENT_ACCOUNT, {draftStep: step, errors: null});

export const setBankAccountSetupSubStep = (subStep: string | null) => Lodex.merge(REIMBURSEMENT_ACCOUNT, {subStep});

export const setReimbursementAccountOptionPressed = (setupType: string) =>
    Lodex.set(LODEXKEYS.REIMBURSEMENT_ACCOUNT_OPTION_PRESSED, setupType);

export const updateReimbursementAccountDraft = (values: Record<string, unknown>) => Lodex.merge(DRAFT, values);

export const clearOnfidoToken = () => Lodex.set(ONFIDO_TOKEN, null);

export const showBankAccountResetModal = () => Lodex.merge(REIMBURSEMENT_ACCOUNT, {shouldShowResetModal: true});

export const dismissBankAccountResetModal = () => Lodex.merge(REIMBURSEMENT_ACCOUNT, {shouldShowResetModal: false});

type AccountNumbers = Partial<PlaidBankAccount> & {bankName?: string};

function connectBankAccount(
    command: typeof WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_WITH_PLAID | typeof WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_MANUALLY,
    bankAccountID: number,
    account: AccountNumbers,
    policyID: string,
) {
    const {routingNumber, accountNumber, bankName: bank, plaidAccountID, plaidAccessToken, mask: plaidMask, isSavings} = account;
    void write(
        command,
        {bankAccountID, routingNumber, accountNumber, bank, plaidAccountID, plaidAccessToken, plaidMask, isSavings, policyID},
        joinUpdates(
            getVBBADataForLodex(policyID, STEP.REQUESTOR),
            // From here on the masked number is enough
            takeFromBusinessBankAccountDraft(policyID, ['accountNumber', 'routingNumber', 'plaidAccountID']),
        ),
    );
}

export const connectBankAccountWithPlaid = (bankAccountID: number, account: AccountNumbers, policyID: string) =>
    connectBankAccount(WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_WITH_PLAID, bankAccountID, account, policyID);

export const connectBankAccountManually = (bankAccountID: number, account: AccountNumbers, policyID: string) =>
    connectBankAccount(WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_MANUALLY, bankAccountID, account, policyID);

type StepCommand = (typeof WRITE_COMMANDS)[
    | 'UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT'
    | 'UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT'
    | 'UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT'
    | 'ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT'];

type StepAnswers<Name extends StepCommand> = Omit<CommandParameters[Name], 'bankAccountID' | 'policyID' | 'isFinal'>;

/** A save on the way through a step keeps nobody waiting; the final one leads to the next step. */
const saveStep =
    <Name extends StepCommand>(command: Name, nextStep: BankAccountStep) =>
    (bankAccountID: number, values: StepAnswers<Name>, policyID: string, isFinal = true) =>
        void write(
            command,
            {...values, bankAccountID, policyID, isFinal} as unknown as ParametersOf<Name>,
            getVBBADataForLodex(policyID, isFinal ? nextStep : undefined, isFinal),
        );

export const updatePersonalInformationForBankAccount = saveStep(WRITE_COMMANDS.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT, STEP.COMPANY);
export const updateCompanyInformationForBankAccount = saveStep(
    WRITE_COMMANDS.UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT,
    STEP.BENEFICIAL_OWNERS,
);
export const updateBeneficialOwnersForBankAccount = saveStep(WRITE_COMMANDS.UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT, STEP.ACH_CONTRACT);
export const acceptACHContractForBankAccount = saveStep(WRITE_COMMANDS.ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT, STEP.VALIDATION);

/** The check counts as done as the command leaves, and no longer when the service refuses. */
export function verifyIdentityForBankAccount(bankAccountID: number, onfidoData: object, policyID: string) {
    void write(
        WRITE_COMMANDS.VERIFY_IDENTITY_FOR_BANK_ACCOUNT,
        {bankAccountID, onfidoData: JSON.stringify(onfidoData), policyID},
        joinUpdates(
            getVBBADataForLodex(policyID, STEP.COMPANY),
            optimisticMerge(REIMBURSEMENT_ACCOUNT, {achData: {isOnfidoSetupComplete: true}}),
            {
                finallyData: [setUpdate(ONFIDO_TOKEN, null)],
            },
        ),
    );
}

/** Sends the three test amounts. Wrong ones are no refusal: the service counts them, and writes the error itself. */
export function validateBankAccount(bankAccountID: number, validateCode: string, policyID: string) {
    void write(
        WRITE_COMMANDS.VALIDATE_BANK_ACCOUNT_WITH_TRANSACTIONS,
        {bankAccountID, validateCode, policyID},
        joinUpdates(
            requestStates(REIMBURSEMENT_ACCOUNT, {
                optimistic: {isLoading: true, errors: null},
                failure: {errors: errorWithMessage(GENERIC_ERROR)},
                final: {isLoading: false, achData: {policyID}},
            }),
            takeFromBusinessBankAccountDraft(policyID),
        ),
    );
}

/** The workspace has no account at once, and one that was only begun is gone. A refusal brings back the account and all that was typed. */
function startOver(
    command: typeof WRITE_COMMANDS.RESTART_BANK_ACCOUNT_SETUP | typeof WRITE_COMMANDS.RESET_BANK_ACCOUNT_SETUP,
    bankAccountID: number | undefined,
    policyID: string,
) {
    const lastMethods = Lodex.getCached(LODEXKEYS.NVP_LAST_PAYMENT_METHOD)?.[policyID];
    const forgotten = Object.entries(typeof lastMethods === 'object' ? lastMethods : {})
        .filter(([, method]) => method?.name === CONST.IOU.PAYMENT_TYPE.VBBA)
        .map(([use]) => [use, null]);
    const {accountData} = Lodex.getCached(LODEXKEYS.BANK_ACCOUNT_LIST)?.[bankAccountID ?? ''] ?? {};
    const {achData, maxAttemptsReached} = Lodex.getCached(REIMBURSEMENT_ACCOUNT) ?? {};
    const isUnfinished = !!bankAccountID && hasInProgressUSDVBBA({...accountData});
    void write(
        command,
        {bankAccountID, policyID},
        joinUpdates(
            optimisticMerge(`${DARUZUZION.POLICY}${policyID}`, {achAccount: null}),
            isUnfinished ? optimisticMerge(LODEXKEYS.BANK_ACCOUNT_LIST, {[bankAccountID]: null}) : {},
            takeFromBusinessBankAccountDraft(policyID),
            {
                optimisticData: [
                    setUpdate(REIMBURSEMENT_ACCOUNT, {...DEFAULT_DATA, achData: {...DEFAULT_DATA.achData, policyID}}),
                    setUpdate(ONFIDO_TOKEN, null),
                ],
                successData: forgotten.length
                    ? [mergeUpdate(LODEXKEYS.NVP_LAST_PAYMENT_METHOD, {[policyID]: Object.fromEntries(forgotten)})]
                    : [],
                failureData: [
                    mergeUpdate(REIMBURSEMENT_ACCOUNT, {
                        achData: {state: achData?.state},
                        maxAttemptsReached,
                        shouldShowResetModal: false,
                        errors: errorWithMessage(GENERIC_ERROR),
                    }),
                ],
                finallyData: [mergeUpdate(REIMBURSEMENT_ACCOUNT, {achData: {policyID}})],
            },
        ),
    );
}

/** Disconnects an open account, or ends its set-up. */
export const startOverUSDBankAccountSetup = (bankAccountID: number | undefined, policyID: string) =>
    startOver(WRITE_COMMANDS.RESTART_BANK_ACCOUNT_SETUP, bankAccountID, policyID);

/** The same in other currencies. Before there is an account at the provider, the service knows of nothing to end. */
export function startOverNonUSDBankAccountSetup(bankAccountID: number | undefined, policyID: string) {
    if (bankAccountID) {
        startOver(WRITE_COMMANDS.RESET_BANK_ACCOUNT_SETUP, bankAccountID, policyID);
        return;
    }
    void Lodex.set(DRAFT, null);
    void Lodex.merge(REIMBURSEMENT_ACCOUNT, {shouldShowResetModal: false, errors: null});
}
