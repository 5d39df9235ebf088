/*
 * Turns the old and new values stored with an expense edit into a short text. An edit whose new
 * merchant holds a distance and a rate takes its own path and gives one sentence, in which the
 * distance or rate accounts for the amount. Other edits become a list of field changes, already
 * formatted for display; unchanged ones are dropped, and the rest are worded singly and then
 * joined by kind. An empty display string stands for no value throughout, and this is what
 * separates set, removed and changed.
 */
import CONST from '@src/constants/CONST';
import Log from '@src/libs/diagnostics/Log';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {getTagArrayFromName} from '@src/libs/expenses/TransactionUtils/fields';
import {getSwitchWord, listAttendees} from '@src/libs/expenses/TransactionUtils/plainFields';
import type {SwitchField} from '@src/libs/expenses/TransactionUtils/plainFields';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {formatList, getWordSpace, lowerCaseNoun, translateLocal} from '@src/libs/formats/Localize';
import {Parser} from '@src/libs/text/Parser';
import {getCleanedTagName, getDecodedCategoryName, getOwnTagListName, getTagLists} from '@src/libs/workspaces/PolicyUtils/categories';
import type {OriginalMessageModifiedExpense as Edit} from '@src/types/lodex/reports/OriginalMessage';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {PlainField} from '@src/types/lodex/expenses/Transaction';

const {DISTANCE_MERCHANT_SEPARATOR} = CONST;
const {PARTIAL_TRANSACTION_MERCHANT} = CONST.TRANSACTION;

/**
 * Both values are display text, not stored values. An empty `before` makes the change read as set,
 * and an empty `now` as removed. Quotes are added at the wording stage, so that they don't disturb
 * these checks.
 */
interface FieldChange {
    label: string;
    now: string;
    before: string;
    isQuoted?: boolean;
}

type Label =
    | `common.${'description' | 'date' | 'merchant' | 'category' | 'tag' | 'distance' | 'rate'}`
    | `iou.${'amount' | 'taxAmount' | 'taxRate' | 'expense' | 'attendees'}`;

const word = (key: Label) => lowerCaseNoun(translateLocal(key));

/** The service stores a switch in English words, which the language in use has too. */
const getStoredWord = (field: SwitchField, stored = '') =>
    stored === field || stored === `non-${field}` ? getSwitchWord(field, stored === field) : stored;

type ToldField = PlainField | 'amount' | 'created' | 'taxAmount' | 'taxRate';

/**
 * Tests for the presence of keys, not for their values. An old tag of '' next to a new tag East is
 * therefore still an edit, and reads as set.
 */
const has = (edit: Edit, ...fields: Array<keyof Edit>) => fields.every((field) => field in edit);

/**
 * An old amount of zero or none becomes an empty string instead of a formatted zero, so going from
 * 0 to 700 in USD reads as set to $7.00. A new amount of zero is still formatted, and so doesn't
 * read as removed.
 */
function getAmountChange({amount = 0, currency, oldAmount, oldCurrency}: Edit): FieldChange {
    const before = oldAmount ? convertToDisplayString(oldAmount, oldCurrency) : '';
    return {label: word('iou.amount'), now: convertToDisplayString(amount, currency), before};
}

/**
 * Adds the reason to the label when the category was picked by AI or by a workspace rule; other
 * sources give the bare word.
 */
function getCategoryLabel(source: string | undefined): string {
    if (source !== CONST.CATEGORY_SOURCE.AI && source !== CONST.CATEGORY_SOURCE.MCC) {
        return word('common.category');
    }
    const reason = translateLocal(source === CONST.CATEGORY_SOURCE.AI ? 'iou.basedOnAI' : 'iou.basedOnMCC');
    // The space comes from the language, since Japanese sets the bracketed reason directly after
    // the word.
    return `${word('common.category')}${getWordSpace()}${reason}`;
}

/** Also on levels that the workspace does not have, as after a move from another one. */
function getTagChanges({tag = '', oldTag = ''}: Edit, policyTags: PolicyTagLists | undefined): FieldChange[] {
    const lists = getTagLists(policyTags);
    const [levels, oldLevels] = [getTagArrayFromName(tag), getTagArrayFromName(oldTag)];
    // Levels are compared by position, up to the longer of the two tags, so a level that was
    // dropped still appears with an empty new value. From East:Old to East:New, level 0 is equal
    // and is filtered out later, and level 1 gives the change from Old to New.
    return Array.from({length: Math.max(levels.length, oldLevels.length)}, (_, level) => {
        const [now, before] = [getCleanedTagName(levels[level] ?? ''), getCleanedTagName(oldLevels[level] ?? '')];
        // A level without a list, or whose list has no name of its own, falls back to the general
        // word for a tag.
        const label = getOwnTagListName(lists[level]?.name) || word('common.tag');
        return {label, now, before, isQuoted: true};
    });
}

