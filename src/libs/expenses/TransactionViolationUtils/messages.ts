/*
 * Puts the violations and errors of an expense into words. getRBRMessages joins both: errors,
 * gathered by getExpenseErrors and worded by describeError, are plain text until it escapes them,
 * while getViolationTranslation gives HTML already. Errors come first, then the missing field,
 * then the violations. Limits are rewritten by describeLimit, and tag levels take their names from
 * the workspace's lists where these are given.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {getFullStop, translateIfKey, translateLocalHTML} from '@src/libs/formats/Localize';
import type {translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import {getOwnTagListName, getTagListLabel, getTagLists} from '@src/libs/workspaces/PolicyUtils';
import {describeLimit} from './limits';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReceiptError, Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolation, TransactionViolationData} from '@src/types/lodex/expenses/TransactionViolation';

type Translate = typeof translateLocal;

/**
 * The levels that a violation is about, by the names that the workspace has for them now. For a single one without a name of its own, the
 * text has a word.
 */
function getTagName({tagName, tagListName, tagListIndex, errorIndexes}: TransactionViolationData, tagLists: PolicyTagLists | undefined) {
    const lists = getTagLists(tagLists);
    // errorIndexes goes before tagListIndex, even when it is empty. A position without a list
    // yields no name: [0, 3] with two lists leaves only the first.
    const names = (errorIndexes ?? (tagListIndex === undefined ? [] : [tagListIndex])).flatMap((index) => lists[index]?.name ?? []);
    // Two or more names are joined with commas. With none found by position, the name stored in
    // the violation is used.
    return names.length > 1 ? names.map((name) => getTagListLabel(name)).join(', ') : getOwnTagListName(names[0] ?? tagName ?? tagListName);
}

/** What a violation says, as HTML; empty when it has nothing to say. */
export function getViolationTranslation(
    violation: TransactionViolation,
    translate: Translate,
    canEdit = true,
    tagLists?: PolicyTagLists,
    companyCardPageURL?: string,
): string {
    const {name, data = {}} = violation;
    switch (name) {
        case 'cashExpenseWithNoReceipt':
        case 'overAutoApprovalLimit':
        case 'overLimit':
        case 'overLimitAttendee':
        case 'overTripLimit':
        case 'perDayLimit':
            return translateLocalHTML(`violations.${name}`, {formattedLimit: describeLimit(violation)});
        case 'overCategoryLimit':
            return translateLocalHTML(`violations.${data.isTotal ? 'overCategoryTotal' : name}`, {
                formattedLimit: describeLimit(violation),
            });
        case 'missingTag':
        case 'someTagLevelsRequired':
        case 'tagOutOfPolicy':
            return translateLocalHTML(`violations.${name}`, {tagName: getTagName(data, tagLists)});
        case 'conversionSurcharge':
            return translateLocalHTML('violations.conversionSurcharge', {surcharge: data.surcharge ?? 0});
        case 'invoiceMarkup':
            return translateLocalHTML('violations.invoiceMarkup', {invoiceMarkup: data.invoiceMarkup ?? 0});
        case 'maxAge':
            return translateLocalHTML('violations.maxAge', {maxAge: data.maxAge ?? 0});
        case 'customRules':
            return translateLocalHTML('violations.customRules', {message: data.message ?? ''});
        case 'modifiedAmount':
            return translateLocalHTML('violations.modifiedAmount', data);
        case 'receiptRequired':
            // findLimits stores no data for a receipt limit of 0, and the limit is then empty
            // text. It stands after the spread so that it replaces the stored English one.
            return translateLocalHTML('violations.receiptRequired', {...data, formattedLimit: describeLimit(violation)});
        case 'taxOutOfPolicy':
            return translateLocalHTML('violations.taxOutOfPolicy', data);
        case 'prohibitedExpense':
            return translateLocalHTML('violations.prohibitedExpense', {prohibitedExpenseTypes: data.prohibitedExpenseRule});
        case 'rter':
            return translateLocalHTML('violations.rter', {...data, member: data.member ?? data.email, companyCardPageURL});
        case 'scanwiseFailed':
            return translateLocalHTML('violations.scanwiseFailed', {canEdit});
        default:
            // The service may know rules that this version does not.
            return Object.values<string>(CONST.VIOLATIONS).includes(name) ? translate(`violations.${name}`) : '';
    }
}

export function isReceiptError(error: unknown): error is ReceiptError {
    // null must be ruled out first: its typeof is "object" too, and the in operator throws on it.
    // Either key is enough, whatever its value.
    return typeof error === 'object' && error !== null && ('source' in error || 'filename' in error);
}

function describeError(error: unknown, translate: Translate): string[] {
    // This comes before the values are read, or a source or filename that is text would be shown
    // as a message.
    if (isReceiptError(error)) {
        return [translate('iou.error.receiptFailureMessageShort')];
    }
    const texts = typeof error === 'object' && error !== null ? Object.values(error) : [error];
    return texts.filter((text): text is string => typeof text === 'string' && text !== '').map((text) => translateIfKey(text));
}

/** All that was refused of an expense. A refused deletion stands at its entry, and other changes at the field that they were to change. */
export function getExpenseErrors(
    {errors, errorFields}: Pick<Transaction, 'errors' | 'errorFields'>,
    entry?: ReportAction,
): NonNullable<Transaction['errors']> {
    // Where keys are equal the later map wins: of one time in both errorFields and errors, the
    // error in errors stays. Empty entries are dropped before the merge, so they can't hide an
    // earlier error.
    const maps = [entry?.errors, ...Object.values(errorFields ?? {}), errors];
    return Object.fromEntries(maps.flatMap((map) => Object.entries(map ?? {}).flatMap(([time, error]) => (error ? [[time, error]] : []))));
}

/** The red line under an expense, as HTML: its errors, what it lacks, and the rules that it breaks. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getRBRMessages(
    transaction: Transaction | undefined,
    violations: readonly TransactionViolation[] | undefined,
    translate: Translate,
    missingFieldError?: string,
    failedActions: readonly ReportAction[] = [],
    tagLists?: PolicyTagLists,
    companyCardPageURL?: string,
): string {
    const errors = [getExpenseErrors(transaction ?? {}), ...failedActions.map((action) => action.errors)].flatMap((map) =>
        Object.entries<unknown>(map ?? {}),
    );
    // Empty messages are dropped before the full stop is added, or it would stand alone. The
    // ending is tested without tags, so a stop inside a link counts as well.
    const violationMessages = (violations ?? [])
        .map((violation) => getViolationTranslation(violation, translate, true, tagLists, companyCardPageURL))
        .filter(Boolean)
        .map((message) => (/[.。]$/.test(Parser.htmlToText(message)) ? message : `${message}${getFullStop()}`));
    // The Map keeps one error for each key, so one noted at both the expense and a failed action
    // is read once, as the action has it. The Set then drops equal texts from different keys.
    const plainTexts = [
        ...new Set([...new Map(errors).values()].flatMap((error) => describeError(error, translate))),
        ...(missingFieldError ? [`${missingFieldError}${getFullStop()}`] : []),
    ];
    // Only the plain texts are escaped; escaping the violations too would show their tags as text.
    return [...plainTexts.map((text) => escapeText(text)), ...violationMessages].join(' ');
}

export function hasReceiptError({errors}: Transaction): boolean {
    // Looks at errors alone, not at errorFields.
    return Object.values(errors ?? {}).some(isReceiptError);
}
