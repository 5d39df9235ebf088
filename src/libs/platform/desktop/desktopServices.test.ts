/*
 * Tests visibility, downloads, notices and browser names against a fake desktop bridge. The bridge
 * records in `sent` what the client sends, answers the synchronous question from `state`, and lets
 * a test speak as the desktop through `tell`. It is set up once for all tests, and so are the
 * client's subscriptions to it; only `sent` is emptied before each test. Globals, spies and timers
 * are put back after each one.
 */
import {afterEach, beforeEach, describe, expect, it, vi} from 'vitest';
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getBrowser} from '../device/Browser';
import {fileDownload} from '@src/libs/files/fileDownload';
import {clearReportNotifications, showCommentNotification} from '../LocalNotification';
import {translateLocal} from '@src/libs/formats/Localize';
import {getCommandURL} from '@src/libs/server/Network/apiRoot';
import {isVisible, onVisibilityChange} from '../Visibility';

vi.mock('../Sound', () => ({playSound: vi.fn<() => Promise<void>>(async () => {}), SOUNDS: {RECEIVE: 'receive'}}));

/**
 * Hoisted above the imports, so the bridge is already on the global object when the imported
 * modules run.
 */
const desktop = vi.hoisted(() => {
    // One listener for each channel is enough, because `listenToDesktop` calls `on` only for the
    // first subscription and spreads the payload itself. The map must outlive a single test: the
    // client would not register a second time.
    const listeners = new Map<string, (...payload: unknown[]) => void>();
    const sent: unknown[][] = [];
    // `questions` counts the synchronous calls, which hold up the page and should therefore be
    // rare.
    const state = {isVisible: true, questions: 0};
    Object.assign(globalThis, {
        desktopBridge: {
            send: (...message: unknown[]) => void sent.push(message),
            sendSync: () => {
                state.questions += 1;
                return state.isVisible;
            },
            invoke: async () => undefined,
            on: (channel: string, listener: () => void) => void listeners.set(channel, listener),
            removeAllListeners: () => {},
        },
    });
    return {sent, state, tell: (channel: string, ...payload: unknown[]) => listeners.get(channel)?.(...payload)};
});

beforeEach(() => {
    // Emptied in place, since `send` goes on pushing to this same array.
    desktop.sent.length = 0;
});
afterEach(() => {
    // Leaves the desktop bridge alone, which was assigned directly and not stubbed.
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
    vi.useRealTimers();
});

it('asks for the visibility again once the focus has changed, and ends subscriptions one by one', () => {
    const [first, second] = [vi.fn<() => void>(), vi.fn<() => void>()];
    const answers: boolean[] = [];
    const removeFirst = onVisibilityChange(first);
    onVisibilityChange(() => answers.push(isVisible()));
    onVisibilityChange(second);
    // Two reads cost one question: the answer is kept until the focus changes.
    expect([isVisible(), isVisible(), desktop.state.questions]).toEqual([true, true, 1]);
    desktop.state.isVisible = false;
    desktop.tell('blur');
    removeFirst();
    desktop.state.isVisible = true;
    desktop.tell('focus');
    expect(answers).toEqual([false, true]);
    // Each inner empty array is one call without arguments. The first listener heard only the
    // blur; the second heard the focus as well, although the first had been removed in between.
    expect([first, second].map(({mock}) => mock.calls)).toEqual([[[]], [[], []]]);
});

describe('downloads', () => {
    const url = 'http://app.localhost/receipts/1.pdf';

    it('waits for the notice about its own address, or for five seconds', async () => {
        vi.useFakeTimers();
        const over: string[] = [];
        const [downloaded, lost] = [url, 'http://app.localhost/receipts/2.pdf'].map((address) =>
            fileDownload(address, 'Receipt.pdf').then(() => over.push(address)),
        );
        // Checked before anything is awaited, so the message has to go out in the synchronous part
        // of `fileDownload`.
        expect(desktop.sent[0]).toEqual(['download', {url, options: {filename: 'Receipt.pdf', saveAs: true}}]);
        // A notice about another address must leave both downloads waiting; the next one ends only
        // the download whose address it carries.
        desktop.tell('download-completed', {url: 'http://app.localhost/other'});
        desktop.tell('download-started', {url});
        await downloaded;
        // The fake clock moves only here, so both waits began at 0. At 4999 ms the second is still
        // pending, and one more millisecond reaches the five seconds.
        await vi.advanceTimersByTimeAsync(4999);
        expect(over).toEqual([url]);
        await vi.advanceTimersByTimeAsync(1);
        await lost;
        expect(over).toHaveLength(2);
    });

    // A JSON answer counts as a failure even with status 200, with or without a charset behind the
    // type. A CSV with status 500 is not saved either.
    it.each([
        {type: 'text/csv', status: 200, isSaved: true},
        {type: 'application/json', status: 200, isSaved: false},
        {type: 'application/json; charset=utf-8', status: 200, isSaved: false},
        {type: 'text/csv', status: 500, isSaved: false},
    ])('saves an export answered with $type and status $status: $isSaved', async ({type, status, isSaved}) => {
        vi.stubGlobal(
            'fetch',
            vi.fn<typeof fetch>(async () => new Response('a,b', {status, headers: {'content-type': type}})),
        );
        const names: string[] = [];
        // Stands in for the browser's saving: the name is read from the link at the moment it is
        // clicked. It takes a `function`, as an arrow would not have the link as `this`.
        vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function click(this: HTMLAnchorElement) {
            names.push(this.download);
        });
        const onFailed = vi.fn<() => void>();
        await fileDownload(
            getCommandURL({command: 'Export'}),
            'March/April.csv',
            '',
            false,
            new FormData(),
            CONST.NETWORK.METHOD.POST,
            onFailed,
        );
        // Either one file is saved or the failure is reported once, never both. The slash in the
        // name has become an underscore.
        expect({names, failures: onFailed.mock.calls.length}).toEqual(
            isSaved ? {names: ['March_April.csv'], failures: 0} : {names: [], failures: 1},
        );
        // An export is announced without a payload, unlike the download by address above, and this
        // holds for the failed rows too.
        expect(desktop.sent).toEqual([['download']]);
    });

    it('never fetches an address of somebody else', async () => {
        const open = vi.spyOn(window, 'open').mockReturnValue(null);
        const request = vi.fn<typeof fetch>();
        vi.stubGlobal('fetch', request);
        // POST alone must not lead to a request: with a foreign address, a new window is opened
        // instead.
        await fileDownload('https://elsewhere.example/a.csv', 'a.csv', '', false, undefined, CONST.NETWORK.METHOD.POST);
        expect(open).toHaveBeenCalledWith('https://elsewhere.example/a.csv', '_blank', expect.anything());
        expect(request).not.toHaveBeenCalled();
    });
});

