/*
 * Checks that lists are compared by the identity and order of their elements, and that an absent
 * list differs from an empty one.
 */
import {expect, it} from 'vitest';
import {arraysEqual} from './arraysEqual';

it('compares elements by identity and order', () => {
    const element = {};
    expect(arraysEqual([element, 1], [element, 1])).toBe(true);
    expect(arraysEqual([1, element], [element, 1])).toBe(false);
    expect(arraysEqual([{}], [{}])).toBe(false);
    expect(arraysEqual([], undefined)).toBe(false);
    expect(arraysEqual(undefined, undefined)).toBe(true);
});
