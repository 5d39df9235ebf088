/*
 * Answers the commands that edit a saved expense. Each command pairs a finder, which decides
 * whether the sender may still make this kind of change, with an editor, which builds a patch and
 * the old and new values to tell. edit() runs the two, merges the patch through changeFiled, and
 * then brings the submitter's notifications, the thread and the report into line. Editors work
 * from the expense as it was before the merge. Amounts are typed and told in the sign that people
 * see, and stored in the sign of the report.
 */
import {isEqual, pick} from 'es-toolkit';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {EXPENSE_FIELDS, PLAIN_FIELDS, UNSEEN_BY_CUSTOMERS} from '@src/constants/EXPENSE_FIELDS';
import type {EditedExpense} from '@src/types/commands/expenses';
import type {PlainField, PlainFields, Transaction} from '@src/types/lodex/expenses/Transaction';
import {allow, refuse, roleIn, seesExpense} from '../../../access';
import {
    codesFrom,
    currencyOf,
    dayOf,
    differInTags,
    fixedReimbursable,
    isKnownCurrency,
    merchantOf,
    missingTax,
    noteUnfiled,
    policyOf,
    settleReport,
    signOf,
} from '../../../books';
import type {Call, Handlers} from '../../../Command';
import {merged, type Fields} from '../../../store/records';
import {readWaypoints, rememberWaypoints, routeOf} from '../../../routes';
import {restateShare} from '../creating/bills';
import {measureDistance, taxOfDrive} from '../creating/measureDistance';
import {amountIn, readDay} from '../creating/readExpense';
import {callSubmitter} from '../../reports/callConcerned';
import {placeEdits, plainFieldsOf, readPlainFields} from '../plainFields';
import {changeFiled, findChangeable, findCodable, findCorrectable, replacing, shownAmountOf, tell, type Filed} from './filed';
import {shareOfTax} from './splitting';

const {RECEIPT_STATE} = CONST.IOU;
const {NAME_DISTANCE, NAME_PER_DIEM_INTERNATIONAL} = CONST.CUSTOM_UNITS;

/** What an edit merges into the expense, and the old and new values that its entry tells of, if it has one. */
interface Edit {
    /**
     * Fields left out stay as they are, and a null takes away what was stored.
     */
    patch: Fields;
    told?: Fields;
}

type Editor = (call: Call<keyof EditedExpense>, filed: Filed) => Edit;

const isCounted = ({comment}: Transaction, name: string) => comment?.customUnit?.name === name;

/** An edited amount of nothing would read as no edit. */
const toAmount = (stored: number) => (stored ? {modifiedAmount: stored} : {amount: 0, modifiedAmount: 0});

/** A typed amount wins over the one that a scan may still find. Beside a typed merchant or day it is still to be read. */
const endScan = ({receipt}: Transaction) =>
    (receipt?.state === RECEIPT_STATE.SCAN_READY || receipt?.state === RECEIPT_STATE.SCANNING) && {receipt: {state: RECEIPT_STATE.OPEN}};

/**
 * Takes over just the tax fields that were sent, so that editDrive can spread the result over its
 * computed tax. The final zero turns the -0 of a negative sign times nothing into a plain 0.
 */
export function readTax({fields, text}: Call<'taxAmount' | 'taxCode'>, {report}: Filed): Fields {
    return {
        ...(fields.has('taxCode') && {taxCode: text('taxCode')}),
        ...(fields.has('taxAmount') && {taxAmount: signOf(report) * amountIn(text('taxAmount')) || 0}),
    };
}

/**
 * Tells rates by their values in the workspace whose codes the expense uses. A code that is not in
 * that list is told as empty text, and without a sent code nothing is told.
 */
function tellTaxRate({service: {world}, fields, text}: Call<'taxCode'>, filed: Filed): Fields {
    const taxes = policyOf(world, codesFrom(world, filed))?.taxRates?.taxes;
    const rateOf = (code = '') => taxes?.[code]?.value ?? '';
    return fields.has('taxCode') ? {oldTaxRate: rateOf(filed.expense.taxCode), taxRate: rateOf(text('taxCode'))} : {};
}

/**
 * Gives the amount in the sign that was typed, so callers multiply it by signOf before they store
 * it. Below zero is accepted on an expense report or on none: -500 passes there and is refused on
 * an IOU or invoice.
 */
export function readAmount({text}: Call<'amount' | 'currency'>, report: Filed['report']) {
    const [amount, currency] = [amountIn(text('amount')), text('currency')];
    const isAllowed = isKnownCurrency(currency) && (amount >= 0 || !report || report.type === CONST.REPORT.TYPE.EXPENSE);
    return isAllowed ? {amount, currency} : refuse('Not an amount for this report');
}

