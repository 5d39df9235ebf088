/*
 * Runs the kit's helpers on worked examples, from text folding and number formats to requests and
 * cached report histories. Requests go through one mock of fetch: `answer` sets what later calls
 * receive, and `sent` reads back the latest call. The mock is installed before each test and reset
 * afterwards, so no reply or recorded call passes on to the next test. Some tests dispatch events
 * on `window`, so they need an environment like a browser's.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {API} from './API';
import {Cookie} from './Cookie';
import {getOSAndName} from './Device';
import {fastMerge} from './fastMerge';
import {cleanFileNameCharacters} from './fileNames';
import {foldText} from './foldText';
import {md5} from './md5';
import {createNetwork} from './Network';
import {Num} from './Num';
import {PubSub} from './PubSub';
import {ReportHistoryStore} from './ReportHistoryStore';
import {htmlDecode} from './htmlDecode';
import {isValidURL} from './isValidURL';
import {Str} from './str';
import {hasCodesBesideTags, hasWaysDown} from './tagColumns';
import {Templates} from './Templates';
import {findAddresses, Url} from './Url';

const fetchMock = vi.fn<(url: string, options?: RequestInit) => Promise<Response>>();
/** The address and the fields of the latest request. */
const sent = () => {
    const [url, options] = fetchMock.mock.lastCall ?? [];
    const body = options?.body;
    // Form-encoded bodies come back with their values, but FormData gives only its field names,
    // joined by commas.
    return [url, body instanceof URLSearchParams ? body.toString() : body instanceof FormData && [...body.keys()].join()];
};
/**
 * Makes a new Response per call, because a body can be read only once. The HTTP status is 200 even
 * where `jsonCode` tells of a failure.
 */
const answer = (reply: object) => fetchMock.mockImplementation(() => Promise.resolve(new Response(JSON.stringify(reply))));

beforeEach(() => {
    vi.stubGlobal('fetch', fetchMock);
});

afterEach(() => {
    vi.unstubAllGlobals();
    fetchMock.mockReset();
});

test.each([
    ['Işık', 'ışık', 'ISIK'],
    ['İlker', 'ilker'],
    ['Γιώργος', 'ΓΙΏΡΓΟΣ', 'γιωργος', 'γιωργοσ'],
    ['Łódź', 'LODZ'],
    ['Straße', 'STRASSE'],
    ['Юлія', 'ЮЛІЯ'],
    ['أحمد عمّان', 'احمد عمان'],
    ['קָפֶה', 'קפה'],
    ['कॉफ़ी', 'कॉफी'],
    ['ＪＲ', 'jr'],
])('"%s" counts as "%s"', (...texts) => {
    // One entry in the set means that all spellings of the row fold alike, including those that
    // the title leaves out.
    expect(new Set(texts.map(foldText)).size).toBe(1);
});

test('numbers', () => {
    expect([Num.number_format(1234567.891, 2), Num.number_format(1234.5, 0, '.', ''), Num.number_format(5, 3, ',', '.')]).toEqual([
        '1,234,567.89',
        '1235',
        '5,000',
    ]);
    // Halves go towards positive infinity: 1234.5 gave 1235 above, but -2.5 gives -2. JavaScript
    // itself would write the last number as "1e+21".
    expect([-0.4, -2.5, 1e21].map((number) => Num.number_format(number))).toEqual(['0', '-2', '1,000,000,000,000,000,000,000']);
    expect(Num.number_format(2.5e-7, 8)).toBe('0.00000025');
    // Counting starts at 0 and there is no blank digit, so 702, which is 26 + 676, is the first
    // code with three letters.
    expect([0, 25, 26, 27, 701, 702].map(Num.toBase26LetterCode)).toEqual(['A', 'Z', 'AA', 'AB', 'ZZ', 'AAA']);
    // The amount includes its tax: 1100 / 1.1 leaves 1000, so the tax is 100 and not 110.
    expect([Num.tax.calculateTaxFromDivisor(1100, 1.1), Num.tax.calculateTaxFromPercentage(1100, '10%')]).toEqual([100, 100]);
});

