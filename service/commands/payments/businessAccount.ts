/*
 * Takes an admin through setting up a workspace's business bank account: bank numbers, personal
 * answers, identity check, company, owners, contract and test amounts. The handlers put access
 * checks before the work, and the work functions share one saved setup per policy, read through
 * current and written through save, which also builds the answer. In it, currentStep and state
 * decide what is open: reach only moves the step forward, while savePerson sends it back when
 * another admin takes over. acceptContract leaves the state at PENDING or VERIFYING, and validate
 * goes on only from PENDING.
 */
import {randomInt} from 'node:crypto';
import {isValidAccountNumber, isValidRoutingNumber} from '@commonkit/bankNumbers';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {SetUp} from '@src/types/commands/payments';
import type {ACHData, BankAccountStep} from '@src/types/lodex/payments/BankAccount';
import {adminOf, allow, refuse, validated, when} from '../../access';
import {formatAmount, policyOf} from '../../books';
import {newID} from '../../chats/chats';
import type {Answer, Call, CallOf, Handlers, ParameterName, Work} from '../../Command';
import {tellFromValetor} from '../../chats/tellFromValetor';
import {keepPaymentsOf} from '../expenses/deciding/paying';
import {fieldsAt, mergeUpdate, setUpdate, textOf} from '../../store/records';
import {mask, newMethodID} from './accounts';
import {showBankLoginState} from './bankLogin';
import {outcomeOfIdentityCheck, startIdentityCheck} from './identityCheck';
import {takeAccountOff} from './lostAccounts';
import {endSetup, MAX_ATTEMPTS, maySetUp, namesSetup, openAccount, REQUESTOR_FIELDS, saveSetup, setupOf, showSetup} from './setup';
import type {Setup} from './setup';

const {STEP, STATE} = CONST.BANK_ACCOUNT;
const {PERSONAL_INFO_STEP: PERSON, BUSINESS_INFO_STEP: COMPANY, COMPLETE_VERIFICATION} = REIMBURSEMENT_ACCOUNT_INPUT_IDS;
/**
 * PREFIX is taken out because saveOwners reads every remaining value as the name of an answer that
 * each owner must give.
 */
const {PREFIX: _prefix, ...OWNER} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.BENEFICIAL_OWNER_DATA;
/**
 * The order in which the constant lists its steps is the order of the set-up, so moving an entry
 * there changes which steps are open.
 */
const ORDER = Object.values(STEP);
const MAX_OWNERS = 4;
/**
 * A change in one of these four makes savePerson ask for a new identity check; the other personal
 * answers can change without one.
 */
const IDENTITY_FIELDS = [PERSON.FIRST_NAME, PERSON.LAST_NAME, PERSON.DOB, PERSON.SSN_LAST_4];
/** Who has signed the contract. */
const LOCKED_FIELDS = new Set<string>([COMPANY.COMPANY_NAME, COMPANY.COMPANY_TAX_ID]);
const REVIEW_MESSAGE =
    'Your identity check is still being looked at, so your business bank account has to wait. In this trial nobody reviews it: choose "Update details" on the account and let the check pass.';

const DAY = /^\d{4}-\d\d-\d\d$/;
const FORMATS: Partial<Record<string, RegExp>> = {
    [PERSON.DOB]: DAY,
    [PERSON.SSN_LAST_4]: /^\d{4}$/,
    [COMPANY.COMPANY_TAX_ID]: /^\d{9}$/,
    [COMPANY.COMPANY_PHONE]: /^\d{10}$/,
    [COMPANY.INCORPORATION_DATE]: DAY,
    [COMPANY.INCORPORATION_CODE]: /^\d{6}$/,
};

const current = ({service, text}: Call<'policyID'>) => setupOf(service.world, text('policyID'));
const isFinal = ({text}: Call<'isFinal'>) => text('isFinal') === 'true';
/**
 * A setup without a step counts as standing at STEP.BANK_ACCOUNT, so connecting is open from the
 * start.
 */
const isBefore = (step: BankAccountStep | undefined, other: BankAccountStep) =>
    ORDER.indexOf(step ?? STEP.BANK_ACCOUNT) < ORDER.indexOf(other);
const isInDollars = when<'policyID'>(({service, text}) => policyOf(service.world, text('policyID'))?.outputCurrency === CONST.CURRENCY.USD);

/** No step can be left out. Once the test amounts are on their way, only the company's details can be corrected. */
const hasReached = (step: BankAccountStep) =>
    when<'policyID'>((call) => {
        const {state, currentStep, isOnfidoSetupComplete} = current(call).achData;
        // Steps after REQUESTOR also need a completed identity check. Since savePerson can
        // withdraw that mark, later steps may close again although currentStep stays where it was.
        const isKnown = !isBefore(STEP.REQUESTOR, step) || !!isOnfidoSetupComplete;
        const isOpen = state === STATE.SETUP || state === STATE.VERIFYING || (state === STATE.PENDING && step === STEP.COMPANY);
        return isOpen && !isBefore(currentStep, step) && isKnown;
    }, 'This step is not open');

