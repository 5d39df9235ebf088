import {describe, expect, it} from 'vitest';

import type {PluralForm} from '../types';
import {en} from './index';

type Parameters = Record<string, unknown>;
type Entry = string | ((params?: Parameters) => string | PluralForm);

/** Parameters that choose between texts, or that aren't texts. Every other one gets a mark to look for. */
const SPECIAL_VALUES: Record<string, readonly unknown[]> = {
    actorType: ['currentUser', 'otherUser'],
    action: [{actionName: 'IOU'}, undefined],
    allEnabled: [true, false],
    allowedExtensions: [['jpg', 'png'], ['gif']],
    brokenBankConnection: [false, true],
    canEdit: [true, false],
    connectionName: ['xero', 'netsuite'],
    country: ['US', 'GB'],
    enabled: [true, false],
    etaType: ['dateTime', 'key'],
    importedTypes: [['tags', 'reports'], ['tags']],
    importFields: [['customers', 'projects'], ['projects']],
    integrationName: ['Xero', 'accounting software'],
    isAdmin: [true, false],
    isTransactionOlderThan7Days: [false, true],
    mappingName: ['projects', 'classes'],
    pendingReceipts: [2, 0],
    prohibitedExpenseTypes: [['alcohol', 'tobacco'], 'gambling'],
    role: ['all', 'submitter', 'auditor'],
    rterType: ['brokenCardConnection530', 'brokenCardConnection', ''],
    scanningReceipts: [1, 0],
    stage: ['jobDone', 'xeroSyncStep'],
    submittersNames: [['Ann', 'Ben'], ['Ann']],
    timeData: [{days: 1, hours: 2, minutes: 3}, undefined],
    toggledOptionsCount: [2, 1],
    type: ['distance', 'card', 'flight'],
    updatedField: ['rate', 'enabled', 'name'],
};

function flatten(table: object, prefix = ''): Array<[string, Entry]> {
    return Object.entries(table).flatMap(([key, entry]: [string, Entry | object]) =>
        typeof entry === 'object' ? flatten(entry, `${prefix}${key}.`) : [[`${prefix}${key}`, entry] satisfies [string, Entry]],
    );
}

function valuesOf(name: string) {
    return SPECIAL_VALUES[name] ?? [`«${name}»`, ''];
}

/** A record that listens learns which parameters an entry takes. */
function namesOf(entry: (params?: Parameters) => unknown) {
    const names = new Set<string>();
    const listener = new Proxy<Parameters>(
        {},
        {
            get: (_, name) => {
                names.add(String(name));
                return valuesOf(String(name))[0];
            },
        },
    );
    entry(listener);
    return [...names];
}

function everyRecord(names: string[]): Parameters[] {
    const [name, ...rest] = names;
    if (name === undefined) {
        return [{}];
    }
    return valuesOf(name).flatMap((value) => everyRecord(rest).map((record) => ({[name]: value, ...record})));
}

function textOf(result: string | PluralForm) {
    return typeof result === 'string'
        ? result
        : Object.values(result)
              .map((wording) => (typeof wording === 'function' ? wording(7) : wording))
              .join('\n');
}

function unbalancedTags(text: string) {
    const open: string[] = [];
    for (const [, closing, name = '', selfClosing] of text.matchAll(/<(\/)?([a-z-]+)[^>]*?(\/)?>/g)) {
        if (closing ? open.pop() !== name : false) {
            return true;
        }
        if (!closing && !selfClosing) {
            open.push(name);
        }
    }
    return open.length > 0;
}

/** A text that only repeats its key, as in "Generic failure message". */
function isDraft(path: string, text: string, names: string[]) {
    const key = path.slice(path.lastIndexOf('.') + 1);
    const repeated = key.replace(/([a-z\d])([A-Z])/g, '$1 $2').toLowerCase();
    return names.length > 1
        ? text.toLowerCase() === [repeated, ...names.map((name) => `«${name.toLowerCase()}»`)].join(' ')
        : /[a-z](FailureMessage|Prompt|Subtitle)$/.test(key) && text.toLowerCase() === repeated;
}

