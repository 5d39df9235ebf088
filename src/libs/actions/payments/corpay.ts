/*
 * Fetches the questions of a bank account provider, creates accounts from the answers and sends
 * the steps of onboarding a business account. Each write carries the states that a screen follows:
 * a flag goes up at once and comes down with the answer. Account creation and the onboarding steps
 * record these in REIMBURSEMENT_ACCOUNT, where nearly all of them share isSuccess, so a screen has
 * to clear that mark before it waits for the next command. Questions about a personal account are
 * tracked in PERSONAL_BANK_ACCOUNT, and enabling global reimbursements keeps its states in its own
 * form record.
 */
import Lodex, {setUpdate} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {joinUpdates, read, write} from '@src/libs/server/API';
import {requestStates} from '@src/libs/server/API/requestStates';
import type {ProviderAnswers} from '@src/types/commands/payments';
import {takeFromBusinessBankAccountDraft} from './businessBankAccount';

const {CORPAY_FIELDS, REIMBURSEMENT_ACCOUNT, PERSONAL_BANK_ACCOUNT, FORMS} = LODEXKEYS;

/** What the provider asks about a workspace's account. */
export function getCorpayBankAccountFields(countryISO: string, currency: string) {
    // Taking isSuccess back at once keeps the answer for an earlier country or currency from
    // passing as the new one while the request is out.
    read(
        READ_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS,
        {countryISO, currency, isWithdrawal: true, isBusinessBankAccount: true},
        requestStates(CORPAY_FIELDS, {
            optimistic: {isLoading: true, isSuccess: false},
            success: {isLoading: false, isSuccess: true},
            failure: {isLoading: false, isSuccess: false},
        }),
    );
}

/** What the provider asks about a personal account. What was typed for another country is dropped. */
export function fetchCorpayFields(bankCountry: string, bankCurrency?: string, isWithdrawal?: boolean, isBusinessBankAccount?: boolean) {
    // The draft is replaced, not merged, which is what drops the old country's answers. One final
    // state lowers isLoading, whether the command succeeds or fails.
    const updates = joinUpdates(requestStates(PERSONAL_BANK_ACCOUNT, {optimistic: {isLoading: true}, final: {isLoading: false}}), {
        optimisticData: [setUpdate(FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT, {bankCountry, bankCurrency: bankCurrency ?? null})],
    });
    // Without a currency the parameter stays undefined, while the draft above holds null.
    write(
        WRITE_COMMANDS.GET_CORPAY_BANK_ACCOUNT_FIELDS,
        {countryISO: bankCountry, currency: bankCurrency, isWithdrawal, isBusinessBankAccount},
        updates,
    );
}

/** The lists that a company chooses from when it signs up with the provider. */
export function getCorpayOnboardingFields(countryISO: string) {
    read(READ_COMMANDS.GET_CORPAY_ONBOARDING_FIELDS, {countryISO});
}

/**
 * Spread into success and failure alike, so a refused creation lowers both flags too.
 */
const CREATED = {isLoading: false, isCreateCorpayBankAccount: false};

/**
 * Without a refusal the failure state has no errors key, so this code adds no message of its own;
 * the wallet flow passes one.
 */
function creationStates(refusal: {errors?: ReturnType<typeof errorWithMessage>} = {}) {
    return requestStates(REIMBURSEMENT_ACCOUNT, {
        optimistic: {isLoading: true, isCreateCorpayBankAccount: true},
        success: {...CREATED, errors: null, isSuccess: true},
        failure: {...CREATED, isSuccess: false, ...refusal},
    });
}

export function createCorpayBankAccount(inputs: object, policyID: string) {
    // The answers travel as one JSON string, whatever fields the country asks for. The wallet flow
    // sends the opposite values for isWithdrawal and isSavings.
    const parameters = {type: 1, isSavings: false, isWithdrawal: true, inputs: JSON.stringify(inputs), policyID};
    return write(WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY, parameters, creationStates());
}

export function createCorpayBankAccountForWalletFlow(
    formValues: Record<string, unknown>,
    classification: string,
    destinationCountry: string,
    preferredMethod: string,
    invoicesPolicyID?: string,
) {
    // The keys after the spread win over form values of the same name. Country and currency are
    // copies: bankCountry 'DE' and bankCurrency 'EUR' go out under their own names and also as
    // country 'DE' and currency 'EUR'.
    const inputs = {
        ...formValues,
        classification,
        destinationCountry,
        preferredMethod,
        setupType: CONST.BANK_ACCOUNT.SETUP_TYPE.MANUAL,
        fieldsType: 'international',
        country: formValues.bankCountry,
        currency: formValues.bankCurrency,
    };
    // The outcome lands in REIMBURSEMENT_ACCOUNT although the account is personal, so screens of
    // this flow must look there for isSuccess and errors.
    return write(
        WRITE_COMMANDS.BANK_ACCOUNT_CREATE_CORPAY,
        {isWithdrawal: false, isSavings: true, inputs: JSON.stringify(inputs), invoicesPolicyID},
        creationStates({errors: errorWithMessage('walletPage.addBankAccountFailure')}),
    );
}