const editAmount: Editor = (call, filed) => {
    const {expense, report} = filed;
    if (expense.managedCard || isCounted(expense, NAME_PER_DIEM_INTERNATIONAL)) {
        refuse('This amount is not for typing');
    }
    const {amount, currency} = readAmount(call, report);
    // Laid together first, because missingTax below has to see the expense with its new amount,
    // currency and tax.
    const typed = {...toAmount(signOf(report) * amount), modifiedCurrency: currency, ...readTax(call, filed), ...endScan(expense)};
    return {
        // A client that was away may not know that there are taxes by now
        patch: {...typed, ...missingTax(call.service.world, report?.policyID, merged(expense, typed) as Transaction)},
        told: {oldAmount: shownAmountOf(filed), amount, oldCurrency: currencyOf(expense), currency},
    };
};

const editDate: Editor = ({text}, {expense}) => {
    const created = expense.managedCard ? refuse('The bank has said when this was spent') : readDay(text('created'));
    return {patch: {modifiedCreated: created}, told: {oldCreated: dayOf(expense), created}};
};

/** A new way, a typed distance or another rate: amount, tax and merchant follow from them. */
const editDrive: Editor = (call, filed) => {
    const {service, accountID, text} = call;
    const {expense, report} = filed;
    const unit = (isCounted(expense, NAME_DISTANCE) && expense.comment?.customUnit) || refuse('Not a distance expense');
    const waypoints = text('waypoints') ? readWaypoints(call) : undefined;
    const route = waypoints && routeOf(expense.transactionID, waypoints);
    // A typed distance leaves this undefined, and the distance is then read in the expense's own
    // unit. Otherwise a route's meters go in as kilometers, 12500 as 12.5, and with no route at
    // all the stored quantity is used again.
    const meters = text('distance') ? undefined : (route ?? expense.routes?.route0)?.distance;
    // On no report, a new rate is one of the workspace that is sent, and the old one keeps its own.
    const ratedIn = text('customUnitRateID') ? text('policyID') : (unit.policyID ?? '');
    const ownPolicyIDs = roleIn(call, ratedIn) ? [ratedIn] : service.world.homesOf(accountID, 'policy_');
    // The old expense goes along unless a new rate was chosen, because it holds the standard price
    // of its time: with a stored defaultP2PRate of 65, 20 miles still give 1300.
    const drive = measureDistance(service.world, {
        // A drive that was tracked for work may be owed by a friend.
        policyIDs: report && report.type !== CONST.REPORT.TYPE.IOU ? [report.policyID ?? ''] : ownPolicyIDs,
        rateID: text('customUnitRateID') || (unit.customUnitRateID ?? ''),
        currency: currencyOf(expense),
        expense: text('customUnitRateID') ? undefined : expense,
        isFiled: true,
        isLost: !route && !text('distance') && !!expense.errorFields?.route,
        ...(meters
            ? {unit: 'km', distance: meters / 1000}
            : {unit: unit.distanceUnit ?? '', distance: Number(text('distance') || unit.quantity)}),
    });
    const {amount = 0, currency, merchant} = drive;
    const stored = signOf(report) * amount;
    // When this gives nothing, the patch falls back to shareOfTax and then to null. Tax fields
    // that were sent are spread after either and win.
    const tax = taxOfDrive(service.world, report?.policyID, expense.taxCode, drive);
    if (waypoints) {
        rememberWaypoints(call, waypoints);
    }
    // The order of the spreads decides. Waypoints come after a typed distance, so their route
    // replaces the null for routes, and the drive's custom unit comes after the null for
    // defaultP2PRate, so the old price goes unless measureDistance gives one. Waypoints pass
    // through replacing because a plain merge would leave the third stop of an old way behind a
    // new one of two.
    return {
        patch: {
            ...toAmount(stored),
            modifiedCurrency: currency,
            modifiedMerchant: merchant,
            taxAmount: tax === undefined ? (shareOfTax(expense, stored, currency) ?? null) : signOf(report) * tax || 0,
            ...readTax(call, filed),
            ...(text('distance') && {routes: null}),
            // A client that had no route has shown the expense without any amount.
            ...(waypoints && {
                amount: stored,
                modifiedWaypoints: replacing(expense.modifiedWaypoints, waypoints),
                routes: {route0: route},
                errorFields: {route: null},
            }),
            comment: {
                customUnit: {defaultP2PRate: null, ...drive.comment?.customUnit},
                ...(waypoints && {waypoints: replacing(expense.comment?.waypoints, waypoints)}),
            },
        },
        told: {
            oldAmount: shownAmountOf(filed),
            amount,
            oldCurrency: currencyOf(expense),
            currency,
            oldMerchant: merchantOf(expense),
            merchant,
            ...tellTaxRate(call, filed),
        },
    };
};

/** Sets a plain field, with what follows from that. */
function editPlain(field: PlainField, follow?: (...place: Parameters<Editor>) => Fields | false): Editor {
    const {before, now} = EXPENSE_FIELDS[field];
    const tellValue = (value: PlainFields[PlainField]) => (typeof value === 'boolean' ? `${value ? '' : 'non-'}${field}` : value);
    return (call, filed) => {
        // The call may carry other plain fields, but just this one is placed. What follows from
        // it, such as tax beside a category, is spread after it.
        const values = readPlainFields(call);
        const value = values[field];
        // On an invoice, a field that customers do not see is changed without an entry, since
        // edit() writes none when told is undefined.
        const isUntold = filed.report?.type === CONST.REPORT.TYPE.INVOICE && UNSEEN_BY_CUSTOMERS.has(field);
        return {
            patch: {...placeEdits(pick(values, [field])), ...follow?.(call, filed)},
            told: isUntold
                ? undefined
                : {
                      [before]: tellValue(plainFieldsOf(filed.expense)[field]),
                      // What stands in for an emptied merchant is nothing that anybody has typed.
                      [now]: typeof value === 'string' ? call.text(field) : tellValue(value),
                  },
        };
    };
}