/** In the order in which the sentence names them. */
function getFieldChanges(edit: Edit, policyTags: PolicyTagLists | undefined): FieldChange[] {
    const plain = (label: string, now = '', before = '') => ({label, now, before});
    const quoted = (label: string, now?: string, before?: string) => ({...plain(label, now, before), isQuoted: true});
    // Descriptions are stored as HTML. They are converted before they are compared, so the
    // comparison is between the texts that a reader would see.
    const markdown = (html = '') => Parser.htmlToMarkdown(html);
    const tax = (amount = 0) => convertToDisplayString(Math.abs(amount), edit.currency);
    // Both switches share the label for the expense; the value, such as billable or non-billable,
    // tells which one was turned.
    const turned = (field: SwitchField, now?: string, before?: string) =>
        quoted(word('iou.expense'), getStoredWord(field, now), getStoredWord(field, before));
    // The placeholder for a missing merchant counts as no old value, so naming the merchant reads
    // as set. As a new value it is kept here and read as removed when the change is worded.
    const oldMerchant = edit.oldMerchant === PARTIAL_TRANSACTION_MERCHANT ? '' : edit.oldMerchant;
    // The order of these keys is the order in the sentence, so moving one changes the text. The
    // type demands an entry for each told field, and false marks a field that the edit doesn't
    // touch. Dates need a value on both sides, not just their keys, and the tag gives one change
    // per level.
    const changes: Record<ToldField, FieldChange | FieldChange[] | false> = {
        amount: has(edit, 'oldAmount', 'oldCurrency', 'amount', 'currency') && getAmountChange(edit),
        comment:
            has(edit, 'oldComment', 'newComment') &&
            quoted(word('common.description'), markdown(edit.newComment), markdown(edit.oldComment)),
        created:
            !!edit.oldCreated &&
            !!edit.created &&
            plain(word('common.date'), edit.created, DateUtils.formatWithUTCTimeZone(edit.oldCreated, CONST.DATE.FNS_FORMAT_STRING)),
        merchant: has(edit, 'oldMerchant', 'merchant') && quoted(word('common.merchant'), edit.merchant, oldMerchant),
        category:
            has(edit, 'oldCategory', 'category') &&
            quoted(
                getCategoryLabel(edit.source),
                getDecodedCategoryName(edit.category ?? ''),
                getDecodedCategoryName(edit.oldCategory ?? ''),
            ),
        tag: has(edit, 'oldTag', 'tag') && getTagChanges(edit, policyTags),
        taxAmount:
            has(edit, 'oldTaxAmount', 'taxAmount') &&
            plain(word('iou.taxAmount'), tax(edit.taxAmount), edit.oldTaxAmount ? tax(edit.oldTaxAmount) : ''),
        taxRate: has(edit, 'oldTaxRate', 'taxRate') && plain(word('iou.taxRate'), edit.taxRate, edit.oldTaxRate),
        billable: has(edit, 'oldBillable', 'billable') && turned('billable', edit.billable, edit.oldBillable),
        reimbursable: has(edit, 'oldReimbursable', 'reimbursable') && turned('reimbursable', edit.reimbursable, edit.oldReimbursable),
        attendees:
            has(edit, 'oldAttendees', 'newAttendees') &&
            plain(word('iou.attendees'), listAttendees(edit.newAttendees), listAttendees(edit.oldAttendees)),
    };
    // Drops the untouched fields and flattens the tag levels into the same list. The length used
    // below is taken before equal values are removed: a tax rate of 0% on both sides is kept when
    // alone, but dropped when an amount was edited too.
    const told = Object.values(changes).flatMap((change) => change || []);
    // What alone was edited did change, as from one tax rate of 0% to another
    return told.filter(({now, before}) => now !== before || (now && told.length === 1));
}

/**
 * Also the order of the lines in the finished text. Each name is the translation key of the frame
 * that its joined changes are put into.
 */