/** One flag is up while the command is on its way; a second one tells afterwards how it went. */
function flagStates(flag: string, resultFlag = 'isSuccess') {
    // The names become keys: flagStates('isSavingSignerInformation') raises that flag, then lowers
    // it and sets isSuccess to true or false. Clearing errors at the start keeps an old message
    // from standing beside a new attempt.
    return {
        optimistic: {[flag]: true, errors: null},
        success: {[flag]: false, [resultFlag]: true},
        failure: {[flag]: false, [resultFlag]: false, errors: errorWithMessage('common.genericErrorMessage')},
    };
}

function accountStates(flag: string, resultFlag?: string) {
    const {optimistic, success, failure} = flagStates(flag, resultFlag);
    // By then another workspace's set-up may be open, which knows by the ID that the answer isn't for it
    const policyID = Lodex.getCached(REIMBURSEMENT_ACCOUNT)?.achData?.policyID;
    // The ID was read when the command was sent, not when its answer came. If none is cached, the
    // spread adds nothing and there is no final state.
    return requestStates(REIMBURSEMENT_ACCOUNT, {optimistic, success, failure, ...(policyID && {final: {achData: {policyID}}})});
}

export function saveCorpayOnboardingCompanyDetails(inputs: object, bankAccountID: number) {
    return write(
        WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_COMPANY_DETAILS,
        {inputs: JSON.stringify(inputs), bankAccountID},
        accountStates('isSavingCorpayOnboardingCompanyFields'),
    );
}

export function saveCorpayOnboardingBeneficialOwners(parameters: ProviderAnswers & {beneficialOwnerIDs?: string}) {
    return write(
        WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER,
        parameters,
        accountStates('isSavingCorpayOnboardingBeneficialOwnersFields'),
    );
}

/** Sent by the admin from the set-up, and by a director who was asked from a screen with a form of its own. */
export function saveCorpayOnboardingDirectorInformation(parameters: ProviderAnswers) {
    // Both records get flags because either screen may be the one waiting. Whoever reads the
    // outcome clears both with clearDirectorInformationRequest.
    const updates = joinUpdates(
        accountStates('isSavingCorpayOnboardingDirectorInformation'),
        requestStates(FORMS.ENTER_SINGER_INFO_FORM, flagStates('isSavingSignerInformation')),
    );
    return write(WRITE_COMMANDS.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION, parameters, updates);
}

export function askForCorpaySignerInformation(parameters: {bankAccountID: number; signerEmail?: string; secondSignerEmail?: string}) {
    // Success gets a name of its own here, so a screen that waits for isSuccess doesn't mistake
    // this request for a completed step.
    return write(
        WRITE_COMMANDS.ASK_FOR_CORPAY_SIGNER_INFORMATION,
        parameters,
        accountStates('isAskingForCorpaySignerInformation', 'isAskingForCorpaySignerInformationSuccess'),
    );
}

export function sendReminderForCorpaySignerInformation(parameters: {bankAccountID: number}) {
    return write(
        WRITE_COMMANDS.SEND_REMINDER_FOR_CORPAY_SINGER_INFORMATION,
        parameters,
        accountStates('isSendingReminderForCorpaySignerInformation'),
    );
}

export function finishCorpayBankAccountOnboarding(parameters: ProviderAnswers, policyID: string) {
    // The policyID passed in serves the draft's updates alone; accountStates takes its ID from the
    // cached record.
    return write(
        WRITE_COMMANDS.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING,
        parameters,
        joinUpdates(accountStates('isFinishingCorpayBankAccountOnboarding'), takeFromBusinessBankAccountDraft(policyID)),
    );
}

export function enableGlobalReimbursementsForUSDBankAccount(parameters: ProviderAnswers) {
    return write(
        WRITE_COMMANDS.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT,
        parameters,
        requestStates(FORMS.ENABLE_GLOBAL_REIMBURSEMENTS, flagStates('isEnablingGlobalReimbursements')),
    );
}

/** All commands of the set-up share their mark of success, so whoever has read it takes it off. */
function clearFinishOnboardingRequest() {
    // Takes off the marks of success and leaves errors and the rest of the record as they are.
    void Lodex.merge(REIMBURSEMENT_ACCOUNT, {isSuccess: null, isAskingForCorpaySignerInformationSuccess: null});
}

export function clearDirectorInformationRequest() {
    // The director's command marks two records, and a mark left in either would look like the
    // success of the next one.
    clearFinishOnboardingRequest();
    void Lodex.merge(FORMS.ENTER_SINGER_INFO_FORM, {isSuccess: null});
}

/** The answers have served. */
export function clearEnableGlobalReimbursements() {
    // Flags and errors lie in the form's record, so they go together with the answers.
    void Lodex.set(FORMS.ENABLE_GLOBAL_REIMBURSEMENTS, null);
    void Lodex.set(FORMS.ENABLE_GLOBAL_REIMBURSEMENTS_DRAFT, null);
}

/** The provider's questions hold for one currency only. */
export function clearCorpayBankAccountFields() {
    void Lodex.set(CORPAY_FIELDS, null);
}
