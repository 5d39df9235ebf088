/*
 * Turns a store dump into one that can be handed on, record by record. Secret records are dropped
 * first and each remaining one passes through `redact`; without masking it ends there. Otherwise
 * the key picks the path: string drafts are starred, records with a rule go through
 * processLodexKeyWithRule, and the rest takes the name-based walk of maskFragileData.
 */
import {redact} from '@commonkit/redact';
import {isDraft} from '@src/constants/keyFacts';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {maskFragileData} from './maskFragileData';
import {maskValuePreservingLength} from './maskValues';
import type {EmailTable} from './maskValues';
import {processLodexKeyWithRule} from './processLodexKeyWithRule';
import type {MaskingRule} from './processLodexKeyWithRule';
import type {StoreDump} from './readFromLodexDatabase';

/**
 * An allowed name lets its whole value through, nested parts included, so a name added here
 * becomes readable in each rule that spreads this list.
 */
const MARKS = ['pendingAction', 'pendingFields', 'errors', 'errorFields', 'isLoading', 'status', 'state', 'type', 'currency', 'country'];

const REQUEST_RULE: MaskingRule = {
    maskList: [],
    allowList: ['command', 'apiRequestType', 'isRollback', 'lodexMethod', 'key', 'pendingAction'],
};

const MASK_ALL: MaskingRule = {maskList: [], allowList: []};

/** Records that are about the user's person and money, and what of them may be read. */
const RULES: Partial<Record<string, MaskingRule>> = {
    [LODEXKEYS.PRIVATE_PERSONAL_DETAILS]: {maskList: ['phoneNumber'], allowList: ['country', 'current', ...MARKS]},
    [LODEXKEYS.BANK_ACCOUNT_LIST]: {maskList: ['accountNumber'], allowList: ['bankCountry', 'bankCurrency', 'methodID', ...MARKS]},
    [LODEXKEYS.FUND_LIST]: {maskList: ['cardNumber'], allowList: ['methodID', ...MARKS]},
    [LODEXKEYS.CARD_LIST]: {maskList: ['lastFourPAN'], allowList: ['cardID', 'fraud', 'bank', ...MARKS]},
    [LODEXKEYS.PERSISTED_REQUESTS]: REQUEST_RULE,
    [LODEXKEYS.PERSISTED_ONGOING_REQUESTS]: REQUEST_RULE,
    [LODEXKEYS.LODEX_UPDATES_FROM_SERVER]: REQUEST_RULE,
    [LODEXKEYS.REIMBURSEMENT_ACCOUNT_OTHER_DRAFTS]: MASK_ALL,
    [LODEXKEYS.CUSTOM_STATUS_DRAFT]: MASK_ALL,
    [LODEXKEYS.TASK]: MASK_ALL,
    [LODEXKEYS.CREDENTIALS]: MASK_ALL,
    [LODEXKEYS.STASHED_CREDENTIALS]: MASK_ALL,
};

/** Whole records that are a secret. They have no field by whose name `redact` would know them. */
const SECRET_KEYS = new Set<string>([
    LODEXKEYS.ACTIVATED_CARD_PIN,
    LODEXKEYS.PLAID_LINK_TOKEN,
    LODEXKEYS.ONFIDO_TOKEN,
    LODEXKEYS.MAPBOX_ACCESS_TOKEN,
]);

const {DARUZUZION} = LODEXKEYS;
/**
 * These keys carry a suffix that the exact lookup in RULES would miss, so they are matched by
 * prefix.
 */
const TYPED_FAMILIES = [DARUZUZION.REPORT_ACTIONS_DRAFTS, DARUZUZION.IMPORTED_SPREADSHEET, DARUZUZION.IMPORTED_SPREADSHEET_MEMBER_DATA];
const isTyped = (key: string) => TYPED_FAMILIES.some((prefix) => key.startsWith(prefix));

const isDraftOfForm = (key: string) => isDraft(key) && Object.values<string>(LODEXKEYS.FORMS).includes(key);

/** The store as it may leave this computer. Tokens and passwords never do, the rest only where the user wants it unmasked. */
export function maskLodexState(state: StoreDump, shouldMask: boolean): StoreDump {
    // One table per call: the numbering starts at member1 again in the next dump.
    const emailTable: EmailTable = new Map();
    const records = Object.entries(state).filter(([key]) => !SECRET_KEYS.has(key));
    return Object.fromEntries(
        records.map(([key, stored]) => {
            // Has to come before the `shouldMask` check, or an unmasked dump would carry the
            // tokens.
            const value = redact(stored);
            if (!shouldMask) {
                return [key, value];
            }
            // A bare string needs this branch: processLodexKeyWithRule returns one unchanged, and
            // maskFragileData would replace no more than the addresses in it. "another surprise"
            // becomes "******* ********".
            if (isDraft(key) && typeof value === 'string') {
                return [key, maskValuePreservingLength(value)];
            }
            const rule = isDraftOfForm(key) || isTyped(key) ? MASK_ALL : RULES[key];
            // Wrapping the value under its key lets maskMember see that key, such as `policy_1`,
            // and apply its prefix checks; the single member is then taken back out.
            return [
                key,
                rule ? processLodexKeyWithRule(value, rule) : Object.values(maskFragileData({[key]: value}, emailTable) as StoreDump)[0],
            ];
        }),
    );
}