test('merging keeps both sides, lets lists and null win, and changes neither', () => {
    const target = {a: 1, b: {c: 1}, list: [1, 2]};
    expect(fastMerge(target, {b: {d: 2}, e: null, list: [3]})).toEqual({a: 1, b: {c: 1, d: 2}, list: [3]});
    // With `false` as the third argument a null stays as a value; by default it removes its key,
    // as in the lines around this one.
    expect(fastMerge({a: 1}, {e: null}, false)).toEqual({a: 1, e: null});
    expect(fastMerge({a: {b: 1}, when: new Date(1)}, {a: null, when: new Date(2)})).toEqual({when: new Date(2)});
    expect(target).toEqual({a: 1, b: {c: 1}, list: [1, 2]});
});

test('addresses: the search and the expressions find the same', () => {
    const text =
        'foo.com:99 foo.com:0/a x.foo.nothing john.com@x.com http://a/b_(c)?d=1#e -a-.b.co.uk/~x foo.com_ www.x.org/a/./b a.com-b 1.5';
    const expression = new RegExp(Url.MARKDOWN_URL_REGEX, 'gi');
    // The expected list comes from the expression itself, so the search and the expression have to
    // change together.
    expect(findAddresses(text).map(({address}) => address)).toEqual([...text.matchAll(expression)].map(([address]) => address));
});

test('texts, logins and files', () => {
    expect(['a.b+c@x.co.uk', 'a@b', 'a..b@x.com', "o'neil@x.com", 'a b@x.com'].map(Str.isValidEmail)).toEqual([
        true,
        false,
        false,
        true,
        false,
    ]);
    // "localhost" has no known ending and passes only because a scheme stands before it.
    // "foo.bar1" has neither, and a port may not begin with 0.
    expect(['foo.com/x', 'http://localhost:80/', 'foo.bar1', 'javascript://foo.com', 'foo.com:0'].map(isValidURL)).toEqual([
        true,
        true,
        false,
        false,
        false,
    ]);
    expect([Str.sanitizeURL(' Foo.COM/Ab', 'http'), Str.sanitizeURL('HTTPS://B.com')]).toEqual(['http://foo.com/Ab', 'https://b.com']);
    expect([Str.removeSMSDomain('+15551234567@tallivo.sms'), Str.removeSMSDomain('a@b.com')]).toEqual(['+15551234567', 'a@b.com']);
    expect([Str.isImage('a/b.PNG?x=1'), Str.isVideo('a.mov'), Str.isPDF('pdf.txt')]).toEqual([true, true, false]);
    const names = ['Wei Chen', '伟 陈', 'さくら 山田', '민수 김', 'David 陈', 'ジョン スミス', '王芳 ', '葵 一ノ瀬'].map((name) =>
        name.split(' '),
    );
    // A last name goes first only if it starts with a Chinese or Korean sign and the first name is
    // in East Asian script too. So "David 陈" and "スミス" keep their order, while "一ノ瀬" may have kana
    // inside. "王芳 " has an empty last name and is merely trimmed.
    expect(names.map(([first = '', last = '']) => Str.joinNames(first, last)).join()).toBe(
        'Wei Chen,陈伟,山田さくら,김민수,David 陈,ジョン スミス,王芳,一ノ瀬葵',
    );
    expect([Str.shortenNames('Wei', 'Chen'), Str.shortenNames('伟', '陈'), Str.shortenNames('', '陈')]).toEqual(['Wei', '陈伟', '']);
    expect([Str.recapitalize('NEW YORK-city'), htmlDecode('&eacute;&#39;&amp;lt;')]).toEqual(['New York-City', "é'&lt;"]);
    // With the "u" flag an escaped hyphen outside a class is a syntax error, which is why the
    // helper writes it as "\x2d".
    expect(new RegExp(`^${Str.escapeForRegExp('a.b*[c]-/$')}$`, 'u').test('a.b*[c]-/$')).toBe(true);
    expect(md5('a')).toBe('0cc175b9c0f1b6a831c399e269772661');
});