function save(call: Call<'policyID'>, changes: Partial<Setup>, ...more: LodexUpdate[]): Answer {
    // Saving comes before showSetup, which puts together the answer. The extra updates go last, so
    // they are applied on top of the setup that is shown.
    saveSetup(call, call.text('policyID'), changes);
    return {lodexData: [...showSetup(call, call.text('policyID')).lodexData, ...more]};
}

/** Going over an earlier step again loses none of the later ones. */
function reach(call: Call<'policyID'>, step: BankAccountStep): ACHData {
    // The empty object leaves currentStep untouched when it is spread. Someone at ACH_CONTRACT who
    // saves the company again stays there instead of falling back to BENEFICIAL_OWNERS.
    return isBefore(current(call).achData.currentStep, step) ? {currentStep: step} : {};
}

/** The answers that are well formed. A final save needs them all. */
function readAnswers<Field extends string>(fields: Record<string, Field>, read: (field: Field) => string, needsAll: boolean) {
    // A draft silently drops a field that is empty, too long or wrongly shaped, while a final save
    // refuses the whole command. The tax ID "12-3456789" is thus left out of a draft but stops a
    // final save, as its format wants nine bare digits. Fields without an entry in FORMATS are
    // checked for presence and length only.
    const answers = Object.values(fields).flatMap((field) => {
        const text = read(field).trim();
        if (text && text.length <= CONST.FORM_CHARACTER_LIMIT && (FORMATS[field]?.test(text) ?? true)) {
            return [[field, text] as const];
        }
        return needsAll ? refuse(`Missing or wrong: ${field}`) : [];
    });
    return Object.fromEntries(answers);
}

function connect(call: CallOf<'ConnectBankAccountManually'>) {
    const {text} = call;
    // Whoever connects first stays the holder, even when another admin enters the numbers again
    // later.
    const {achData, holderID = call.accountID} = current(call);
    const [routingNumber, accountNumber] = [text('routingNumber'), text('accountNumber')];
    if (!isValidRoutingNumber(routingNumber) || !isValidAccountNumber(accountNumber)) {
        refuse('Not the numbers of a bank account');
    }
    // Connecting again keeps the bankAccountID, which other commands use to name this setup. The
    // account number goes into the setup only in its masked form, after the full one has been
    // checked.
    return save(call, {
        holderID,
        isFromBankLogin: !!text('plaidAccountID'),
        achData: {
            ...reach(call, STEP.REQUESTOR),
            bankAccountID: achData.bankAccountID ?? newMethodID(),
            routingNumber,
            accountNumber: mask(accountNumber),
            bankName: text('bank'),
            addressName: achData.addressName ?? policyOf(call.service.world, text('policyID'))?.name,
            isSavings: text('isSavings') === 'true',
            country: CONST.COUNTRY.US,
            currency: CONST.CURRENCY.USD,
        },
    });
}

/** A check holds for the person who passed it: another name, birthday or number needs a new one. */
function savePerson(call: CallOf<'UpdatePersonalInformationForBankAccount'>) {
    // Until somebody has given personal answers, the holder counts as the requestor.
    const {achData, isIdentityInReview, holderID, requestorID = holderID} = current(call);
    const answers = readAnswers(PERSON, call.text, isFinal(call));
    // Another admin who goes on keeps nothing of the first one's answers, and gives them all anew
    const isOther = requestorID !== call.accountID;
    // The old fields are set to undefined one by one so that the saved change names them. The new
    // answers are spread after them and win; for the same admin this is false and spreads to
    // nothing.
    const forgotten = isOther && {...Object.fromEntries(REQUESTOR_FIELDS.map((field) => [field, undefined])), currentStep: STEP.REQUESTOR};
    // A field that a draft leaves out does not count as changed: sending only an unchanged first
    // name keeps the check, sending a new birthday does not.
    const isSame = !isOther && IDENTITY_FIELDS.every((field) => !answers[field] || answers[field] === achData[field]);
    // While the account waits in VERIFYING because of a pending check, saving again drops the mark
    // even for unchanged answers. That opens the way to the new check which REVIEW_MESSAGE tells
    // the admin to make.
    const isOnfidoSetupComplete = !!achData.isOnfidoSetupComplete && isSame && !(isIdentityInReview && achData.state === STATE.VERIFYING);
    // A new check also voids the result of the last one
    const check = !isSame || (isFinal(call) && !isOnfidoSetupComplete) ? startIdentityCheck(call) : undefined;
    // A draft with a changed identity starts a check too, but only to void the last result. The
    // token and applicant go out on a final save alone.
    const token =
        check && isFinal(call)
            ? [setUpdate(LODEXKEYS.ONFIDO_TOKEN, check.sdkToken), setUpdate(LODEXKEYS.ONFIDO_APPLICANT_ID, check.applicantID)]
            : [];
    return save(call, {requestorID: call.accountID, achData: {...forgotten, ...answers, isOnfidoSetupComplete}}, ...token);
}