describe('notices', () => {
    const shown: FakeNotification[] = [];
    // Extends `EventTarget` so that the client's listeners work and a test can dispatch a click.
    // Each instance adds itself to `shown`, in the order of creation.
    class FakeNotification extends EventTarget {
        static permission = 'granted';

        static requestPermission = vi.fn<() => Promise<string>>(async () => 'denied');

        data: unknown;

        isClosed = false;

        constructor(
            readonly title: string,
            readonly options: NotificationOptions,
        ) {
            super();
            this.data = options.data;
            shown.push(this);
        }

        /**
         * Dispatches `close` as a real notification does, so that code listening for it runs here
         * too.
         */
        close() {
            this.isClosed = true;
            this.dispatchEvent(new Event('close'));
        }
    }
    // The second person is known only by a phone number login, and only the second message part is
    // a comment. The tests below expect a formatted number and plain text without tags.
    const action = {
        reportActionID: '1',
        actionName: 'ADDCOMMENT',
        created: '2026-01-01 10:00:00.000',
        person: [{text: 'Priya'}, {text: '+12025550143@tallivo.sms'}],
        message: [
            {type: 'TEXT', html: 'no comment'},
            {type: 'COMMENT', html: 'Lunch at <strong>one</strong>?'},
        ],
    } as unknown as ReportAction;

    beforeEach(() => {
        shown.length = 0;
        vi.stubGlobal('Notification', FakeNotification);
    });

    it('names the group and who wrote; a click opens the chat and brings the window to the front', async () => {
        const onClick = vi.fn<() => void>();
        const group = {reportID: '7', type: 'chat', chatType: 'group', reportName: 'Lunch'} as Report;
        await showCommentNotification(group, action, onClick);
        await showCommentNotification({reportID: '8', type: 'chat'}, action, onClick);
        // With a group the title is its name and the authors move into the body; without one the
        // authors are the title.
        expect(shown.map(({title, options}) => [title, options.body, options.silent])).toEqual([
            ['Lunch', 'Priya,(202) 555-0143: Lunch at one?', true],
            ['Priya,(202) 555-0143', 'Lunch at one?', true],
        ]);
        shown[0]?.dispatchEvent(new Event('click'));
        expect(onClick).toHaveBeenCalledOnce();
        expect(desktop.sent).toEqual([['requestFocusApp']]);
        clearReportNotifications(undefined);
        // Clearing without a report ID leaves the notice of report 8 open; it closes once its own
        // ID is given.
        expect(shown.map(({isClosed}) => isClosed)).toEqual([true, false]);
        clearReportNotifications('8');
        expect(shown[1]?.isClosed).toBe(true);
    });

    it('words what nobody has written as the inbox does', async () => {
        const originalMessage = {cancellationReason: CONST.REPORT.CANCEL_PAYMENT_REASONS.ADMIN};
        const cancelled = {...action, actionName: 'REIMBURSEMENTDEQUEUED', originalMessage} as ReportAction;
        await showCommentNotification({reportID: '8', type: 'chat'}, cancelled, () => {});
        expect(shown[0]?.options.body).toBe(translateLocal('iou.adminCanceledRequest'));
    });

    it('shows nothing without permission', async () => {
        // Nothing sets this back, so tests that expect a notice have to come before this one.
        FakeNotification.permission = 'default';
        await showCommentNotification({reportID: '7'}, action, () => {});
        expect(FakeNotification.requestPermission).toHaveBeenCalledOnce();
        expect(shown).toEqual([]);
    });
});

// Edge and Opera also name Chrome and Safari, so these rows show that the more specific mark wins.
it.each([
    ['Mozilla/5.0 (X11) Chrome/120.0 Safari/537.36 Edg/120.0', 'Edge'],
    ['Mozilla/5.0 (X11) Chrome/120.0 Safari/537.36 OPR/106.0', 'Opera'],
    ['Mozilla/5.0 (Windows NT 10.0; Trident/7.0; rv:11.0) like Gecko', 'IE'],
    ['Mozilla/5.0 (X11; rv:120.0) Gecko/20100101 Firefox/120.0', 'firefox'],
    ['curl', 'other'],
])('takes %s for %s', (userAgent, browser) => {
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(userAgent);
    expect(getBrowser()).toBe(browser);
});
