/*
 * Runs the draft hook through closing, signing out, sharing a draft between windows and a full
 * disk. Two hooks rendered with the same id stand in for two windows, and promises resolved by
 * hand decide when a save reaches the disk. The last test saves through the real store instead of
 * a mock.
 */
import {renderHook} from '@testing-library/react';
import {beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {keepTypedComment} from '@src/libs/actions/reports/ReportChatActions';
import {handleLostWrite} from '@src/libs/server/Network/lostWrites';
import {createSmallDisk} from '../../../../../tests/smallDisk';
import {useDraft} from './useDraft';

Lodex.init({keys: LODEXKEYS, onWriteLost: handleLostWrite});
// A flush without an auth token drops the text, and one test ends the session, so each test needs
// a new one.
beforeEach(() => Lodex.set(LODEXKEYS.SESSION, {authToken: 'token'}));

test('a window that closes leaves no text behind that has been sent', async () => {
    // `dispatchEvent` returns false once a listener cancels the event, which here means that the
    // window is being held open.
    const canClose = () => window.dispatchEvent(new Event('beforeunload', {cancelable: true}));
    let reachDisk = () => {};
    const saved = new Promise<void>((resolve) => {
        reachDisk = resolve;
    });
    const {result} = renderHook(() => useDraft('1', () => saved));
    result.current.keep('On my way');
    expect(canClose()).toBe(true);
    result.current.keep('');
    // Flushing the empty text starts the save at once, and its promise holds the window until
    // `reachDisk` resolves it.
    result.current.flush();
    expect(canClose()).toBe(false);
    reachDisk();
    await expect.poll(canClose).toBe(true);
});

test('what is typed while the session ends is not left to whoever signs in next', async () => {
    const save = vi.fn<(text: string) => Promise<void>>().mockResolvedValue();
    const {result, unmount} = renderHook(() => useDraft('2', save));
    result.current.keep('Between us');
    result.current.flush();
    await Lodex.set(LODEXKEYS.SESSION, null);
    result.current.keep('Between us two');
    // Unmounting flushes, but with the session gone the newer text is dropped, so `save` has seen
    // only the first one.
    unmount();
    expect(save.mock.calls.map(([text]) => text)).toEqual(['Between us']);
});

test('a text that is being typed in another window is left to that one, and taken over once it has gone', async () => {
    const save = vi.fn<(text: string) => Promise<void>>().mockResolvedValue();
    const show = vi.fn<(text: string) => void>();
    let reachDisk = () => {};
    const saved = new Promise<void>((resolve) => {
        reachDisk = resolve;
    });
    const typing = renderHook(() => useDraft('3', () => saved));
    typing.result.current.keep('First words and m');

    const {current: other} = renderHook(() => useDraft('3', save)).result;
    expect(other.rescuedText).toBe('First words and m');
    // This shows nothing yet, because the rescue is still pending. It only sets what the rescue
    // will show when it ends.
    other.follow('First words', show);
    typing.result.current.keep('First words and more');
    typing.result.current.flush();
    // The first keeper holds the lock until its save is done, so the second skips saving and shows
    // the newest noted text, not the stored 'First words'.
    await expect.poll(() => show.mock.calls).toEqual([['First words and more']]);
    other.follow('First words and more', show);
    expect([save.mock.calls, show.mock.lastCall]).toEqual([[], ['First words and more']]);

    reachDisk();
    await expect.poll(() => localStorage.getItem('unstoredDraft_undefined_3')).toBeNull();
    // Nobody holds the lock now, so a note left like this is saved by the next keeper that mounts.
    localStorage.setItem('unstoredDraft_undefined_3', 'Left behind');
    renderHook(() => useDraft('3', save));
    await expect.poll(() => save.mock.calls.map(([text]) => text)).toEqual(['Left behind']);
});

test('a text that the disk refuses is kept beside it until there is room, and never put over what the store has got since', async () => {
    const disk = createSmallDisk();
    const open = () => renderHook(() => useDraft('4', (text, onSaved) => keepTypedComment('4', text, onSaved))).result.current;
    const isStored = () => disk.use((store) => store.get('reportDraftComment_4'));
    disk.isFull = true;
    const keeper = open();
    keeper.keep('Half a thought');
    keeper.flush();
    await new Promise((resolve) => setTimeout(resolve, 500));
    expect(localStorage.getItem('unstoredDraft_undefined_4')).toBe('Half a thought');
    // The store has the text although the disk lacks it: a new keeper finds nothing to rescue, and
    // the old one no longer counts it as pending.
    expect([open().rescuedText, keeper.isCommentPendingSaved.current]).toEqual([undefined, false]);
    disk.isFull = false;
    await expect.poll(isStored, {timeout: 20_000}).toBe('Half a thought');
    await expect.poll(() => localStorage.getItem('unstoredDraft_undefined_4')).toBeNull();
}, 30000);
