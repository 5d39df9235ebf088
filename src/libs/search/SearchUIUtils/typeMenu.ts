import type {IconName} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import {buildSearchQueryJSON, buildSearchQueryString} from '@src/libs/search/SearchQueryUtils';
import type {PlainTranslationPath} from '@src/languages/types';
import type {Policy} from '@src/types/lodex/Policy';
import type {Report} from '@src/types/lodex/Report';
import type {SearchDataType, SearchQueryJSON} from '@src/types/lodex/Search';
import type {SearchKey} from './types';

const {DATA_TYPES, SEARCH_KEYS, REPORT_STATUS_NUMS} = CONST.SEARCH;

export interface TypeMenuItem {
    key: SearchKey;
    translationPath: PlainTranslationPath;
    icon: IconName;
    query: string;
}

export interface TypeMenuSection {
    translationPath?: PlainTranslationPath;
    items: TypeMenuItem[];
}

const item = (key: SearchKey, translationPath: PlainTranslationPath, icon: IconName, text: string): TypeMenuItem => ({
    key,
    translationPath,
    icon,
    query: buildSearchQueryString(buildSearchQueryJSON(text)),
});

const DATA_ITEMS = [
    item(SEARCH_KEYS.EXPENSES, 'common.expenses', 'receipt', 'type:expense'),
    item(SEARCH_KEYS.REPORTS, 'common.reports', 'report', 'type:expense-report'),
    item(SEARCH_KEYS.CHATS, 'search.menu.chats', 'chat-bubble', 'type:chat'),
];

const TO_DO_ITEMS = [
    item(SEARCH_KEYS.SUBMIT, 'search.menu.submit', 'send', 'type:expense-report action:submit'),
    item(SEARCH_KEYS.APPROVE, 'search.menu.approve', 'thumbs-up', 'type:expense-report action:approve'),
    item(SEARCH_KEYS.PAY, 'search.menu.pay', 'pay', 'type:expense-report action:pay'),
    item(SEARCH_KEYS.EXPORT, 'search.menu.export', 'export', 'type:expense-report action:export'),
];

const ACCOUNTING_ITEMS = [
    item(SEARCH_KEYS.STATEMENTS, 'search.menu.statements', 'bank', 'type:expense group-by:card expense-type:card posted:last-statement'),
    item(
        SEARCH_KEYS.UNAPPROVED_CASH,
        'search.menu.unapprovedCash',
        'cash',
        'type:expense status:drafts,outstanding group-by:from expense-type:cash',
    ),
    item(
        SEARCH_KEYS.UNAPPROVED_CARD,
        'search.menu.unapprovedCards',
        'credit-card',
        'type:expense status:drafts,outstanding group-by:card expense-type:card',
    ),
];

/** The searches that everybody has at hand, and those for whoever runs a workspace. */
export function getTypeMenuSections(policies: Record<string, Policy | undefined> | undefined): TypeMenuSection[] {
    const isAdmin = Object.values(policies ?? {}).some((policy) => isPolicyAdmin(policy));
    return [
        {items: DATA_ITEMS},
        {translationPath: 'search.menu.toDo', items: TO_DO_ITEMS},
        ...(isAdmin ? [{translationPath: 'search.menu.accounting' as const, items: ACCOUNTING_ITEMS}] : []),
    ];
}

const KEYS_BY_HASH: ReadonlyMap<number | undefined, SearchKey> = new Map(
    [...DATA_ITEMS, ...TO_DO_ITEMS, ...ACCOUNTING_ITEMS].map(({key, query}) => [buildSearchQueryJSON(query)?.recentSearchHash, key]),
);

const KEYS_BY_TYPE: Partial<Record<SearchDataType, SearchKey>> = {
    [DATA_TYPES.EXPENSE]: SEARCH_KEYS.EXPENSES,
    [DATA_TYPES.EXPENSE_REPORT]: SEARCH_KEYS.REPORTS,
    [DATA_TYPES.CHAT]: SEARCH_KEYS.CHATS,
};

/** The menu's search that a query is, whatever its order, if it is one of them. */
export const getSearchKey = (query: SearchQueryJSON | undefined): SearchKey | undefined => KEYS_BY_HASH.get(query?.recentSearchHash);

/** The entry of the menu to which a search belongs: filters don't lead out of it. */
export const getMenuKey = (query: SearchQueryJSON | undefined): SearchKey | undefined =>
    getSearchKey(query) ?? (query && KEYS_BY_TYPE[query.type]);

/** How many reports wait for the user to submit, approve or pay them. */
export function countToDos(reports: Record<string, Report | undefined> | undefined, accountID: number): Partial<Record<SearchKey, number>> {
    const counts = {[SEARCH_KEYS.SUBMIT]: 0, [SEARCH_KEYS.APPROVE]: 0, [SEARCH_KEYS.PAY]: 0};
    for (const report of Object.values(reports ?? {})) {
        if (report?.type !== CONST.REPORT.TYPE.EXPENSE && report?.type !== CONST.REPORT.TYPE.IOU) {
            continue;
        }
        const {statusNum, ownerAccountID, managerID} = report;
        counts.submit += Number(statusNum === REPORT_STATUS_NUMS.drafts && ownerAccountID === accountID);
        counts.approve += Number(statusNum === REPORT_STATUS_NUMS.outstanding && managerID === accountID);
        counts.pay += Number(statusNum === REPORT_STATUS_NUMS.approved && managerID === accountID);
    }
    return counts;
}
