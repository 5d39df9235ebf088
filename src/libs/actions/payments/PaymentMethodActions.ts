import Lodex, {mergeUpdate} from '@lodex';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {GoogleTagManager} from '@src/libs/diagnostics/Telemetry/GoogleTagManager';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PaymentMethod} from '@src/libs/payments/PaymentUtils';
import {makeRequestWithSideEffects, optimisticMerge, read, write} from '@src/libs/server/API';
import type {FormInputs} from '@src/types/lodex/FormInputs';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {requestStates} from '@src/libs/server/API/requestStates';

const {USER_WALLET, BANK_ACCOUNT_LIST, FUND_LIST, CARD_LIST, WALLET_TRANSFER, FORMS} = LODEXKEYS;
const {PERSONAL_BANK_ACCOUNT: BANK_ACCOUNT, DEBIT_CARD} = CONST.PAYMENT_METHODS;
const GENERIC_ERROR = 'common.genericErrorMessage';

type Method = Pick<PaymentMethod, 'methodID' | 'accountType'>;
type ListKey = typeof BANK_ACCOUNT_LIST | typeof FUND_LIST | typeof CARD_LIST;

/** What the identity wall offers to the flows that it has opened. */
export interface KYCWallHandle {
    /** Takes the interrupted payment up again. */
    continueAction: () => void;
}

export interface InterruptedPayment extends KYCWallHandle {
    /** Of the screen on which the wall stands. */
    route: string;
}

export function getPaymentMethods() {
    read(
        READ_COMMANDS.OPEN_PAYMENTS_PAGE,
        {},
        requestStates(LODEXKEYS.IS_LOADING_PAYMENT_METHODS, {optimistic: true, success: false, failure: false}),
    );
}

/** Links the wallet to a method. Without `isOptimisticData` the two "default" marks are swapped back. */
function getMakeDefaultPaymentLodexData(
    bankAccountID: number,
    fundID: number,
    previous: Method | undefined,
    current: Method | undefined,
    isOptimisticData = true,
): LodexUpdate[] {
    const mark = (method: Method | undefined, isDefault: boolean) =>
        method?.methodID
            ? [mergeUpdate(method.accountType === BANK_ACCOUNT ? BANK_ACCOUNT_LIST : FUND_LIST, {[method.methodID]: {isDefault}})]
            : [];
    return [
        mergeUpdate(USER_WALLET, {
            walletLinkedAccountID: bankAccountID || fundID,
            walletLinkedAccountType: bankAccountID ? BANK_ACCOUNT : DEBIT_CARD,
            ...(isOptimisticData && {errors: null}),
        }),
        ...mark(previous, !isOptimisticData),
        ...mark(current, isOptimisticData),
    ];
}

export function makeDefaultPaymentMethod(bankAccountID: number, fundID: number, previous: Method | undefined, current: Method | undefined) {
    const {walletLinkedAccountID = null, walletLinkedAccountType = null} = Lodex.getCached(USER_WALLET) ?? {};
    const error = bankAccountID ? 'walletPage.error.notOwnerOfBankAccount' : 'walletPage.error.notOwnerOfFund';
    write(
        WRITE_COMMANDS.MAKE_DEFAULT_PAYMENT_METHOD,
        {bankAccountID, fundID},
        {
            optimisticData: getMakeDefaultPaymentLodexData(bankAccountID, fundID, previous, current),
            failureData: [
                ...getMakeDefaultPaymentLodexData(bankAccountID, fundID, previous, current, false),
                mergeUpdate(USER_WALLET, {walletLinkedAccountID, walletLinkedAccountType, errors: errorWithMessage(error)}),
            ],
        },
    );
}

