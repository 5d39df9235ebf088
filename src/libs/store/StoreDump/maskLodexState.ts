import {redact} from '@commonkit/redact';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {maskFragileData} from './maskFragileData';
import type {EmailTable} from './maskValues';
import {processLodexKeyWithRule} from './processLodexKeyWithRule';
import type {MaskingRule} from './processLodexKeyWithRule';
import type {StoreDump} from './readFromLodexDatabase';

const MARKS = ['pendingAction', 'pendingFields', 'errors', 'errorFields', 'isLoading', 'status', 'state', 'type', 'currency', 'country'];

/** Records that are about the user's person and money, and what of them may be read. */
const RULES: Partial<Record<string, MaskingRule>> = {
    [LODEXKEYS.PRIVATE_PERSONAL_DETAILS]: {maskList: ['phoneNumber'], allowList: ['country', 'current', ...MARKS]},
    [LODEXKEYS.BANK_ACCOUNT_LIST]: {maskList: ['accountNumber'], allowList: ['bankCountry', 'bankCurrency', 'methodID', ...MARKS]},
    [LODEXKEYS.FUND_LIST]: {maskList: ['cardNumber'], allowList: ['methodID', ...MARKS]},
    [LODEXKEYS.CARD_LIST]: {maskList: ['lastFourPAN'], allowList: ['cardID', 'fraud', 'bank', ...MARKS]},
    [LODEXKEYS.CREDENTIALS]: {maskList: [], allowList: []},
    [LODEXKEYS.STASHED_CREDENTIALS]: {maskList: [], allowList: []},
};

const isDraftOfForm = (key: string) => key.endsWith('Draft') && Object.values<string>(LODEXKEYS.FORMS).includes(key);

/** The store as it may leave this computer. Tokens and passwords never do, the rest only where the user wants it unmasked. */
export function maskLodexState(state: StoreDump, shouldMask: boolean): StoreDump {
    const emailTable: EmailTable = new Map();
    return Object.fromEntries(
        Object.entries(state).map(([key, stored]) => {
            const value = redact(stored);
            if (!shouldMask) {
                return [key, value];
            }
            const rule = isDraftOfForm(key) ? {maskList: [], allowList: []} : RULES[key];
            return [
                key,
                rule ? processLodexKeyWithRule(value, rule) : Object.values(maskFragileData({[key]: value}, emailTable) as StoreDump)[0],
            ];
        }),
    );
}