test('events reach subscribers in order until they leave', () => {
    const calls: unknown[] = [];
    const first = PubSub.subscribe('a', (data) => calls.push(['first', data]));
    const second = PubSub.once('a', (data) => calls.push(['once', data]));
    PubSub.publish('a', 1);
    PubSub.unsubscribe([first, 'unknown']);
    // Reaches nobody: the first subscriber has left, and the second was used up by the first
    // event. The unknown ID in the list above does no harm.
    PubSub.publish('a', 2);
    expect(calls).toEqual([
        ['first', 1],
        ['once', 1],
    ]);
    expect([first, second].map((id) => id.startsWith('a@#@'))).toEqual([true, true]);
    expect([PubSub.publish('nobody'), PubSub.publish('a')]).toEqual([undefined, PubSub]);
});

test('cookies are found by their whole name', () => {
    Cookie.set('lastPage', 'a b;c', 1);
    // "Page" is the end of "lastPage", so a plain search in the cookie text would find it. The
    // stored text is no JSON, so the default comes back.
    expect([Cookie.get('lastPage'), Cookie.get('Page'), Cookie.getJSON('lastPage', 'none')]).toEqual(['a b;c', null, 'none']);
});

test.each([
    ['18_5', '18.5'],
    ['18_6', '26'],
])('Safari 26 on a phone that says iOS %s', (version, osVersion) => {
    const userAgent = `Mozilla/5.0 (iPhone; CPU iPhone OS ${version} like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/26.0 Mobile/15E148 Safari/604.1`;
    // The browser says 26.0 in both rows. A system version of 18_5 is believed, while 18_6 gives
    // way to the browser's 26.
    expect(getOSAndName(userAgent)).toEqual({os: 'iOS', osVersion, deviceName: 'Mobile Safari', deviceVersion: '26.0'});
});

test('templates are found by their path', () => {
    Templates.register(['reports'], {row: 'Hello <%- name %>', more: {cell: 'x'}});
    expect([Templates.get(['reports', 'row'], {name: '<Ann>'}), Templates.get(['reports', 'more', 'cell'])]).toEqual([
        'Hello &lt;Ann&gt;',
        'x',
    ]);
    // A path that stops at a group of templates fails differently from one that leads nowhere.
    expect(() => Templates.get(['reports'])).toThrow("'reports' is not a valid template path");
    expect(() => Templates.get(['a', 'b'])).toThrow("Template 'a,b' is not defined");
});

test('commands go out as forms, and replies to the callbacks of their code', async () => {
    answer({jsonCode: 404});
    const calls: string[] = [];
    const request = new API(createNetwork('/api/'))
        .request('Foo', {a: 0})
        .done(() => calls.push('done'))
        .always(() => calls.push('always'))
        .unhandled(() => calls.push('unhandled'))
        .fail((code) => calls.push(`fail ${code}`))
        .handle([404, 200], () => calls.push('handled'));
    await request.settled;
    // Nothing is awaited before the check, so a callback added after the reply has to run at once.
    request.fail(() => calls.push('late'));
    // The order is that of the kinds, not of registration: `always` was added before `fail` but
    // runs after it. `unhandled` stays silent because `handle` took the 404.
    expect(calls).toEqual(['handled', 'fail 404', 'always', 'late']);
    expect(sent()).toEqual(['/api/Foo', 'a=0']);

    await createNetwork('/api').keepalive({command: 'Foo', items: [{a: 1, b: 2}, 'x']});
    expect(sent()).toEqual(['/api?&command=Foo', 'command,items[0][a],items[0][b],items[1]']);
});