/** Is sent at once and never queued: a card's number and code must not wait on the disk. */
export function addPaymentCard(accountID: number, card: FormInputs[typeof FORMS.ADD_PAYMENT_CARD_FORM]) {
    const date = card.expirationDate.replace(/\D/g, '');
    const parameters = {
        cardNumber: card.cardNumber.replace(/\D/g, ''),
        cardYear: date.length === 6 ? date.slice(2) : `20${date.slice(2)}`,
        cardMonth: date.slice(0, 2),
        cardCVV: card.securityCode,
        addressName: card.nameOnCard,
        addressZip: card.addressZipCode,
        currency: CONST.PAYMENT_CARD_CURRENCY.USD,
        isP2PDebitCard: true,
    };
    const updates = requestStates(FORMS.ADD_PAYMENT_CARD_FORM, {
        optimistic: {isLoading: true, errors: null},
        success: {isLoading: false},
        failure: {isLoading: false, errors: errorWithMessage('addDebitCardPage.error.genericFailureMessage')},
    });
    // The form shows the failure.
    const sent = makeRequestWithSideEffects(WRITE_COMMANDS.ADD_PAYMENT_CARD, parameters, updates).catch(() => undefined);
    GoogleTagManager.publishEvent(CONST.ANALYTICS.EVENT.PAID_ADOPTION, accountID);
    return sent;
}

export function deletePaymentCard(fundID: number) {
    write(
        WRITE_COMMANDS.DELETE_PAYMENT_CARD,
        {fundID},
        optimisticMerge(FUND_LIST, {[fundID]: {pendingAction: 'delete'}}, {error: GENERIC_ERROR}),
    );
}

/** Moves the whole balance. */
export function transferWalletBalance({accountType, methodID}: Method) {
    const {BANK_ACCOUNT: BANK_ACCOUNT_ID, DEBIT_CARD: FUND_ID} = CONST.PAYMENT_METHOD_ID_KEYS;
    write(
        WRITE_COMMANDS.TRANSFER_WALLET_BALANCE,
        {[accountType === BANK_ACCOUNT ? BANK_ACCOUNT_ID : FUND_ID]: methodID},
        requestStates(WALLET_TRANSFER, {
            optimistic: {loading: true, errors: null},
            success: {loading: false, shouldShowSuccess: true, paymentMethodType: accountType},
            failure: {loading: false, shouldShowSuccess: false, errors: errorWithMessage(GENERIC_ERROR)},
        }),
    );
}

export function chooseTransferAccount(selectedAccountID: number) {
    void Lodex.merge(WALLET_TRANSFER, {selectedAccountID, errors: null});
}

/** Forgets the last transfer's account and how it went. */
export function resetWalletTransfer() {
    void Lodex.merge(WALLET_TRANSFER, {selectedAccountID: null, paymentMethodType: null, shouldShowSuccess: false, errors: null});
}

export function setInvoicingTransferBankAccount(bankAccountID: number, policyID: string, previousBankAccountID?: number) {
    const using = (transferBankAccountID: number | null) => ({invoice: {bankAccount: {transferBankAccountID}}});
    write(
        WRITE_COMMANDS.SET_INVOICING_TRANSFER_BANK_ACCOUNT,
        {bankAccountID, policyID},
        requestStates(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {
            optimistic: using(bankAccountID),
            failure: using(previousBankAccountID ?? null),
        }),
    );
}

/** Closes the flow that the wall opened, and lets the wall go on, once. Where that wall is gone, the fallback opens. */
export function resumeInterruptedPayment(wall: {current: InterruptedPayment | null}, fallbackRoute?: string) {
    const interrupted = wall.current;
    wall.current = null;
    Navigation.goBack(interrupted?.route ?? fallbackRoute);
    if (interrupted) {
        Navigation.setNavigationActionToMicrotaskQueue(interrupted.continueAction);
    }
}

/** The entry stays, as it was before it was to be deleted. */
export function clearDeletePaymentMethodError(listKey: ListKey, id: number | string) {
    void Lodex.merge(listKey, {[id]: {pendingAction: null, errors: null}});
}

/** The entry never came to be, so it goes with its error. */
export function clearAddPaymentMethodError(listKey: ListKey, id: number | string) {
    void Lodex.merge(listKey, {[id]: null});
}

export function clearWalletError() {
    void Lodex.merge(USER_WALLET, {errors: null});
}
