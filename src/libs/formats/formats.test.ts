/*
 * Checks how amounts, digits, ordinals, labels, phone numbers and dates are written and read back.
 * The tests share the language store and the Lodex store, which are filled once before the first
 * test. The block that switches languages puts English back after each case, and the block on
 * dates holds the clock still, so tests that follow find the state they expect.
 */
import {afterEach, beforeAll, beforeEach, describe, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test.
import '@src/languages/en';
import {IntlStore} from '@src/languages/IntlStore';
import type {Locale} from '@src/languages/locales';
import * as CurrencyUtils from './CurrencyUtils';
import {DateUtils} from './DateUtils';
import {fromLocaleDigit, toLocaleDigit, toLocaleOrdinal} from './LocaleDigitUtils';
import {addSMSDomainIfPhoneNumber, formatPhoneNumberWithCountryCode} from './LocalePhoneNumber';
import {formatLabel, formatMessageElementList} from './Localize';
import {parsePhoneNumber} from './PhoneNumber';

const en = CONST.LOCALES.EN;

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    // The expected amounts rest on these decimals: none for the yen, two for the dollar.
    await Lodex.set(LODEXKEYS.CURRENCY_LIST, {JPY: {symbol: '¥', decimals: 0, countries: ['JP']}, USD: {symbol: '$', decimals: 2}});
});

describe('amounts', () => {
    // Amounts come in hundredths even where the currency has no decimals: 12350 in JPY is 123.5
    // and shows as "¥124". The -0.4 case rounds to nothing and must not keep its minus sign.
    it.each([
        {amount: 123456, currency: 'USD', display: '$1,234.56', short: '$1,235', bare: '1,234.56', field: '1234.56'},
        {amount: -500, currency: 'USD', display: '-$5.00', short: '-$5', bare: '-5.00', field: '-5.00'},
        {amount: -0.4, currency: 'USD', display: '$0.00', short: '$0', bare: '0.00', field: '0.00'},
        {amount: 12350, currency: 'JPY', display: '¥124', short: '¥124', bare: '124', field: '124'},
    ])('writes $amount hundredths of $currency', ({amount, currency, display, short, bare, field}) => {
        expect(CurrencyUtils.convertToDisplayString(amount, currency)).toBe(display);
        expect(CurrencyUtils.convertToShortDisplayString(amount, currency)).toBe(short);
        expect(CurrencyUtils.convertToDisplayStringWithoutCurrency(amount, currency)).toBe(bare);
        expect(CurrencyUtils.convertToFrontendAmountAsString(amount, currency)).toBe(field);
    });

    it('writes a rate with the decimals of its currency at least', () => {
        // Rates are in hundredths too, but are not rounded to the currency: 4150 in JPY stays
        // "¥41.5" and 65.5 in USD "$0.655". The currency's decimals are only the least that is
        // shown, so 7000 in USD is filled up to "$70.00".
        const rates = [
            [350000, 'JPY'],
            [4150, 'JPY'],
            [65.5, 'USD'],
            [7000, 'USD'],
        ] as const;
        expect(rates.map(([rate, currency]) => CurrencyUtils.convertAmountToDisplayString(rate, currency))).toEqual([
            '¥3,500',
            '¥41.5',
            '$0.655',
            '$70.00',
        ]);
    });

    it('stores what people type as hundredths', () => {
        // Halves go up, towards the positive side: 12.345 is 1234.5 hundredths and becomes 1235,
        // whereas -0.125 is -12.5 and becomes -12.
        expect([12.345, -0.125].map(CurrencyUtils.convertToBackendAmount)).toEqual([1235, -12]);
        expect(CurrencyUtils.getCurrencyKeyByCountryCode({JPY: {symbol: '¥', countries: ['JP']}}, 'JP')).toBe('JPY');
    });

    it('runs where numbers are formatted as the client expects', () => {
        // This exercises the runtime's own `Intl`, not the client's code. A failure here points at
        // the environment in which the tests run.
        const {STYLE, CURRENCY, FORMAT, SAMPLE_INPUT, EXPECTED_OUTPUT} = CONST.POLYFILL_TEST;
        const numberFormat = new Intl.NumberFormat('en', {style: STYLE, currency: CURRENCY, currencyDisplay: FORMAT});
        expect(numberFormat.format(Number(SAMPLE_INPUT))).toBe(EXPECTED_OUTPUT);
    });
});

