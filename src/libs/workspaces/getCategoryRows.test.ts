/*
 * Writes the tree as text, with a dash for each level of depth and a colon after a row that only
 * heads others.
 */
import {expect, test} from 'vitest';
import {getCategoryRows} from './getCategoryRows';

test('children stand under their parent, which only heads them unless it is a category too', () => {
    const rows = getCategoryRows(['Travel: Rail', 'Travel costs', 'Meals', 'Meals: Client', 'Travel: Air'], (one, other) =>
        one.localeCompare(other),
    );
    expect(rows.map(({text, depth, isHeading}) => `${'-'.repeat(depth)}${text}${isHeading ? ':' : ''}`)).toEqual([
        'Meals',
        '-Client',
        'Travel:',
        '-Air',
        '-Rail',
        'Travel costs',
    ]);
    // A row keeps the full name, though its text is shorter.
    expect(rows[3]?.name).toBe('Travel: Air');
});
