/*
 * Loads a language, then checks that patterns written for people come out in its order and words,
 * while a purely numeric pattern stays as it is.
 */
import {TZDate} from '@date-fns/tz';
import {expect, it} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {DateUtils} from './DateUtils';
import {formatDate} from './formatDate';

/**
 * The loading happens inside the test and counts towards its time, so the limit is a whole minute.
 */
const LOADING_A_LANGUAGE = {timeout: 60_000};

/** In UTC it is already the second of May. */
const EVENING = new TZDate(2024, 4, 1, 18, 30, 'America/Los_Angeles');

it.for([
    ['en', 'MMM d, yyyy h:mm a', 'May 1, 2024 6:30 PM'],
    ['de', 'MMM d, yyyy h:mm a', '1. Mai 2024, 18:30'],
    ['de', 'EEEE, MMM d', 'Mittwoch, 1. Mai'],
    ['de', 'h:mm a', '18:30'],
    ['de', 'yyyy-MM-dd HH:mm:ss', '2024-05-01 18:30:00'],
    ['pl', 'MMMM d', '1 maja'],
    ['ja', 'MMMM d, yyyy', '2024年5月1日'],
    ['zh-hans', 'MMM d', '5月1日'],
] as const)('%s writes %s', LOADING_A_LANGUAGE, async ([locale, pattern, text]) => {
    await IntlStore.load(locale);
    expect(formatDate(EVENING, pattern)).toBe(text);
});

it.for(['de', 'zh-hans'] as const)('a picked time of day is read alike in %s', LOADING_A_LANGUAGE, async (locale) => {
    // The joined text is for machines and has to stay the same whichever language is loaded.
    await IntlStore.load(locale);
    expect(DateUtils.combineDateAndTime('02:30 PM', '2024-05-01')).toBe('2024-05-01 14:30:00');
});