it('writes digits and ordinals as the language does', () => {
    // Spanish swaps the two separators, so the point is written as a comma, and reading turns each
    // one into the other.
    expect([toLocaleDigit('es', '.'), fromLocaleDigit('es', '.'), fromLocaleDigit('es', ',')]).toEqual([',', ',', '.']);
    expect(() => toLocaleDigit('en', 'x')).toThrow('"x" must be in ["0","1"');
    // 11, 12 and 111 take "th" in spite of their last digits, while 22 and 101 follow theirs.
    expect([1, 2, 3, 4, 11, 12, 22, 101, 111].map((number) => toLocaleOrdinal(en, number)).join(' ')).toBe(
        '1st 2nd 3rd 4th 11th 12th 22nd 101st 111th',
    );
    // The last argument asks for words; 11 still comes out in digits.
    expect([toLocaleOrdinal(en, 3, true), toLocaleOrdinal(en, 11, true)]).toEqual(['Third', '11th']);
});

describe('what a language does otherwise', () => {
    // The language is shared by all tests, and later ones expect English, such as the ", and " in
    // the list of mentions.
    afterEach(() => IntlStore.load('en'));

    it.each<[Locale, string, string, string, string]>([
        ['en', '15th', 'Apr 30, 2023 at 4:00 PM', 'Tag: Oslo', '$'],
        ['de', '15.', '30. Apr. 2023 um 16:00', 'Tag: Oslo', '$ '],
        ['fr', '15e', '30 avr. 2023 à 16:00', 'Tag : Oslo', '$US '],
        ['it', '15º', '30 apr 2023 alle 16:00', 'Tag: Oslo', 'USD '],
        ['ja', '15日', '2023年4月30日 16:00', 'Tag：Oslo', '$'],
        ['zh-hans', '15日', '2023年4月30日 16:00', 'Tag：Oslo', 'US$'],
    ])('%s writes a day, a moment, a label and the sign before an amount', async (locale, ordinal, moment, label, prefix) => {
        await IntlStore.load(locale);
        const utc = {automatic: false, selected: 'UTC'};
        // Formatted text may hold narrow or ordinary no-break spaces. They are swapped for plain
        // ones here, so that the table above can be typed normally.
        expect([
            toLocaleOrdinal(locale, 15),
            DateUtils.datetimeToCalendarTime(locale, '2023-04-30 16:00:00', utc).replaceAll('\u202F', ' '),
            formatLabel('Tag', 'Oslo').replaceAll('\u00A0', ' '),
            CurrencyUtils.getAmountPrefix('USD').replaceAll('\u00A0', ' '),
        ]).toEqual([ordinal, moment, label, prefix]);
    });
});

it('joins message elements into a list and keeps their kinds', () => {
    const mentions = ['@ann', '@ben', '@cleo'].map((content) => ({kind: 'userMention', content}));
    const [ann, ben, cleo] = mentions;
    // The mentions pass through unchanged, and only the separators between them are added as
    // elements of kind "text".
    expect(formatMessageElementList(mentions)).toEqual([ann, {kind: 'text', content: ', '}, ben, {kind: 'text', content: ', and '}, cleo]);
});

