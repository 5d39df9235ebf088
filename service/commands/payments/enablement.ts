/*
 * Leads somebody through the steps that enable a wallet: personal details, sometimes a quiz, an
 * identity check and the terms. What the server must remember is a private note per account, read
 * by `progressOf` and extended by `advance`; what the client sees is the wallet, changed by
 * `changeWallet`, and the form's state. Each step sets the `currentStep` of the next. A pending
 * review has no timer: it is settled when `finishReview` runs, as on opening the page.
 */
import {randomUUID} from 'node:crypto';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {UserWallet, WalletAdditionalQuestion} from '@src/types/lodex/payments/Wallet';
import {allow, noLimitedDelegate, notLocked, refuse, signedIn, validated, when} from '../../access';
import type {Answer, Call, CallOf, Handlers} from '../../Command';
import {fieldsAt, mergeUpdate} from '../../store/records';
import {errorNow} from '../errors';
import {walletOf} from './accounts';
import {hasEnabledWallet} from './balance';
import {showBankLoginState} from './bankLogin';
import {outcomeOfIdentityCheck, startIdentityCheck} from './identityCheck';

const {USER_WALLET, WALLET_ADDITIONAL_DETAILS, WALLET_ONFIDO} = LODEXKEYS;
const {STEP, ERROR, TIER_NAME, TRIAL_SSN_ENDING} = CONST.WALLET;
const {PASSED, PENDING, UNREADABLE} = CONST.ONFIDO.TRIAL_OUTCOME;

const DETAILS = [
    'legalFirstName',
    'legalLastName',
    'addressStreet',
    'addressCity',
    'addressState',
    'addressZip',
    'phoneNumber',
    'dob',
] as const;
const TRIES = 3;
const REVIEW_MILLISECONDS = 60_000;

/** How far somebody has come. The SSN is kept nowhere. */
interface Progress {
    /** The right answers by the questions' types, while questions are open. */
    quiz?: {idNumber: string; answers: Record<string, string>};
    /**
     * Counts over all quizzes. Neither new details nor a new quiz sets it back to zero.
     */
    wrongTries?: number;
    /**
     * Opens the way to the identity check; both of its commands ask for it.
     */
    hasDetails?: boolean;
    /** When the review of the identity check ends. */
    reviewedAt?: number;
    /**
     * Must be true before the terms can be accepted.
     */
    isIdentified?: boolean;
}

const noteKey = (accountID: number) => `walletProgress_${accountID}`;
const progressOf = ({service, accountID}: Call) => (service.world.vault.read('service', noteKey(accountID)) ?? {}) as Progress;
/**
 * Lays the given fields over the stored ones. A field given as `undefined` replaces the old value,
 * which is how a quiz or a review time is cleared.
 */
const advance = (call: Call, progress: Progress) => call.change.note(noteKey(call.accountID), {...progressOf(call), ...progress});
const changeWallet = ({change, accountID}: Call, wallet: UserWallet) => change.mergeOwn(accountID, USER_WALLET, wallet);
/**
 * Clears the questions and error of the step before, unless `state` sets them anew. An empty state
 * therefore clears the form.
 */
const tellForm = (state: object): Answer => ({
    lodexData: [mergeUpdate(WALLET_ADDITIONAL_DETAILS, {questions: null, idNumber: null, errorCode: null, ...state})],
});

/**
 * Stops somebody whose wallet is enabled, who failed for good, or whose review is still running. A
 * wrong SSN is not among these: it is told to the form but not stored in the wallet, so details
 * can be sent again.
 */
const mayGoOn = when(({service: {world}, accountID}) => {
    const {errorCode, hasFailedOnfido, isPendingOnfidoResult} = walletOf(world, accountID);
    return !hasEnabledWallet(world, accountID) && errorCode !== ERROR.KYC && !hasFailedOnfido && !isPendingOnfidoResult;
});
const hasDetails = when((call) => !!progressOf(call).hasDetails);

function acceptDetails(call: Call) {
    advance(call, {hasDetails: true, quiz: undefined});
    changeWallet(call, {currentStep: STEP.ONFIDO});
    return tellForm({});
}

/** The trial knows nothing about anybody, so it asks for what it has just been told. */
function askQuestions(call: Call<'addressCity' | 'dob'>) {
    // The date has passed the check in `takeDetails`, so its first four characters are the year.
    const year = Number(call.text('dob').slice(0, 4));
    const answers = {city: call.text('addressCity'), birthYear: String(year)};
    // A birth year of 1990 is offered among 1987, 1990 and 1992. The set drops a double when the
    // given city is one of the two made-up ones, which leaves two choices; after sorting, the
    // right city may stand anywhere.
    const questions: WalletAdditionalQuestion[] = [
        {type: 'city', prompt: 'In which city do you live?', answer: [...new Set([answers.city, 'Fairhaven', 'Millbrook'])].toSorted()},
        {type: 'birthYear', prompt: 'In which year were you born?', answer: [year - 3, year, year + 2].map(String)},
    ];
    const idNumber = randomUUID();
    advance(call, {quiz: {idNumber, answers}});
    changeWallet(call, {currentStep: STEP.ADDITIONAL_DETAILS_KBA});
    return tellForm({questions, idNumber});
}

