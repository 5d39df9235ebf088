/*
 * Runs the text from getStartCode in a test page and plays the desktop process around it: what the
 * page posts lands in sent, and what the desktop would say goes in as a 'desktop-event'. The code
 * is installed once, so its bridge and window listeners serve all the tests, and only sent is
 * emptied between them.
 */
import {beforeAll, beforeEach, expect, it, vi} from 'vitest';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import type {DesktopBridge} from '@src/libs/platform/desktop/desktopBridge';
import {PAGE_ORIGIN} from '../addresses';
import {getStartCode} from './pageCode';
import type {DesktopMessage, PageMessage} from './pageCode';

const sent: PageMessage[] = [];
let bridge: DesktopBridge;

const receive = (message: DesktopMessage) => window.dispatchEvent(new CustomEvent('desktop-event', {detail: JSON.stringify(message)}));
/**
 * Event listeners of the bridge run as microtasks, so a timer comes after them.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeAll(() => {
    const page = globalThis as unknown as {happyDOM: {setURL: (url: string) => void}};
    // The address has to be set before the code runs, because installBridge gives no bridge to a
    // page of another origin.
    page.happyDOM.setURL(`${PAGE_ORIGIN}/`);
    Object.assign(globalThis, {sendToDesktop: (message: string) => sent.push(JSON.parse(message) as PageMessage)});
    // As in the window, the code arrives as text.
    // oxlint-disable-next-line no-eval
    (0, eval)(getStartCode({origin: PAGE_ORIGIN, sender: 'sendToDesktop', event: 'desktop-event'}));
    bridge = Reflect.get(globalThis, 'desktopBridge') as DesktopBridge;
});
beforeEach(() => {
    // Emptied in place, since sendToDesktop pushes into this very array. The first time, this also
    // drops the state that the code reports while it is installed.
    sent.length = 0;
});

it('takes every channel in one direction only, and refuses all others at once', () => {
    for (const channel of Object.values(DESKTOP_EVENTS)) {
        const isRefused = (attempt: () => unknown) => {
            try {
                attempt();
                return false;
            } catch (error) {
                return String(error).includes(`'${channel}'`);
            }
        };
        // A channel that both directions refuse fails here as well as one that both take. The name
        // is in the pair so that a failure shows it.
        expect([channel, isRefused(() => bridge.send(channel))]).toEqual([channel, !isRefused(() => bridge.on(channel, () => {}))]);
    }
    // A refused send throws before it posts, so these are the 13 outgoing channels.
    expect(sent).toHaveLength(13);
    // Names are compared with their case, and the check throws at once instead of giving a
    // rejected promise.
    expect(() => bridge.invoke('requestdeviceid')).toThrow("'requestdeviceid'");
    expect(Reflect.get(globalThis, 'sendToDesktop')).toBeUndefined();
});

it('carries messages and answers, and keeps listeners apart from failures', async () => {
    Reflect.apply(bridge.send, bridge, ['download', {url: 'a'}, 'dropped']);
    expect(sent).toEqual([{type: 'send', channel: 'download', payload: [{url: 'a'}]}]);

    const listeners = [vi.fn<(payload: unknown) => void>(), vi.fn<(payload: unknown) => void>()];
    listeners.forEach((listener) => bridge.on('download-started', listener));
    receive({type: 'event', channel: 'download-started', payload: [{url: 'a'}]});
    await settle();
    listeners.forEach((listener) => expect(listener.mock.calls).toEqual([[{url: 'a'}]]));
    bridge.removeAllListeners('download-started');
    receive({type: 'event', channel: 'download-started', payload: []});
    await settle();
    listeners.forEach((listener) => expect(listener).toHaveBeenCalledTimes(1));

    const [answered, failed] = [bridge.invoke('requestDeviceID'), bridge.invoke('check-location-permission')];
    // The 'download' message from above is still in sent, but has no id and falls out.
    const ids = sent.flatMap((message) => ('id' in message ? [message.id] : []));
    // Answered in reverse order, so that only the id can bring each answer to its own promise.
    receive({type: 'answer', id: ids[1] ?? 0, error: 'No such thing'});
    receive({type: 'answer', id: ids[0] ?? 0, answer: 'device'});
    await expect(answered).resolves.toBe('device');
    await expect(failed).rejects.toThrow('No such thing');
});

it('has the focus only once it is visible, as a window that comes back from the task bar', () => {
    // The document claims the focus throughout, so the first false below comes from the hidden
    // window alone.
    vi.spyOn(document, 'hasFocus').mockReturnValue(true);
    const visibility = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
    window.dispatchEvent(new Event('focus'));
    visibility.mockReturnValue('visible');
    document.dispatchEvent(new Event('visibilitychange'));
    expect(sent).toEqual([
        {type: 'state', isVisible: false, hasFocus: false},
        {type: 'state', isVisible: true, hasFocus: true},
    ]);
    vi.restoreAllMocks();
});

it('sends new windows to the browser of the user', () => {
    window.open('https://help.tallivo.example/', '_blank');
    document.body.innerHTML = '<a href="/r/1">here</a><a href="https://elsewhere.example/" target="_blank">there</a>';
    // The clicks must bubble to reach the handler on the window. They carry no modifier keys, so
    // the target alone decides: the first link stays in the page and sends nothing.
    document
        .querySelectorAll('a')
        .forEach((link) => link.dispatchEvent(new MouseEvent('click', {bubbles: true, composed: true, cancelable: true})));
    expect(sent).toEqual([
        {type: 'openOutside', url: 'https://help.tallivo.example/'},
        {type: 'openOutside', url: 'https://elsewhere.example/'},
    ]);
});
