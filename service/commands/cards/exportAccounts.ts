import CONST from '@src/constants/CONST';
import {expensesOf} from '../../books';
import {textOf, type Fields} from '../../store/records';
import type {World} from '../../store/World';
import {findPayingCard} from './records';

const {EXPORT_CARD_TYPES: TYPES, DEFAULT_EXPORT_TYPE} = CONST.COMPANY_CARDS;
type AccountKey = (typeof TYPES)[keyof typeof TYPES];

/** Where a card keeps its account, by the accounting system and the way in which that takes the company's own spending. */
const ACCOUNT_KEYS: Record<string, AccountKey | undefined> = {
    'quickbooksOnline credit_card': TYPES.NVP_QUICKBOOKS_ONLINE_EXPORT_ACCOUNT,
    'quickbooksOnline debit_card': TYPES.NVP_QUICKBOOKS_ONLINE_EXPORT_ACCOUNT_DEBIT,
    'quickbooksDesktop CREDIT_CARD_CHARGE': TYPES.NVP_QUICKBOOKS_DESKTOP_EXPORT_ACCOUNT_CREDIT,
    'netsuite VENDOR_BILL': TYPES.NVP_NETSUITE_EXPORT_VENDOR,
    'netsuite JOURNAL_ENTRY': TYPES.NVP_NETSUITE_EXPORT_ACCOUNT,
    'intacct CREDIT_CARD_CHARGE': TYPES.NVP_INTACCT_EXPORT_CHARGE_CARD,
    'intacct VENDOR_BILL': TYPES.NVP_INTACCT_EXPORT_VENDOR,
    xero: TYPES.NVP_XERO_EXPORT_BANK_ACCOUNT,
};

/** The cards on a report whose charges go to an account of their own. `settings` are those of the connection. */
export function ownExportAccountsOf(world: World, reportID: string, connectionName: string, settings: Fields) {
    const way =
        settings.nonReimbursableExpensesExportDestination ?? settings.nonreimbursableExpensesExportDestination ?? settings.nonReimbursable;
    const key = ACCOUNT_KEYS[connectionName] ?? ACCOUNT_KEYS[`${connectionName} ${textOf(way)}`];
    const cardIDs = new Set(expensesOf(world, reportID).flatMap(({cardID, reimbursable}) => (reimbursable === false && cardID) || []));
    return [...cardIDs].flatMap((cardID) => {
        const card = findPayingCard(world, cardID);
        const account = key && card?.nameValuePairs?.[key];
        return card && account && account !== DEFAULT_EXPORT_TYPE ? [{card, account}] : [];
    });
}