function takeDetails(call: CallOf<'UpdatePersonalDetailsForWallet'>) {
    const ssn = call.text('ssn');
    // Each detail needs more than blanks, and the SSN has four or nine digits. The date is checked
    // for its shape, not against the calendar.
    if (DETAILS.some((name) => !call.text(name).trim()) || !/^(\d{4}|\d{9})$/.test(ssn) || !/^\d{4}-\d\d-\d\d$/.test(call.text('dob'))) {
        refuse(ERROR.MISSING_FIELD);
    }
    // Takes back the earlier steps first, so that the SSN error below leaves neither of them
    // standing.
    advance(call, {hasDetails: false, isIdentified: false});
    if (ssn === TRIAL_SSN_ENDING.FULL_SSN) {
        changeWallet(call, {currentStep: STEP.ADDITIONAL_DETAILS});
        return tellForm({errorCode: ERROR.SSN});
    }
    // The ending of the SSN decides whether a quiz comes first or the details are accepted
    // straight away.
    return ssn.endsWith(TRIAL_SSN_ENDING.QUESTIONS) ? askQuestions(call) : acceptDetails(call);
}

/** Wrong answers are no refusal, which would take the count of tries back. */
function takeAnswers(call: Call<'idNumber' | 'idologyAnswers'>) {
    const {quiz, wrongTries = 0} = progressOf(call);
    const sent = call.json('idologyAnswers');
    // The answers must name the quiz that is open now. With no quiz open, or after a newer one has
    // replaced it, they are refused.
    if (quiz?.idNumber !== call.text('idNumber') || !Array.isArray(sent)) {
        refuse('These questions are not open');
    }
    const given = new Map(sent.map((entry) => [fieldsAt(entry).question, fieldsAt(entry).answer]));
    // Each stored answer must be matched exactly. Extra entries do no harm, and of two answers to
    // the same question the later one counts.
    if (Object.entries(quiz.answers).every(([type, answer]) => given.get(type) === answer)) {
        return acceptDetails(call);
    }
    advance(call, {wrongTries: wrongTries + 1});
    // With two wrong tries on record this one is the third, and the stored error makes `mayGoOn`
    // stop all further steps. Before that, the same quiz stays open.
    if (wrongTries + 1 >= TRIES) {
        changeWallet(call, {errorCode: ERROR.KYC});
        return tellForm({});
    }
    return {lodexData: [mergeUpdate(WALLET_ADDITIONAL_DETAILS, {errors: errorNow('additionalDetailsStep.wrongAnswers')})]};
}

function acceptIdentity(call: Call) {
    // Clearing the review time keeps `finishReview` from accepting the same check again.
    advance(call, {isIdentified: true, reviewedAt: undefined});
    changeWallet(call, {currentStep: STEP.TERMS, isPendingOnfidoResult: null});
}

function verifyIdentity(call: Call<'onfidoData'>) {
    const outcome = outcomeOfIdentityCheck(call);
    // The refusal leaves wallet and progress as they are, so the person can take better pictures
    // and try again. It also ends the function, so the branches below are not reached.
    if (outcome === UNREADABLE) {
        const lodexData = [mergeUpdate(WALLET_ONFIDO, {fixableErrors: ['onfidoStep.imageNeedsBetterQuality']})];
        refuse({jsonCode: 400, message: ERROR.ONFIDO_FIXABLE_ERROR, lodexData});
    }
    if (outcome === PASSED) {
        acceptIdentity(call);
    } else if (outcome === PENDING) {
        advance(call, {reviewedAt: Date.now() + REVIEW_MILLISECONDS});
        changeWallet(call, {isPendingOnfidoResult: true});
    } else {
        // A failed check is final, because `mayGoOn` tests this flag.
        changeWallet(call, {hasFailedOnfido: true});
    }
}

/** A review of the trial takes a minute and ends well. */
export function finishReview(call: Call) {
    const {reviewedAt} = progressOf(call);
    if (reviewedAt && reviewedAt <= Date.now()) {
        acceptIdentity(call);
    }
}

function openEnablePayments(call: Call) {
    const {accountID} = call;
    const {world} = call.service;
    // Has to come before the wallet is read; otherwise a review that has just ended would still be
    // answered as pending.
    finishReview(call);
    const wallet = walletOf(world, accountID);
    const currentStep = hasEnabledWallet(world, accountID) ? STEP.ACTIVATE : (wallet.currentStep ?? STEP.ADDITIONAL_DETAILS);
    // The order matters: silver is only the default that a stored tier overrides, while the step
    // worked out above overrides the stored one.
    return {lodexData: [mergeUpdate(USER_WALLET, {tierName: TIER_NAME.SILVER, ...wallet, currentStep}), showBankLoginState(call)]};
}

function acceptTerms(call: Call<'hasAcceptedTerms'>) {
    if (call.text('hasAcceptedTerms') !== 'true' || !progressOf(call).isIdentified) {
        refuse('The terms come after the identity check');
    }
    changeWallet(call, {tierName: TIER_NAME.GOLD, currentStep: STEP.ACTIVATE});
}

/**
 * `mayGoOn` comes last, after the guards on the caller. The page itself leaves these out, so it
 * still opens during a review and can settle it.
 */
const owner = [noLimitedDelegate, notLocked, validated, mayGoOn] as const;

export const enablementHandlers: Handlers = {
    [READ_COMMANDS.OPEN_ENABLE_PAYMENTS_PAGE]: allow(signedIn, openEnablePayments),
    [WRITE_COMMANDS.UPDATE_PERSONAL_DETAILS_FOR_WALLET]: allow(...owner, takeDetails),
    [WRITE_COMMANDS.ANSWER_QUESTIONS_FOR_WALLET]: allow(...owner, takeAnswers),
    [READ_COMMANDS.OPEN_ONFIDO_FLOW]: allow(...owner, hasDetails, (call) => ({
        lodexData: [mergeUpdate(WALLET_ONFIDO, {...startIdentityCheck(call), hasAcceptedPrivacyPolicy: true})],
    })),
    [WRITE_COMMANDS.VERIFY_IDENTITY]: allow(...owner, hasDetails, verifyIdentity),
    [WRITE_COMMANDS.ACCEPT_WALLET_TERMS]: allow(...owner, acceptTerms),
};
