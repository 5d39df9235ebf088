/*
 * Renders useOptionList twice with the same people and expects the very same object back; an equal
 * list that was built anew would fail toBe.
 */
import {renderHook} from '@testing-library/react';
import {expect, it} from 'vitest';
import {useOptionList} from './useOptionList';

it('makes the rows once, and not for each typed letter', () => {
    const people = {2: {accountID: 2, login: 'ada@x.co', displayName: 'Ada'}};
    const {result, rerender} = renderHook(() => useOptionList(people));
    const before = result.current;
    expect(before.personalDetails).toHaveLength(1);
    rerender();
    expect(result.current).toBe(before);
});
