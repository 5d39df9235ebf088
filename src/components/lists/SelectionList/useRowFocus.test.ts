/*
 * Runs useRowFocus on real flattened sections and records each move it reports, with place and
 * isPushed.
 */
import {act, renderHook} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {expect, test, vi} from 'vitest';
import {flattenSections} from './flattenSections';
import {useRowFocus} from './useRowFocus';

test('the list scrolls for every key, also to a row that was just chosen and so moved, and never for rows that come in', async () => {
    const onMove = vi.fn<Parameters<typeof useRowFocus>[3]>();
    const {rerender} = renderHook(
        ({names, chosen}: {names: string; chosen: string}) => {
            const data = names.split(' ').map((keyForList) => ({keyForList, isSelected: keyForList === chosen}));
            // The focus starts at place 2, on "c".
            return useRowFocus(flattenSections([{data}]), 2, undefined, onMove);
        },
        {initialProps: {names: 'a b c d e', chosen: ''}},
    );
    const user = userEvent.setup();
    await user.keyboard('{ArrowDown}');
    act(() => rerender({names: 'new a b c d e', chosen: ''}));
    act(() => rerender({names: 'd new a b c e', chosen: 'd'}));
    await user.keyboard('{Home}');
    // ArrowDown reaches "d" at 3, and "new" pushes it to 4. Choosing "d" moves it to 0 while the
    // focus stays at 4, now on "c", so no move is reported. Home then counts as a real move to
    // "d", not a push.
    expect(onMove.mock.calls.map(([place, {isPushed}]) => [place, isPushed])).toEqual([
        [3, false],
        [4, true],
        [0, false],
    ]);
});
