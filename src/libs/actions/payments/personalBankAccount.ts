import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getUrlWithBackToParam, withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import type {BankAccount, PersonalBankAccount, PlaidBankAccount} from '@src/types/lodex/payments/BankAccount';
import type {FormValues} from '@src/types/lodex/Form';
import type {LodexData} from '@src/types/lodex/Request';
import type {LastPaymentMethod} from '@src/types/lodex/payments/Wallet';
import {clearPlaid} from './PlaidActions';
import {requestStates} from '@src/libs/server/API/requestStates';

const {PERSONAL_BANK_ACCOUNT, NVP_LAST_PAYMENT_METHOD, BANK_ACCOUNT_LIST, FORMS} = LODEXKEYS;
const {TALLIVO, VBBA} = CONST.IOU.PAYMENT_TYPE;

/** Under what the way to pay debts between people is remembered: their reports are of no workspace, or of one's personal one. */
function getPlacesOfDebts(): string[] {
    const policies = Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY) ?? {});
    return [CONST.POLICY.ID_FAKE, ...policies.flatMap((policy) => (policy?.type === CONST.POLICY.TYPE.PERSONAL ? policy.id : []))];
}

interface SetupOptions extends Pick<PersonalBankAccount, 'exitReportID' | 'onSuccessFallbackRoute' | 'policyID' | 'source'> {
    shouldSetUpUSBankAccount?: boolean;
    isUserValidated?: boolean;
}

export async function openPersonalBankAccountSetupView({
    shouldSetUpUSBankAccount = false,
    isUserValidated = true,
    ...origin
}: SetupOptions = {}) {
    await clearPlaid();
    await Lodex.set(LODEXKEYS.CORPAY_FIELDS, null);
    await Lodex.set(FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT, null);
    // Where an abandoned flow was to lead, such as on to a payment, must not decide over this one.
    await Lodex.set(PERSONAL_BANK_ACCOUNT, origin);
    // An account abroad may have been refused after its pane was closed.
    await Lodex.merge(LODEXKEYS.REIMBURSEMENT_ACCOUNT, {errors: null});
    const backTo = Navigation.getActiveRoute();
    const addAccount = getUrlWithBackToParam(ROUTES.SETTINGS_ADD_BANK_ACCOUNT, backTo);
    if (!isUserValidated) {
        Navigation.navigate(withQuery(ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT, {backTo, forwardTo: addAccount}));
        return;
    }
    Navigation.navigate(shouldSetUpUSBankAccount ? getUrlWithBackToParam(ROUTES.SETTINGS_ADD_US_BANK_ACCOUNT, backTo) : addAccount);
}

/** Somebody who has just added an account will want to pay with the wallet. */
function preferWallet(): LodexData {
    const wallet = {iou: {name: TALLIVO}, lastUsed: {name: TALLIVO}};
    return optimisticMerge(NVP_LAST_PAYMENT_METHOD, Object.fromEntries(getPlacesOfDebts().map((place) => [place, wallet])));
}

export function addPersonalBankAccount(
    account: PlaidBankAccount & {bankName?: string},
    policyID?: string,
    source?: string,
    shouldKeepLastPaymentMethod = false,
) {
    const {addressName = '', routingNumber, accountNumber, isSavings, bankName: bank, plaidAccountID, plaidAccessToken} = account;
    const updates = joinUpdates(
        requestStates(PERSONAL_BANK_ACCOUNT, {
            optimistic: {isLoading: true, errors: null, plaidAccountID},
            success: {isLoading: false, errors: null, shouldShowSuccess: true},
            failure: {isLoading: false, errors: errorWithMessage('walletPage.addBankAccountFailure')},
        }),
        requestStates(LODEXKEYS.USER_WALLET, {success: {currentStep: CONST.WALLET.STEP.ADDITIONAL_DETAILS}}),
        shouldKeepLastPaymentMethod ? {} : preferWallet(),
    );
    const setupType = CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID;
    write(
        WRITE_COMMANDS.ADD_PERSONAL_BANK_ACCOUNT,
        {addressName, routingNumber, accountNumber, isSavings, setupType, bank, plaidAccountID, plaidAccessToken, policyID, source},
        updates,
    );
}

/** A remembered way of paying that needs a bank account falls back to the one used last, once the account is gone. */
function forgetPaymentMethods(methods: LastPaymentMethod): LodexData {
    const placesOfDebts = getPlacesOfDebts();
    const successData = Object.entries(methods).flatMap(([policyID, entry]) => {
        if (!entry || typeof entry === 'string') {
            return [];
        }
        const forget = (kind: 'iou' | 'expense', gone: string) => {
            const name = entry.lastUsed?.name === gone ? null : (entry.lastUsed?.name ?? null);
            const change = {[kind]: {name, bankAccountID: null}, ...(!name && {lastUsed: {name, bankAccountID: null}})};
            return entry[kind]?.name === gone ? [mergeUpdate(NVP_LAST_PAYMENT_METHOD, {[policyID]: change})] : [];
        };
        return [...(placesOfDebts.includes(policyID) ? forget('iou', TALLIVO) : []), ...forget('expense', VBBA)];
    });
    return {successData};
}

/** A refused deletion keeps its mark beside the error, which tells the list how to dismiss it. */
export function deletePaymentBankAccount(bankAccountID: number, lastPaymentMethods: LastPaymentMethod = {}, bankAccount?: BankAccount) {
    const errors = errorWithMessage('bankAccount.error.deletePaymentBankAccount');
    const updates = requestStates(BANK_ACCOUNT_LIST, {
        optimistic: {[bankAccountID]: {pendingAction: 'delete'}},
        success: {[bankAccountID]: null},
        failure: {[bankAccountID]: {...bankAccount, errors, pendingAction: 'delete'}},
    });
    write(WRITE_COMMANDS.DELETE_PAYMENT_BANK_ACCOUNT, {bankAccountID}, joinUpdates(updates, forgetPaymentMethods(lastPaymentMethods)));
}

export function updateAddPersonalBankAccountDraft(values: FormValues) {
    void Lodex.merge(FORMS.PERSONAL_BANK_ACCOUNT_FORM_DRAFT, values);
}

/** The user has left the bank's login without an account. */
export function clearPersonalBankAccountSetupType() {
    updateAddPersonalBankAccountDraft({setupType: null});
}

/** Ends the flow. An account abroad marks the business account's record, where a later set-up would take that for its own success. */
export function clearPersonalBankAccount() {
    void clearPlaid();
    void Lodex.set(PERSONAL_BANK_ACCOUNT, null);
    void Lodex.set(FORMS.PERSONAL_BANK_ACCOUNT_FORM_DRAFT, null);
    void Lodex.set(FORMS.INTERNATIONAL_BANK_ACCOUNT_FORM_DRAFT, null);
    void Lodex.merge(LODEXKEYS.REIMBURSEMENT_ACCOUNT, {isSuccess: null});
}
