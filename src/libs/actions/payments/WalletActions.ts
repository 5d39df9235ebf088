/*
 * Writes the wallet's set-up steps into the local store and sends them to the service. Most of the
 * functions pair one command with the store changes that go with it: those made at once, and those
 * that wait for a success, a refusal or either. Screens follow a request through isLoading and
 * errors in the record it touches, so the functions return nothing. Personal details and the extra
 * questions share one record, while the document check and the terms also write to USER_WALLET.
 * The remaining functions change the store alone.
 */
import Lodex, {setUpdate} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {joinUpdates, read, write} from '@src/libs/server/API';
import type {UserWallet, WalletAdditionalQuestion, WalletTerms} from '@src/types/lodex/payments/Wallet';
import {requestStates} from '@src/libs/server/API/requestStates';

const {USER_WALLET, WALLET_ONFIDO, WALLET_TERMS, WALLET_ADDITIONAL_DETAILS, FORMS} = LODEXKEYS;

export type WalletPersonalDetails = Record<
    'legalFirstName' | 'legalLastName' | 'addressStreet' | 'addressCity' | 'addressState' | 'addressZip' | 'phoneNumber' | 'dob' | 'ssn',
    string
>;

/**
 * A function, so each request builds its own errors object when it is made, not when the refusal
 * arrives.
 */
const refused = () => ({errors: errorWithMessage('common.genericErrorMessage')});

export function openEnablePaymentsPage() {
    read(
        READ_COMMANDS.OPEN_ENABLE_PAYMENTS_PAGE,
        {},
        requestStates(USER_WALLET, {optimistic: {isLoading: true}, final: {isLoading: false}}),
    );
}

/** An earlier token is dropped at once: each check of a document needs its own. */
export function openOnfidoFlow() {
    // A set replaces the whole record, where a merge would leave the old fields beside isLoading.
    // It is spread last below so that this list is the one sent as optimisticData.
    const optimisticData = [setUpdate(WALLET_ONFIDO, {isLoading: true})];
    read(
        READ_COMMANDS.OPEN_ONFIDO_FLOW,
        {},
        {...requestStates(WALLET_ONFIDO, {failure: refused(), final: {isLoading: false}}), optimisticData},
    );
}

export function setAdditionalDetailsQuestions(questions: WalletAdditionalQuestion[] | null, idNumber?: string) {
    void Lodex.merge(WALLET_ADDITIONAL_DETAILS, {questions, idNumber});
}

/** Remembers what the user was about to do, so that the wallet's last step can lead back to it. */
export function setKYCWallSource(source: WalletTerms['source'], chatReportID = '') {
    // The default means that chatReportID is written on each call, so a chat from an earlier
    // source does not linger beside the new one.
    void Lodex.merge(WALLET_TERMS, {source, chatReportID});
}

export function updatePersonalDetails(parameters: WalletPersonalDetails) {
    write(
        WRITE_COMMANDS.UPDATE_PERSONAL_DETAILS_FOR_WALLET,
        parameters,
        requestStates(WALLET_ADDITIONAL_DETAILS, {
            optimistic: {isLoading: true, errors: null, errorFields: null},
            failure: refused(),
            final: {isLoading: false},
        }),
    );
}

export function answerQuestionsForWallet(answers: ReadonlyArray<{question: string; answer: string}>, idNumber: string) {
    // The list travels as a single JSON string. Loading and errors go to the record that
    // updatePersonalDetails uses too, so either request shows in the same place.
    write(
        WRITE_COMMANDS.ANSWER_QUESTIONS_FOR_WALLET,
        {idologyAnswers: JSON.stringify(answers), idNumber},
        requestStates(WALLET_ADDITIONAL_DETAILS, {
            optimistic: {isLoading: true, errors: null},
            failure: refused(),
            final: {isLoading: false},
        }),
    );
}

/** A refusal takes the consent back, which leads to the privacy notice again. */
export function verifyIdentity(parameters: {onfidoData: string}) {
    // USER_WALLET gets no failure part: the old failed mark is lowered as a new attempt starts,
    // and a refusal of this request shows in WALLET_ONFIDO.
    const updates = joinUpdates(
        requestStates(WALLET_ONFIDO, {
            optimistic: {isLoading: true, errors: null, fixableErrors: null},
            success: {isLoading: false, errors: null},
            failure: {isLoading: false, hasAcceptedPrivacyPolicy: false, ...refused()},
        }),
        requestStates(USER_WALLET, {optimistic: {shouldShowFailedKYC: false}}),
    );
    write(WRITE_COMMANDS.VERIFY_IDENTITY, parameters, updates);
}

export function acceptWalletTerms({hasAcceptedTerms, reportID = ''}: {hasAcceptedTerms: boolean; reportID?: string}) {
    // A refusal touches both records: the terms get the error, and the wallet gets the failed mark
    // that verifyIdentity lowers again.
    const updates = joinUpdates(
        requestStates(WALLET_TERMS, {
            optimistic: {isLoading: true, errors: null},
            success: {errors: null, isLoading: false},
            failure: {isLoading: false, ...refused()},
        }),
        requestStates(USER_WALLET, {failure: {isPendingOnfidoResult: null, shouldShowFailedKYC: true}}),
    );
    write(WRITE_COMMANDS.ACCEPT_WALLET_TERMS, {hasAcceptedTerms, reportID}, updates);
}

export function updateCurrentStep(currentStep: UserWallet['currentStep']) {
    void Lodex.merge(USER_WALLET, {currentStep});
}

export function resetWalletAdditionalDetailsDraft() {
    void Lodex.set(FORMS.WALLET_ADDITIONAL_DETAILS_DRAFT, null);
}

export function clearWalletTermsError() {
    void Lodex.merge(WALLET_TERMS, {errors: null});
}

export function openWalletStatement(period: string) {
    read(
        READ_COMMANDS.OPEN_WALLET_STATEMENT,
        {period},
        requestStates(LODEXKEYS.WALLET_STATEMENT, {optimistic: {errors: null}, failure: refused()}),
    );
}
