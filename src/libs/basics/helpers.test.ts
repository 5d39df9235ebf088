/*
 * Pins down the behaviour of small helpers for addresses, sounds, text, search and records, each
 * through literal inputs and expected results. Only the sound test needs outside state, a fake
 * clock and a replaced chime, and both are put back after each test.
 */
import {afterEach, expect, it, vi} from 'vitest';
import {getFirstAlphanumericLetter} from '@src/libs/text/getFirstAlphanumericLetter';
import {filterObject, shallowCompare} from './ObjectUtils';
import {SafeString} from '@src/libs/diagnostics/SafeString';
import {playSound, SOUNDS} from '@src/libs/platform/Sound';
import * as chimes from '@src/libs/platform/Sound/chime';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {
    appendParam,
    extractUrlDomain,
    getPathFromURL,
    getSearchParamFromUrl,
    getUrlWithParams,
    hasSameTallivoOrigin,
} from '@src/libs/text/Url';

// Without this, a test that follows the sound test would run on a clock that stands still and with
// the chime still replaced.
afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
});

// The parameter goes before the fragment, a present one is replaced where it stands, and
// `homestate` is not taken for `state` although it ends alike.
it.each([
    ['/a', '/a?state=CA'],
    ['/a?x=1#top', '/a?x=1&state=CA#top'],
    ['/a?state=NY&x=1', '/a?state=CA&x=1'],
    ['/a?homestate=NY', '/a?homestate=NY&state=CA'],
])('sets a parameter of %s', (url, expected) => expect(appendParam(url, 'state', 'CA')).toBe(expected));

it('reads and changes addresses', () => {
    expect(getUrlWithParams('/a?x=1', {y: 2, z: ''})).toBe('/a?x=1&y=2');
    expect(getSearchParamFromUrl('settings?backTo=%2Fr%2F1', 'backTo')).toBe('/r/1');
    expect(getPathFromURL('https://new.example.com/r/1?a=b#c')).toBe('r/1?a=b#c');
    expect(getPathFromURL('r/1')).toBe('');
    expect(extractUrlDomain('https://www.example.com/a')).toBe('example.com');
    expect(hasSameTallivoOrigin('https://www.example.com/a', 'https://example.com')).toBe(true);
    expect(hasSameTallivoOrigin('https://example.com:80', 'https://example.com')).toBe(false);
});

it('plays one sound after the other', async () => {
    vi.useFakeTimers();
    const chime = vi.spyOn(chimes, 'chime').mockResolvedValue();
    const sounds = [SOUNDS.DONE, SOUNDS.RECEIVE, SOUNDS.DONE].map(playSound);
    // All three sounds are asked for at once, yet only the first starts; the others wait their
    // turn.
    expect(chime).toHaveBeenCalledTimes(1);
    await vi.advanceTimersByTimeAsync(300);
    expect(chime).toHaveBeenCalledTimes(2);
    await vi.advanceTimersByTimeAsync(600);
    // Awaited only after the clock has moved on by 900 ms in all, since under fake timers the
    // waiting sounds would never finish by themselves.
    await Promise.all(sounds);
    expect(chime).toHaveBeenCalledTimes(3);
});

const circular: Record<string, unknown> = {};
// `JSON.stringify` throws on a value that holds itself, so the last row expects the plain object
// text instead.
circular.self = circular;
it.each([
    [null, ''],
    [true, 'true'],
    [['a', 1], '["a",1]'],
    [{a: 1}, '{"a":1}'],
    [new Map(), '[object Map]'],
    [new Error('Gone'), 'Error: Gone'],
    [circular, '[object Object]'],
])('writes a value as text', (value, text) => expect(SafeString(value)).toBe(text));

it('finds what has every word of a query', () => {
    const cities = ['New York', 'Newark', 'York', 'Αθήνα', 'Işıklar'];
    const search = (query: string) => tokenizedSearch(cities, query, (city) => [city]);
    expect([search('ΑΘΗΝΑ'), search('ışık')]).toEqual([['Αθήνα'], ['Işıklar']]);
    // Words may come in any order but all must be found, which is why "yo NE" leaves out "York"
    // and "Newark". A blank query keeps the whole list.
    expect([search('yo NE'), search('new'), search('  ')]).toEqual([['New York'], ['New York', 'Newark'], cities]);
});

it('takes the letter of a name without its accent', () => {
    expect(['Élan', '#1 team', '?!'].map(getFirstAlphanumericLetter)).toEqual(['E', '1', '']);
});

it('compares records by their present members', () => {
    expect(shallowCompare({a: 1, b: undefined}, {a: 1})).toBe(true);
    expect(shallowCompare({a: null}, {})).toBe(false);
    expect(shallowCompare(undefined, {})).toBe(false);
    expect(filterObject({a: 1, b: 2}, (key, value) => key === 'a' || value > 2)).toEqual({a: 1});
});
