/*
 * Runs the hook against the real shared store and checks what a caller gets back and how often it
 * is redrawn. Each test writes its records first, mounts the hook, then writes again inside act,
 * so that React has handled the change before the next expectation. The store is set up once for
 * all tests and emptied before each one, so the same report keys can be used again.
 */
import {act, render, renderHook, screen, waitFor} from '@testing-library/react';
import {beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {store} from './instance';
import type {LodexKey} from './records';
import {useLodex} from './useLodex';

/** Keys of the tests; the client's own tables need not know them. */
const key = (name: string) => name as LodexKey;

beforeAll(async () => {
    // Makes report_ a family's prefix, which lets a test read all reports through that one key.
    store.init({keys: {DARUZUZION: {REPORT: 'report_'}}});
    await store.getAllKeys();
});

beforeEach(() => store.clear());

test('gives the value, follows it, and says when it is known', async () => {
    await store.set('report_1', {name: 'a'});
    const {result} = renderHook(() => useLodex(key('report_1')));
    expect(result.current).toStrictEqual([{name: 'a'}, {status: 'loaded'}]);
    await act(() => store.merge('report_1', {name: 'b'}));
    expect(result.current[0]).toStrictEqual({name: 'b'});
    // Null removes the record: the value becomes undefined, but the status stays loaded, since the
    // absence is known.
    await act(() => store.set('report_1', null));
    expect(result.current).toStrictEqual([undefined, {status: 'loaded'}]);
});

test('redraws only when the selected part changes, also with a selector made anew at each redraw', async () => {
    await store.multiSet({report_1: {name: 'a', total: 1}, report_2: {name: 'b', total: 2}});
    const draw = vi.fn<() => void>();
    function Names() {
        const [names] = useLodex(key('report_'), {
            selector: (reports) => Object.values((reports ?? {}) as Record<string, {name: string}>).map(({name}) => name),
        });
        draw();
        return <p>{names?.join(' ')}</p>;
    }
    render(<Names />);
    // The selector runs again and builds a new array, but it equals the last one, so the old array
    // is kept and nothing is drawn.
    await act(() => store.merge('report_1', {total: 5}));
    expect(draw).toHaveBeenCalledOnce();
    await act(() => store.merge('report_1', {name: 'c'}));
    expect(screen.getByText('c b')).toBeTruthy();
    expect(draw).toHaveBeenCalledTimes(2);
});

test('follows a changing key and a changing dependency; an undefined key gives nothing', async () => {
    await store.multiSet({report_1: {name: 'a'}, report_2: {name: 'b'}});
    let suffix = '!';
    const selector = (report: unknown) => `${(report as {name: string} | undefined)?.name}${suffix}`;
    const {result, rerender} = renderHook(
        ({id, mark}: {id: string; mark: string}) => useLodex(id ? key(id) : undefined, {selector}, [mark]),
        {
            initialProps: {id: 'report_1', mark: '!'},
        },
    );
    expect(result.current[0]).toBe('a!');
    rerender({id: 'report_2', mark: '!'});
    expect(result.current[0]).toBe('b!');
    // The store knows nothing of suffix and the selector stays the same function; only the changed
    // mark makes the hook select again.
    suffix = '?';
    rerender({id: 'report_2', mark: '?'});
    expect(result.current[0]).toBe('b?');
    await act(() => store.merge('report_2', {name: 'c'}));
    await waitFor(() => expect(result.current[0]).toBe('c?'));
    // Without a key the selector is not called, otherwise the result would be the text undefined?.
    rerender({id: '', mark: '?'});
    expect(result.current[0]).toBeUndefined();
});

test('without stored values it gives only what is written afterwards', async () => {
    await store.set('report_1', {name: 'old'});
    const {result} = renderHook(() => useLodex(key('report_1'), {initWithStoredValues: false}));
    await act(() => store.getAllKeys());
    // The old record is held back until a write to its key is heard, yet the status is loaded at
    // once.
    expect(result.current).toStrictEqual([undefined, {status: 'loaded'}]);
    await act(() => store.merge('report_1', {name: 'new'}));
    expect(result.current[0]).toStrictEqual({name: 'new'});
});