describe('phone numbers', () => {
    // A number from the user's own country drops its country code: the London number is "020 7946
    // 0958" for 44 but keeps "+44" for 1. The SMS domain is not shown. Other logins stay as they
    // are, and the space in a name becomes a no-break one.
    it.each([
        ['+12025550123@tallivo.sms', 1, '(202) 555-0123'],
        ['+442079460958@tallivo.sms', 1, '+44 20 7946 0958'],
        ['+442079460958', 44, '020 7946 0958'],
        ['+112025550123', 1, '+1 12025550123'],
        ['ann@example.com', 1, 'ann@example.com'],
        ['Ann Lee', 1, 'Ann\u00A0Lee'],
        ['', 1, ''],
    ])('shows %s', (login, countryCode, shown) => expect(formatPhoneNumberWithCountryCode(login, countryCode)).toBe(shown));

    it('makes a login of a typed number only', () => {
        expect(addSMSDomainIfPhoneNumber('+1 (202) 555-0123')).toBe('+12025550123@tallivo.sms');
        expect(addSMSDomainIfPhoneNumber('ann@example.com')).toBe('ann@example.com');
        // The number has no country code of its own, so the region has to supply it.
        expect(parsePhoneNumber('202 555 0123', {regionCode: 'US'}).valid).toBe(true);
        expect(parsePhoneNumber('not a number')).toEqual({valid: false, possible: false});
    });
});

describe('dates', () => {
    const tokyo = {automatic: false, selected: 'Asia/Tokyo'};

    beforeEach(() => {
        // 16:00 UTC is already 1:00 AM on May 2 in Tokyo, and noon on May 1 in New York. Only
        // `Date` is faked, so real timers keep running.
        vi.useFakeTimers({now: new Date('2024-05-01T16:00:00Z'), toFake: ['Date']});
    });
    afterEach(() => vi.useRealTimers());

    // The day is counted in Tokyo, nine hours ahead of UTC: 14:59 UTC on May 1 is 11:59 PM there
    // and thus yesterday, though in UTC it is the same day as now.
    it.each([
        ['2024-05-01 16:00:00', 'Today at 1:00 AM'],
        ['2024-05-01 14:59:00', 'Yesterday at 11:59 PM'],
        ['2024-05-02 15:00:00', 'Tomorrow at 12:00 AM'],
        ['2024-04-29 16:00:00', 'Apr 30 at 1:00 AM'],
        ['2023-12-31 16:00:00', 'Jan 1, 2024 at 1:00 AM'],
    ])('says when %s was, by the clocks of the user', (datetime, text) => {
        expect(DateUtils.datetimeToCalendarTime(en, datetime, tokyo)).toBe(text);
    });

    it('takes the clocks of the device where no zone was chosen', () => {
        // The hour depends on the machine's zone, so only the day is checked; the moment equals
        // the faked now and is today in every zone.
        expect(DateUtils.datetimeToCalendarTime(en, '2024-05-01 16:00:00', {selected: ''})).toMatch(/^Today at/);
    });

    // The time may come as a clock time or as a whole moment, whose own date is then dropped:
    // 08:15:10 of April 1 lands on May 1. If either text cannot be read, the result is empty.
    it.each([
        ['02:30 PM', '2024-05-01', '2024-05-01 14:30:00'],
        ['2024-04-01 08:15:10', '2024-05-01 23:00:00', '2024-05-01 08:15:10'],
        ['noon', '2024-05-01', ''],
        ['02:30 PM', 'someday', ''],
    ])('takes the time of %s for the day %s', (time, day, joined) => expect(DateUtils.combineDateAndTime(time, day)).toBe(joined));

    // The last second of today reads as "tomorrow". Otherwise the day is named only if it is not
    // today, and the year only if it is another one.
    it.each([
        ['2024-05-01 23:59:59', 'Until tomorrow'],
        ['2024-05-01 18:00:00', 'Until 6:00 PM'],
        ['2024-05-08 18:00:00', 'Until May 8 6:00 PM'],
        ['2025-05-08 18:00:00', 'Until May 8, 2025 6:00 PM'],
    ])('says until when a status of %s holds', (datetime, text) => {
        expect(DateUtils.getStatusUntilDate(datetime, 'America/New_York', 'America/New_York')).toBe(text);
    });

    it('keeps moments as texts in the order of time', () => {
        expect(DateUtils.getDBTime()).toBe('2024-05-01 16:00:00.000');
        // One millisecond less carries through seconds, minutes and hours. Since each part has a
        // fixed width, comparing the texts compares the moments.
        expect(DateUtils.subtractMillisecondsFromDateTime('2024-05-01 16:00:00.000', 1)).toBe('2024-05-01 15:59:59.999');
    });
});
