/*
 * Checks `planRows` for a list that held a, b and c: what it is to show in the end, what it draws
 * first, and from which side places then count.
 */
import {expect, test} from 'vitest';
import {planRows} from './planRows';

const getKey = (item: string) => item;

test.each([
    {change: 'newer items', next: 'xabc', drawn: 'xabc', isChangedAtEnd: false},
    {change: 'older items', next: 'abcx', drawn: 'abcx', isChangedAtEnd: true},
    {change: 'items at both ends', next: 'xabcyz', drawn: 'abcyz', isChangedAtEnd: true},
    {change: 'older items that go', next: 'ab', drawn: 'ab', isChangedAtEnd: true},
    {change: 'other items', next: 'xyz', drawn: 'xyz', isChangedAtEnd: false},
    {change: 'no items', next: '', drawn: '', isChangedAtEnd: false},
])('$change', ({next, drawn, isChangedAtEnd}) => {
    // For "xabcyz", c lies at 3 of 6, so 2 items came after it and 1 before; the first draw leaves
    // out that one.
    const plan = planRows(['a', 'b', 'c'], Array.from(next), getKey);
    expect([plan.target.join(''), plan.drawn.join(''), plan.isChangedAtEnd]).toEqual([next, drawn, isChangedAtEnd]);
});
