/*
 * Pins down how flattenStyle merges lists and how toCSS turns the result into what an element
 * takes.
 */
import {expect, test} from 'vitest';
import {flattenStyle, toCSS} from './flattenStyle';

test('later styles win, also between short and single properties', () => {
    expect(flattenStyle([{padding: 8, paddingLeft: 2}, false, [{paddingHorizontal: 4}, null], undefined])).toEqual({
        paddingTop: 8,
        paddingRight: 4,
        paddingBottom: 8,
        paddingLeft: 4,
    });
    // With three parts the left side has none of its own and takes the second, 12px, which also
    // replaces the earlier 2.
    expect(flattenStyle([{paddingLeft: 2}, {padding: '24px 12px 8px'}])).toEqual({
        paddingTop: '24px',
        paddingRight: '12px',
        paddingBottom: '8px',
        paddingLeft: '12px',
    });
    // An undefined value is skipped, so it can't clear the red.
    expect(flattenStyle([{color: 'red'}, {color: undefined}])).toEqual({color: 'red'});
});

test('the page gets line heights in pixels and transforms as text', () => {
    expect(toCSS({lineHeight: 20, transform: [{translateY: -4}, {scale: 2}]})).toEqual({
        lineHeight: '20px',
        transform: 'translateY(-4px) scale(2)',
    });
    expect(toCSS(null)).toBeUndefined();
});