function verifyIdentity(call: Call<'onfidoData' | 'policyID'>) {
    const outcome = outcomeOfIdentityCheck(call);
    if (outcome !== 'passed' && outcome !== 'pending') {
        refuse('The identity check was not passed');
    }
    // Called for its refusal only. The saved answers may come from drafts, so they have to be
    // complete before the company step opens.
    readAnswers(PERSON, (field) => textOf(current(call).achData[field]), true);
    // A pending check lets the admin go on as a passed one does. The difference is kept in
    // isIdentityInReview and takes effect when the contract is accepted.
    return save(call, {isIdentityInReview: outcome === 'pending', achData: {...reach(call, STEP.COMPANY), isOnfidoSetupComplete: true}});
}

function saveCompany(call: CallOf<'UpdateCompanyInformationForBankAccount'>) {
    const {achData} = current(call);
    const isLocked = (field: string) => achData.state === STATE.PENDING && LOCKED_FIELDS.has(field);
    // For a locked field the saved value is read in place of the sent one, so an attempt to change
    // it has no effect, and a final save still finds every field filled.
    const answers = readAnswers(COMPANY, (field) => (isLocked(field) ? textOf(achData[field]) : call.text(field)), isFinal(call));
    // Only a final save is certain to have a company name, so a draft changes neither the step nor
    // addressName.
    const finished = isFinal(call) && {...reach(call, STEP.BENEFICIAL_OWNERS), addressName: answers.companyName};
    return save(call, {achData: {...answers, ...finished}});
}

function saveOwners(call: Call<'beneficialOwners' | 'ownsMoreThan25Percent' | 'policyID'>) {
    const {holderID, requestorID = holderID} = current(call);
    // The owners and the ownership answer belong to the person whose identity was checked, so
    // another admin has to go through savePerson first.
    if (requestorID !== call.accountID) {
        refuse('Another admin has asked for the account');
    }
    const sent = call.json('beneficialOwners');
    const ownsMoreThan25Percent = call.text('ownsMoreThan25Percent') === 'true';
    // The sender takes up one of the four places when owning more than 25 percent: three others
    // plus the sender pass, four others plus the sender are refused.
    const owners = Array.isArray(sent) && sent.length + Number(ownsMoreThan25Percent) <= MAX_OWNERS ? sent : refuse('Not a list of owners');
    // KEY is added to the field names so that each owner's key survives, as readAnswers keeps
    // nothing but the fields it is given. One incomplete owner refuses the whole list.
    const beneficialOwners = owners.map((owner) => readAnswers({...OWNER, KEY: 'key'}, (field) => textOf(fieldsAt(owner)[field]), true));
    const hasOtherBeneficialOwners = beneficialOwners.length > 0;
    return save(call, {achData: {...reach(call, STEP.ACH_CONTRACT), ownsMoreThan25Percent, hasOtherBeneficialOwners, beneficialOwners}});
}

function startReview(call: Call): ACHData {
    // The ID is made up front so that the message and the setup carry the same one.
    const reportActionID = newID();
    tellFromValetor(call, call.accountID, REVIEW_MESSAGE, {reportActionID});
    return {state: STATE.VERIFYING, ACHRequestReportActionID: reportActionID};
}

function acceptContract(call: Call<'acceptTermsAndConditions' | 'certifyTrueInformation' | 'isAuthorizedToUseBankAccount' | 'policyID'>) {
    const {service, change, text} = call;
    const {achData, isIdentityInReview} = current(call);
    // The first agreement that is not exactly "true" refuses the command, so what is saved holds
    // nothing but true values.
    const agreements = Object.values(COMPLETE_VERIFICATION).map((field) => [
        field,
        text(field) === 'true' || refuse(`Not agreed: ${field}`),
    ]);
    const accepted: ACHData = {...Object.fromEntries(agreements), currentStep: STEP.VALIDATION};
    // No test amounts are drawn on this path. The step moves to VALIDATION, but validate refuses
    // as long as the state is VERIFYING.
    if (isIdentityInReview) {
        return save(call, {achData: {...accepted, ...startReview(call)}});
    }
    // The upper bound of randomInt is exclusive, so each deposit is between 1 and 199 cents.
    const deposits = [0, 1, 2].map(() => randomInt(1, 200));
    const amounts = deposits.map((cents) => formatAmount(cents, CONST.CURRENCY.USD)).join(', ');
    change.afterwards(() =>
        service.say(`Trial bank: test amounts for the account ending in ${achData.accountNumber?.slice(-4)}: ${amounts}`),
    );
    return save(call, {deposits, achData: {...accepted, state: STATE.PENDING}});
}

