/*
 * Puts the state of a filter into words for its button or row. The kind of filter decides how the
 * form is read: plain values, dates, amounts, cards, report fields or chosen options. Each way
 * returns a list of parts, which are joined with commas at the end, so a filter that yields no
 * part comes out as an empty string. Other code can use that emptiness as the sign that nothing is
 * set.
 */
import CONST from '@src/constants/CONST';
import {IntlStore} from '@src/languages/IntlStore';
import type {Translate} from '@src/libs/cards/CardFeedUtils';
import {replaceAllDigits} from '@src/libs/formats/AmountInputUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {toLocaleDigit} from '@src/libs/formats/LocaleDigitUtils';
import {getFilterDisplayValue} from '@src/libs/search/SearchQueryUtils';
import {createAllPolicyReportFieldsSelector} from '@src/libs/store/selectors/workspaces';
import {getChosenOptions} from './choices';
import {AMOUNT_MODIFIERS, DATE_MODIFIERS, getFieldName, getKeyOfField, getReportFieldSearchKey, isReportFieldKey} from './fields';
import {getFormDates, getValues} from './form';
import type {DateValues} from './form';
import {isDatePreset} from './options';
import {getCardFilterTitle} from './recordOptions';
import type {FilterContext} from './recordOptions';
import type {Filter} from './table';
import {formatLabel} from '@src/libs/formats/Localize';

export const DATE_MODIFIER_LABELS = {On: 'common.on', After: 'common.after', Before: 'common.before'} as const;

/** A preset or a day in words. Anything else that was typed stays as it is. */
export function describeDate(value: string, translate: Translate): string {
    if (isDatePreset(value)) {
        return translate(`search.datePresets.${value}`);
    }
    return isDay(value) ? DateUtils.formatWithUTCTimeZone(value, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT) : value;
}

/**
 * The pattern alone would let 2025-02-30 through. Such a day becomes either an invalid date, whose
 * toJSON is null, or one in March, whose text starts differently, so both fail. A date without a
 * time is read as UTC, which keeps the comparison independent of the local time zone.
 */
export const isDay = (value = '') => /^\d{4}-\d\d-\d\d$/.test(value) && !!new Date(value).toJSON()?.startsWith(value);

const describeDates = (dates: DateValues, translate: Translate) =>
    DATE_MODIFIERS.flatMap((modifier) => {
        const date = dates[modifier];
        // An exact day stands alone, while the other two get their word in front, so a range reads
        // as two parts: after one day, before another.
        const bound = modifier === 'On' ? '' : `${translate(DATE_MODIFIER_LABELS[modifier])} `;
        return date ? [`${bound}${describeDate(date, translate)}`] : [];
    });

/** The report fields of all workspaces, by the keys of their filters. */
export const getReportFields = ({policies, localeCompare}: FilterContext) =>
    new Map(
        Object.values(createAllPolicyReportFieldsSelector(policies, localeCompare)).map((field) => [
            getReportFieldSearchKey(field.name),
            field,
        ]),
    );

/**
 * A report field may hold plain values as well as dates, so both are read. The result is empty
 * when neither is there, and describeReportFields leaves such a field out.
 */
export const describeReportField = (key: string, {form, translate}: FilterContext) =>
    [...getValues(form, key), ...describeDates(getFormDates(form, key), translate)].join(', ');

function describeReportFields(context: FilterContext): string[] {
    const fields = getReportFields(context);
    // Several form fields can lead to one key: "reportFieldAfter-due" and "reportFieldBefore-due"
    // both give "reportField-due". The set keeps that field from being described twice.
    return [...new Set(Object.keys(context.form).filter(isReportFieldKey).map(getKeyOfField))].flatMap((key) => {
        const value = describeReportField(key, context);
        // A field that no workspace has any more is named by its key without the prefix.
        return value ? [formatLabel(fields.get(key)?.name ?? key.slice(CONST.SEARCH.REPORT_FIELD.DEFAULT_PREFIX.length), value)] : [];
    });
}

/** Queries hold amounts in plain digits, with a point. */
const describeAmount = (amount: string) =>
    replaceAllDigits(amount, (digit) => toLocaleDigit(IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT, digit));

function describeValues(filter: Filter, context: FilterContext): string[] {
    const {form, translate} = context;
    switch (filter.base) {
        case 'text':
        case 'currency':
            return getValues(form, filter.key);
        case 'date':
            return describeDates(getFormDates(form, filter.key), translate);
        case 'amount':
            return AMOUNT_MODIFIERS.flatMap((modifier) =>
                getValues(form, getFieldName(filter.key, modifier)).map(
                    (value) =>
                        `${translate(`search.filters.amount.${modifier}`)} ${describeAmount(getFilterDisplayValue(filter.key, value, context))}`,
                ),
            );
        case 'card':
            return [getCardFilterTitle(form, context.cardList, translate)];
        case 'reportField':
            return describeReportFields(context);
        default:
            // What is left are the filters with options, so their texts come from the same lookup
            // as the rows of the choice.
            return getChosenOptions(filter, context).map(({text}) => text);
    }
}

/** What a filter is set to, in words; empty when it is not set. */
export const describeFilter = (filter: Filter, context: FilterContext) => describeValues(filter, context).join(', ');
