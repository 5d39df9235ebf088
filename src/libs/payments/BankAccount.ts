/*
 * Wraps one bank account record and answers questions about it without copying or changing it. The
 * getters read the record at each call, and the checks and `toACHData` build on them, so a
 * fallback set in one getter reaches whatever calls it. A record without `accountData` is
 * accepted: its plain fields come back undefined, and a check such as `isOpen` turns out false.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import type {ACHData, BankAccount as BankAccountEntry} from '@src/types/lodex/payments/BankAccount';

const {STATE} = CONST.BANK_ACCOUNT;

/** Reads one entry of the list of bank accounts. */
export class BankAccount {
    constructor(private readonly json: BankAccountEntry) {}

    getJSON = () => this.json;
    getID = () => this.json.methodID;
    getMaskedAccountNumber = () => this.json.accountData?.accountNumber;
    getAddressName = () => this.json.accountData?.addressName;
    getProcessor = () => this.json.accountData?.processor;
    getRoutingNumber = () => this.json.accountData?.routingNumber;
    getSharees = () => this.json.accountData?.sharees;
    getState = () => this.json.accountData?.state;
    getType = () => this.json.accountData?.type;

    isOpen = () => this.getState() === STATE.OPEN;
    isPending = () => this.getState() === STATE.PENDING;
    isVerifying = () => this.getState() === STATE.VERIFYING;
    isInSetup = () => this.getState() === STATE.SETUP;
    isLocked = () => this.getState() === STATE.LOCKED;
    isVerified = () => !this.isPending();
    isDefaultCredit = () => this.json.accountData?.defaultCredit === true;
    /**
     * Strictly true is required, so a missing flag counts as an account that cannot be debited,
     * and `getTransactionType` then gives 'direct-deposit'.
     */
    isWithdrawal = () => this.json.accountData?.allowDebit === true;
    isRiskChecked = () => !!this.json.accountData?.riskChecked;

    getTransactionType = () => (this.isWithdrawal() ? 'withdrawal' : 'direct-deposit');
    getValidateCodeExpectedDate = () => this.json.validateCodeExpectedDate ?? '';
    getPendingAction = () => this.json.pendingAction ?? '';

    getAdditionalData = () => this.json.accountData?.additionalData ?? {};
    getCountry = () => this.getAdditionalData().country ?? CONST.COUNTRY.US;
    /**
     * An account that names no currency counts as US dollars, so it passes the dollar filter of
     * `listTransferMethods`.
     */
    getCurrency = () => this.getAdditionalData().currency ?? CONST.CURRENCY.USD;
    getBankName = () => this.getAdditionalData().bankName ?? '';
    hasInternationalWireDetails = () => this.getAdditionalData().fieldsType === 'international';

    /** Accounts that were opened before the owners were asked for lack them. */
    needsToUpgrade = () => !this.isInSetup() && this.getAdditionalData().beneficialOwners === undefined;

    /**
     * Missing parts become empty texts before `makeID`, and the transaction type at the end tells
     * a withdrawal account from a deposit account with equal details.
     */
    getClientID(): string {
        const parts = [this.getMaskedAccountNumber(), this.getAddressName(), this.getRoutingNumber()];
        return parts.map((part = '') => Str.makeID(part)).join('') + this.getTransactionType();
    }

    /**
     * The additional data is spread last, so a key it shares with the fields above wins. The
     * defaults of `getCountry` and `getCurrency` are not applied here.
     */
    toACHData(): ACHData {
        return {
            routingNumber: this.getRoutingNumber(),
            accountNumber: this.getMaskedAccountNumber(),
            addressName: this.getAddressName(),
            isSavings: this.json.isSavings,
            bankAccountID: this.getID(),
            state: this.getState(),
            validateCodeExpectedDate: this.getValidateCodeExpectedDate(),
            needsToUpgrade: this.needsToUpgrade(),
            ...this.getAdditionalData(),
        };
    }
}
