/*
 * Prepares the bank details of a foreign account by turning the provider's list of form fields
 * into input IDs and then finding a starting value for each ID, from the user's draft or the
 * account's record.
 */
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import type {ReimbursementAccount} from '@src/types/lodex/payments/BankAccount';
import type {CorpayFields} from '@src/types/lodex/payments/Corpay';
import type {Values} from './values';

const {ADDITIONAL_DATA: DATA, BANK_INFO_STEP} = REIMBURSEMENT_ACCOUNT_INPUT_IDS;

/** The provider's fields that the account's record keeps under another name. */
const STORED_AS: Record<string, string | undefined> = {
    [DATA.ROUTING_CODE]: BANK_INFO_STEP.ROUTING_NUMBER,
    [DATA.CORPAY.SWIFT_BIC_CODE]: BANK_INFO_STEP.ROUTING_NUMBER,
    [DATA.ACCOUNT_HOLDER_NAME]: DATA.ADDRESS_NAME,
    [DATA.ACCOUNT_HOLDER_ADDRESS_1]: DATA.ADDRESS_STREET,
    [DATA.ACCOUNT_HOLDER_CITY]: DATA.ADDRESS_CITY,
    [DATA.ACCOUNT_HOLDER_REGION]: DATA.ADDRESS_STATE,
    [DATA.ACCOUNT_HOLDER_POSTAL]: DATA.ADDRESS_ZIP_CODE,
};

/**
 * Each ID is both key and value, and without fields the result is an empty object.
 */
export const getInputKeysForBankInfoStep = (corpayFields: CorpayFields | undefined): Record<string, string> =>
    Object.fromEntries((corpayFields?.formFields ?? []).map(({id}) => [id, id]));

/** What was typed, even the empty text, goes before what the service knows. */
export function getBankInfoStepValues(inputIDs: Record<string, string>, draft: Values, account: ReimbursementAccount | undefined) {
    const achData = account?.achData;
    // Looks in the draft, then in the record under its stored name, then in `corpay` under the
    // provider's own ID. Only null and undefined pass on to the next place, so an empty text in
    // the record hides a value in `corpay`.
    const valueOf = (id: string) => draft?.[id] ?? achData?.[STORED_AS[id] ?? id] ?? achData?.corpay?.[id] ?? '';
    return Object.fromEntries(Object.values(inputIDs).map((id) => [id, valueOf(id)]));
}
