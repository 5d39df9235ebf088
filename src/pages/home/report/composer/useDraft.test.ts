import {renderHook} from '@testing-library/react';
import {beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDraft} from './useDraft';

Lodex.init({keys: LODEXKEYS});
beforeEach(() => Lodex.set(LODEXKEYS.SESSION, {authToken: 'token'}));

test('a window that closes leaves no text behind that has been sent', async () => {
    const canClose = () => window.dispatchEvent(new Event('beforeunload', {cancelable: true}));
    let reachDisk = () => {};
    const saved = new Promise<void>((resolve) => {
        reachDisk = resolve;
    });
    const {result} = renderHook(() => useDraft('1', () => saved));
    result.current.keep('On my way');
    expect(canClose()).toBe(true);
    result.current.keep('');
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
    unmount();
    expect(save.mock.calls).toEqual([['Between us']]);
});