/** On no report, codes go by the workspace from which they were chosen last, unless that would take tags which stay to other lists. */
const editCode =
    (editor: Editor): Editor =>
    (call, filed) => {
        const {world} = call.service;
        const {expense, report, ownerID} = filed;
        const policyID = call.text('policyID');
        const keepsTag = !!expense.tag && !call.fields.has('tag');
        // All three must hold: no report, no kept tag that the other workspace's lists would
        // change, and a role of the sender there. The note comes before the editor runs, as
        // tellTaxRate looks up the workspace through codesFrom again.
        if (!report && !(keepsTag && differInTags(world, codesFrom(world, filed), policyID)) && roleIn(call, policyID)) {
            noteUnfiled(call, policyID, expense.transactionID, ownerID);
        }
        return editor(call, filed);
    };

const editTaxRate: Editor = (call, filed) => ({patch: readTax(call, filed), told: tellTaxRate(call, filed)});

/**
 * The stored tax may carry the sign of the report, so it is told without one, like the typed
 * amount beside it.
 */
const editTaxAmount: Editor = (call, filed) => ({
    patch: readTax(call, filed),
    told: {
        oldTaxAmount: Math.abs(filed.expense.taxAmount ?? 0),
        taxAmount: amountIn(call.text('taxAmount')),
        currency: currencyOf(filed.expense),
    },
});

/**
 * False for an expense that is not paid back, so a change of its amount compares as equal.
 * Otherwise 2300 USD against 2100 USD, or a switch to reimbursable, counts as a difference.
 */
const paidBackFor = (filed: Filed) => plainFieldsOf(filed.expense).reimbursable && [shownAmountOf(filed), currencyOf(filed.expense)];

/**
 * The finder goes first because it refuses what the sender may not change. changeFiled gives a new
 * Filed and leaves the old one as it was, which is why the two can be compared afterwards.
 * settleReport comes last, since changeFiled leaves that to its caller.
 */
function edit(find: typeof findChangeable, editor: Editor) {
    return allow<keyof EditedExpense>(seesExpense(), (call) => {
        const filed = find(call, call.text('transactionID'));
        const {patch, told} = editor(call, filed);
        const changed = changeFiled(call, filed, patch);
        restateShare(call, changed.expense, changed.report, shownAmountOf(changed));
        if (filed.threadID && !isEqual(paidBackFor(filed), paidBackFor(changed))) {
            callSubmitter(call, filed.threadID);
        }
        if (told) {
            tell(call, filed.threadID, 'changed the expense', {
                actionName: CONST.REPORT.ACTIONS.TYPE.MODIFIED_EXPENSE,
                reportActionID: call.text('reportActionID'),
                originalMessage: told,
            });
        }
        settleReport(call, filed.report?.reportID);
    });
}

const editReimbursable: Editor = (call, filed) => {
    const fixed = fixedReimbursable(call.service.world, filed.report?.policyID);
    if (fixed !== undefined && readPlainFields(call).reimbursable !== fixed) {
        refuse('The workspace has said what is paid back');
    }
    return editPlain('reimbursable')(call, filed);
};

/**
 * The finder sets how long a field stays open. Overseers may still code an approved expense
 * through findCodable, may correct a merchant after a closing through findCorrectable, and get no
 * such extension for reimbursable. A category may bring tax fields with it, hence readTax.
 */
const PLAIN_EDITS: Record<PlainField, ReturnType<typeof edit>> = {
    merchant: edit(findCorrectable, editPlain('merchant')),
    category: edit(findCodable, editCode(editPlain('category', readTax))),
    tag: edit(findCodable, editCode(editPlain('tag'))),
    comment: edit(findCodable, editPlain('comment')),
    reimbursable: edit(findChangeable, editReimbursable),
    billable: edit(findCodable, editPlain('billable')),
    attendees: edit(findCodable, editPlain('attendees')),
};

export const editHandlers: Handlers = {
    ...Object.fromEntries(PLAIN_FIELDS.map((field) => [EXPENSE_FIELDS[field].command, PLAIN_EDITS[field]])),
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY]: edit(findCorrectable, editAmount),
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DATE]: edit(findCorrectable, editDate),
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE]: edit(findCorrectable, editDrive),
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_DISTANCE_RATE]: edit(findCorrectable, editDrive),
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_RATE]: edit(findCodable, editCode(editTaxRate)),
    [WRITE_COMMANDS.UPDATE_MONEY_REQUEST_TAX_AMOUNT]: edit(findCodable, editTaxAmount),
};
