import {renderHook} from '@testing-library/react';
import {expect, test} from 'vitest';
import {useDraft} from './useDraft';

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