const LINES = ['iou.changed', 'iou.set', 'iou.removed'] as const;

/**
 * Picks the kind of line from which values are there. No old value means set; an old value with a
 * new one means changed; an old value followed by nothing, or by the placeholder merchant, means
 * removed.
 */
function buildMessageFragmentForValue({label: valueName, now, before, isQuoted}: FieldChange): {
    line: (typeof LINES)[number];
    text: string;
} {
    const show = (value: string) => (isQuoted ? `"${value}"` : value);
    const values = {valueName, newValueToDisplay: show(now), oldValueToDisplay: show(before)};
    if (!before) {
        return {line: 'iou.set', text: translateLocal('iou.setTheRequest', values)};
    }
    return now && now !== PARTIAL_TRANSACTION_MERCHANT
        ? {line: 'iou.changed', text: translateLocal('iou.updatedTheRequest', values)}
        : {line: 'iou.removed', text: translateLocal('iou.removedTheRequest', values)};
}

/**
 * True when the distance part is the same and the rate part differs, as from 10.00 mi at $0.67 to
 * 10.00 mi at $0.70. If both parts differ, the edit counts as one of distance. The format is
 * checked first because the split relies on it; text that doesn't fit is logged and also counts as
 * a distance change.
 */
function isRateChange(newMerchant: string, oldMerchant: string): boolean {
    if (![newMerchant, oldMerchant].every((merchant) => CONST.REGEX.DISTANCE_MERCHANT.test(merchant))) {
        Log.hmmm("Distance request merchant doesn't match NewDeck format. Defaulting to showing as distance changed.", {
            newMerchant,
            oldMerchant,
        });
        return false;
    }
    const [distance, rate] = newMerchant.split(DISTANCE_MERCHANT_SEPARATOR);
    const [oldDistance, oldRate] = oldMerchant.split(DISTANCE_MERCHANT_SEPARATOR);
    return distance === oldDistance && rate !== oldRate;
}

/**
 * Words the merchant and the amount as cause and effect. The rate test gets the merchants as
 * stored, and the local decimal signs are put in for display alone, since the expected format need
 * not hold for them.
 */
function getForDistanceRequest(newMerchant: string, oldMerchant: string, amount: FieldChange): string {
    const translatedChangedField = word(isRateChange(newMerchant, oldMerchant) ? 'common.rate' : 'common.distance');
    const values = {
        translatedChangedField,
        newMerchant: DistanceRequestUtils.withLocalDecimals(newMerchant),
        oldMerchant: DistanceRequestUtils.withLocalDecimals(oldMerchant),
        newAmountToDisplay: amount.now,
        oldAmountToDisplay: amount.before,
    };
    // A way that the map didn't find had no distance and no amount
    return translateLocal(oldMerchant && amount.before ? 'iou.updatedTheDistanceMerchant' : 'iou.setTheDistanceMerchant', values);
}

/** What an edit changed, set and removed: a line of plain text for each of the three. */
export function describeEdit(edit: Edit, policyTags: PolicyTagLists | undefined): string {
    // A distance edit returns here, so other fields in the same edit are not mentioned. When the
    // merchant is unchanged, the edit goes through the general path below, where an equal merchant
    // is dropped beside other changes.
    if (
        has(edit, 'oldAmount', 'oldCurrency', 'amount', 'currency', 'oldMerchant') &&
        edit.merchant?.includes(DISTANCE_MERCHANT_SEPARATOR) &&
        // Another workspace's rate can have the same price
        edit.merchant !== edit.oldMerchant
    ) {
        return getForDistanceRequest(edit.merchant, edit.oldMerchant ?? '', getAmountChange(edit));
    }
    const fragments = getFieldChanges(edit, policyTags).map(buildMessageFragmentForValue);
    // Gathers the fragments by kind and skips kinds that have none. A changed amount, a changed
    // date and a new description thus give two lines: one with the first two joined as a list, and
    // one for the description.
    const lines = LINES.flatMap((name) => {
        const texts = fragments.filter(({line}) => line === name).map(({text}) => text);
        return texts.length > 0 ? [translateLocal(name, {changes: formatList(texts)})] : [];
    });
    // With nothing left to tell, as for an edit without known fields, the general sentence is
    // used, so the result isn't blank.
    return lines.join('\n') || translateLocal('iou.changedTheExpense');
}