/** Wrong amounts are answered, not refused: a refusal would take the count of attempts back. */
function validate(call: Call<'policyID' | 'validateCode'>) {
    const {achData, deposits = [], wrongAttempts = 0} = current(call);
    // Missing deposits also refuse a second validation, because a successful one clears them.
    if (achData.state !== STATE.PENDING || deposits.length === 0 || wrongAttempts >= MAX_ATTEMPTS) {
        refuse('This account cannot be validated');
    }
    // The amounts may come in any order. "1.05,0.29,0.07" becomes 105, 29 and 7, and both sides
    // are compared as "7,29,105". Rounding is needed because 0.29 * 100 gives slightly less than
    // 29, and text that is no number becomes NaN and matches nothing.
    const inOrder = (cents: number[]) => cents.toSorted((one, other) => one - other).join();
    const sent = call.text('validateCode').split(',');
    if (inOrder(sent.map((amount) => Math.round(Number(amount) * 100))) !== inOrder(deposits)) {
        const errors = {[Date.now() * 1000]: 'bankAccount.error.validationAmounts'};
        return save(call, {wrongAttempts: wrongAttempts + 1}, mergeUpdate(LODEXKEYS.REIMBURSEMENT_ACCOUNT, {errors}));
    }
    openAccount(call, call.text('policyID'));
    return save(call, {deposits: undefined});
}

/**
 * The checks stand before the work, so a work function can rely on a setup in dollars whose step
 * is open.
 */
const step = <Name extends string>(name: BankAccountStep, work: Work<Name | keyof SetUp>) =>
    allow<Name | keyof SetUp>(...maySetUp, isInDollars, namesSetup, hasReached(name), work);
/**
 * Unlike the later steps this leaves out namesSetup, since connect is what gives a new setup its
 * bankAccountID.
 */
const connecting = allow<ParameterName<'ConnectBankAccountManually'>>(
    ...maySetUp,
    validated,
    isInDollars,
    hasReached(STEP.BANK_ACCOUNT),
    connect,
);

/**
 * Payments and the account are dealt with while the setup still exists; endSetup comes last and
 * supplies the answer.
 */
const ending = allow<'policyID' | 'bankAccountID'>(...maySetUp, namesSetup, (call) => {
    keepPaymentsOf(call, call.text('policyID'));
    takeAccountOff(call, call.text('policyID'));
    return endSetup(call, call.text('policyID'));
});

/** A workspace's business account in US dollars; and, for any currency, reading and ending it. */
export const businessAccountHandlers: Handlers = {
    [READ_COMMANDS.OPEN_REIMBURSEMENT_ACCOUNT_PAGE]: allow(adminOf(), (call) => ({
        lodexData: [...showSetup(call, call.text('policyID')).lodexData, showBankLoginState(call)],
    })),
    [WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_MANUALLY]: connecting,
    [WRITE_COMMANDS.CONNECT_BANK_ACCOUNT_WITH_PLAID]: connecting,
    [WRITE_COMMANDS.UPDATE_PERSONAL_INFORMATION_FOR_BANK_ACCOUNT]: step(STEP.REQUESTOR, savePerson),
    [WRITE_COMMANDS.VERIFY_IDENTITY_FOR_BANK_ACCOUNT]: step(STEP.REQUESTOR, verifyIdentity),
    [WRITE_COMMANDS.UPDATE_COMPANY_INFORMATION_FOR_BANK_ACCOUNT]: step(STEP.COMPANY, saveCompany),
    [WRITE_COMMANDS.UPDATE_BENEFICIAL_OWNERS_FOR_BANK_ACCOUNT]: step(STEP.BENEFICIAL_OWNERS, saveOwners),
    [WRITE_COMMANDS.ACCEPT_ACH_CONTRACT_FOR_BANK_ACCOUNT]: step(STEP.ACH_CONTRACT, acceptContract),
    [WRITE_COMMANDS.VALIDATE_BANK_ACCOUNT_WITH_TRANSACTIONS]: allow(...maySetUp, namesSetup, validate),
    [WRITE_COMMANDS.RESTART_BANK_ACCOUNT_SETUP]: ending,
    [WRITE_COMMANDS.RESET_BANK_ACCOUNT_SETUP]: ending,
};