test('failures are reported unless the page is really being left', async () => {
    const network = createNetwork('/api/');
    const onFailure = vi.fn<() => void>();
    network.registerNetworkFailureHandler(onFailure);
    // Returns the number of all reports so far, not only those of this step, hence 1, 1 and 2
    // below. The request itself rejects each time; only the report may be left out.
    const failAfter = async (...events: string[]) => {
        events.forEach((name) => window.dispatchEvent(new Event(name)));
        fetchMock.mockImplementation(() => Promise.resolve(new Response('{"jsonCode": 500}', {status: 500})));
        await expect(network.get('/revision.txt')).rejects.toThrow('500');
        return onFailure.mock.calls.length;
    };
    // The user was asked about leaving, and stayed.
    expect(await failAfter('beforeunload')).toBe(1);
    expect(onFailure).toHaveBeenCalledWith(500, {jsonCode: 500});
    expect(await failAfter('beforeunload', 'pagehide')).toBe(1);
    // A page can come back after "pagehide", and from then on failures count again.
    expect(await failAfter('pageshow')).toBe(2);
});

test('a report history is fetched from where it ends', async () => {
    const action = (sequenceNumber: number, shouldShow = true) => ({
        sequenceNumber,
        shouldShow,
        reportActionID: `${sequenceNumber}`,
        reportActionTimestamp: sequenceNumber,
    });
    const store = new ReportHistoryStore(new API(createNetwork('/api/')), PubSub);
    store.bindCacheClearingEvents(['signedOut']);
    answer({jsonCode: 200, history: [action(2), action(1, false)]});
    expect(await store.get('7')).toEqual([action(2)]);
    expect(sent()[1]).toBe('reportID=7&offset=0');
    answer({jsonCode: 200, history: [action(3), action(2)]});
    expect(await store.get('7')).toEqual([action(3), action(2)]);
    // The offset is the highest sequence number already held. Action 2 arrives a second time here
    // and must not appear twice.
    expect(sent()[1]).toBe('reportID=7&offset=2');
    PubSub.publish('signedOut');
    answer({jsonCode: 500});
    await expect(store.get('7')).rejects.toThrow('500');
    // Offset 0 shows that the event emptied the cache; otherwise the request would start from 3.
    expect(sent()[1]).toBe('reportID=7&offset=0');
});

test('a file name keeps no mark that hides how it ends', () => {
    // U+202E makes what follows run from right to left, so this name would be shown as
    // "Rechnungexe.pdf".
    expect(cleanFileNameCharacters('Rechnung\u202Efdp.exe')).toBe('Rechnungfdp.exe');
    expect(cleanFileNameCharacters('\u2067a/b\u2069.pdf')).toBe('a_b.pdf');
});

test.each([
    ['Land,Land GL Code,City,City GL Code,City (enabled)', true],
    ['Land,Land GL Code', true],
    ['Land,City', false],
    ['Land,Land GL Code,City', true],
    ['Land', false],
])('the lists of tags in "%s" have their codes beside them: %s', (titles, hasCodes) => {
    // Only every second title is checked against the one before it, so a last list may lack its
    // codes. "City (enabled)" ends the tag columns and is not compared.
    expect(hasCodesBesideTags(titles.split(','))).toBe(hasCodes);
});

test.each([
    ['Land,City;Norge,Ål;Norge,Tromsø;Sverige,Ål', true],
    ['Land,City;Norge,Ål;,Tromsø;Sverige,Ål', true],
    ['Land,Team;Norge,Design;;Sverige,Build;,Sales;,Law', false],
    ['Land,Team;Norge,Design;Sverige,Build;Norge,Sales;,Law', false],
])('the lists of tags in "%s" depend on each other: %s', (sheet, isDependent) => {
    // Blank rows are dropped first. A gap in the first column above a later name means dependence,
    // and so does a repeated name if the column is filled to its end. In the last sheet "Norge"
    // repeats, but the column ends before "Law", so the lists are independent.
    expect(hasWaysDown(sheet.split(';').map((row) => row.split(',')))).toBe(isDependent);
});
