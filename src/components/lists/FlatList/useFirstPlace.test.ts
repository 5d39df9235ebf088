/*
 * Checks which rows keep their place when the items change, with one-letter items that serve as
 * their own keys.
 */
import {renderHook} from '@testing-library/react';
import {expect, test} from 'vitest';
import {useFirstPlace} from './useFirstPlace';

test.each([
    ['stay while others come in below a list that stands still', true, 'cab', ['a', 'b']],
    ['change in a list that goes along', false, 'cab', []],
    ['change from where another has come in between', true, 'acb', ['a']],
    ['change from where another has gone', true, 'b', []],
])('places %s', (_, isStandingStill, after, expected) => {
    // From "ab" to "cab" one newcomer stands before a, so the first place drops to -1 and a stays
    // at 1 - 1 = 0.
    const {result, rerender} = renderHook(({items}) => useFirstPlace(items, String, isStandingStill), {initialProps: {items: ['a', 'b']}});
    const items = after.split('');
    rerender({items});
    expect(['a', 'b'].filter((item, place) => items.indexOf(item) + result.current === place)).toEqual(expected);
});