function faultsOf(path: string, entry: Entry) {
    if (typeof entry === 'string') {
        return [!entry.trim() && 'empty', unbalancedTags(entry) && 'unbalanced tag', isDraft(path, entry, []) && 'draft'].filter(Boolean);
    }
    const names = namesOf(entry);
    const records = everyRecord(names);
    const texts = records.map((record) => textOf(entry(record)));
    const withoutRecord = entry.length === 0 ? textOf(entry()) : '';
    const unused = names.filter((name) => {
        const byOthers = new Map<string, string>();
        return !records.some((record, index) => {
            const others = JSON.stringify({...record, [name]: null});
            const text = texts[index] ?? '';
            const before = byOthers.get(others);
            byOthers.set(others, text);
            return before !== undefined && before !== text;
        });
    });
    return [
        !texts.some((text) => text.trim()) && 'empty',
        [...texts, withoutRecord].some((text) => /undefined|NaN|\[object/.test(text)) && 'undefined',
        texts.some(unbalancedTags) && 'unbalanced tag',
        isDraft(path, texts[0] ?? '', names) && 'draft',
        unused.length > 0 && `unused: ${unused.join(', ')}`,
    ].filter(Boolean);
}

describe('English texts', () => {
    it('use every parameter and read as finished texts', () => {
        const faults = flatten(en)
            .map(([path, entry]) => [path, faultsOf(path, entry)] as const)
            .filter(([, found]) => found.length > 0);
        expect(Object.fromEntries(faults)).toEqual({});
    });
});

describe('texts with rules of their own', () => {
    const {businessInfoStep, horolo, iou, nextStep, violations, workspaceActions, workspace} = en;
    const {validationFailed} = en.smsDeliveryFailurePage;
    const removed = (submittersNames: string[]) => workspaceActions.removedFromApprovalWorkflow({submittersNames});

    it.each([
        [
            'units of a wait',
            validationFailed({timeData: {days: 1, hours: 2, minutes: 0}}),
            'Hold tight! You need to wait 1 day and 2 hours before trying to validate your number again.',
        ],
        [
            'all units of a wait',
            validationFailed({timeData: {days: 2, hours: 1, minutes: 5}}),
            'Hold tight! You need to wait 2 days, 1 hour, and 5 minutes before trying to validate your number again.',
        ],
        ['a wait of unknown length', validationFailed(), 'Please wait a moment before trying again.'],
        ['tax number of a country without its own', businessInfoStep.taxIDEIN({country: 'DE'}), 'EU VAT'],
        ['a single day away', horolo.oooEventSummaryFullDay({summary: 'Trip', dayCount: 1, date: 'Monday'}), 'Trip for 1 day until Monday'],
        ['payment without an amount', iou.settleInvoiceBusiness({amount: '', last4Digits: '1234'}), 'Paid with business account'],
        [
            'expense count with states',
            textOf(iou.expenseCountWithStatus({scanningReceipts: 2, pendingReceipts: 1})),
            '1 expense (2 scanning, 1 pending)\n7 expenses (2 scanning, 1 pending)',
        ],
        ['hours with two decimals', iou.lastDayText().other(0.25), 'Last day: 0.25 hours'],
        [
            'submission on a date',
            nextStep.message.waitingForAutomaticSubmit({actor: 'Ann', actorType: 'otherUser', eta: '2024-01-31', etaType: 'dateTime'}),
            "Waiting for <strong>Ann's</strong> expenses to automatically submit on 2024-01-31.",
        ],
        ['payment without a date', nextStep.message.waitingForPayment(), 'Waiting for payment to complete.'],
        [
            'one prohibited type',
            violations.prohibitedExpense({prohibitedExpenseTypes: 'hotelIncidentals'}),
            'Prohibited expense: hotel incidentals',
        ],
        ['no prohibited type', violations.prohibitedExpense({prohibitedExpenseTypes: []}), 'Prohibited expense:'],
        ['receipt over a category limit', violations.receiptRequired({category: 'Meals'}), 'Receipt required over category limit'],
        ['an old receipt that waits', violations.rter({isTransactionOlderThan7Days: true}), ''],
        [
            'tax switched on',
            workspaceActions.updateTax({taxName: 'VAT', updatedField: 'enabled', oldValue: false}),
            'enabled the tax "VAT"',
        ],
        [
            'three submitters',
            removed(['Ann', 'Ben', 'Cleo']).other.split('.')[0],
            "removed you from Ann, Ben and Cleo's approval workflows and expense chats",
        ],
        [
            'category limit removed',
            workspaceActions.updateCategoryMaxExpenseAmount({oldAmount: '$5', categoryName: 'Meals'}),
            'removed the maximum amount of the category "Meals" (previously $5)',
        ],
        [
            'unknown sync stage',
            workspace.accounting.connections.syncStageName({stage: 'brewing'}),
            'Translation missing for stage: brewing',
        ],
        [
            'field name in start case',
            workspace.netsuite.import.importTypes.TAG.footerContent({importField: "customer's jobTypes"}),
            "Customers Job Types will be selectable for each individual expense on an employee's report.",
        ],
        ['article before a vowel', en.transactionMerge.detailsPage.pleaseSelectError({field: 'Amount'}), 'Please select an Amount'],
    ])('%s', (_, text, expected) => {
        expect(text).toBe(expected);
    });
});
