import {mapValues} from 'es-toolkit';
import {REIMBURSEMENT_ACCOUNT_INPUT_IDS} from '@src/constants/bankInputIDs';
import CONST from '@src/constants/CONST';
import {parsePhoneNumber} from '@src/libs/formats/PhoneNumber';
import {isValidWebsite} from '@src/libs/validation/contactChecks';
import {completeWebsite} from '@src/libs/workspaces/getCompanyWebsiteError';
import type {ACHData} from '@src/types/lodex/payments/BankAccount';

type Values = Readonly<Record<string, unknown>>;

const {COMPANY_NAME, COMPANY_TAX_ID, COMPANY_PHONE, COMPANY_WEBSITE} = REIMBURSEMENT_ACCOUNT_INPUT_IDS.BUSINESS_INFO_STEP;
const {BANK_INFO_STEP: BANK} = REIMBURSEMENT_ACCOUNT_INPUT_IDS;
const {PREFIX, ...OWNER_FIELDS} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.BENEFICIAL_OWNER_DATA;

const toText = (value: unknown) => (['string', 'number', 'boolean'].includes(typeof value) ? String(value) : '');

/** A step's answers as a command's parameters. */
export const toParameters = (values: Values) => mapValues(values, toText);

/** The company as the service takes it: digits alone in its numbers, and a website only when it is one. */
export function getCompanyParameters(values: Values): Record<string, string | undefined> {
    const texts = toParameters(values);
    const website = completeWebsite(texts[COMPANY_WEBSITE] ?? '');
    return {
        ...texts,
        [COMPANY_TAX_ID]: texts[COMPANY_TAX_ID]?.replace(CONST.REGEX.NON_NUMERIC, ''),
        [COMPANY_PHONE]: parsePhoneNumber(texts[COMPANY_PHONE] ?? '', {regionCode: CONST.COUNTRY.US}).number?.significant,
        [COMPANY_WEBSITE]: isValidWebsite(website) ? website : undefined,
    };
}

/** The account that goes along with the company. The bank's token is kept in neither place, so it stays behind. */
export function getBankParameters(draft: Values, achData: Values = {}) {
    const fields = [BANK.ROUTING_NUMBER, BANK.ACCOUNT_NUMBER, BANK.BANK_NAME, BANK.PLAID_ACCOUNT_ID, BANK.IS_SAVINGS];
    return Object.fromEntries(fields.map((field) => [field, toText(draft[field] ?? achData[field]) || undefined]));
}

/** The company's name and tax ID as they were saved, once its account has left the set-up: they can't be changed then. */
export function getLockedCompanyValues(achData: ACHData | undefined): Values {
    const {SETUP, VERIFYING} = CONST.BANK_ACCOUNT.STATE;
    if (!achData?.bankAccountID || achData.state === SETUP || achData.state === VERIFYING) {
        return {};
    }
    return Object.fromEntries([COMPANY_NAME, COMPANY_TAX_ID].filter((field) => !!achData[field]).map((field) => [field, achData[field]]));
}

/** The names of one owner's inputs. */
export const getOwnerInputIDs = (ownerID: string) => mapValues(OWNER_FIELDS, (field) => `${PREFIX}_${ownerID}_${field}`);

export function getValuesForBeneficialOwner(ownerID: string, draft: Values = {}) {
    const fields = Object.values(OWNER_FIELDS);
    const entries = fields.map((field) => [field, toText(draft[`${PREFIX}_${ownerID}_${field}`])]);
    return Object.fromEntries(entries) as Record<(typeof fields)[number], string>;
}

/** The owners that the service knows, under the names that they have in the draft. */
export function getSavedOwnerValues(owners: readonly unknown[] = []): Values {
    const saved = (owners as ReadonlyArray<Record<string, string>>).map(({key = '', ...fields}) => ({key, fields}));
    return {
        [REIMBURSEMENT_ACCOUNT_INPUT_IDS.BENEFICIAL_OWNER_INFO_STEP.BENEFICIAL_OWNER_KEYS]: saved.map(({key}) => key),
        ...Object.fromEntries(
            saved.flatMap(({key, fields}) => Object.entries(fields).map(([field, text]) => [`${PREFIX}_${key}_${field}`, text])),
        ),
    };
}

/** A test amount with "." as its point; undefined when the text is none in a currency with so many decimals. */
export function readTestAmount(text: string, separator: string, decimals: number): string | undefined {
    const amount = text.trim().replace(separator, '.');
    return /\d/.test(amount) && new RegExp(`^-?\\d{0,8}(\\.\\d{0,${decimals}})?$`).test(amount) ? amount : undefined;
}
