/*
 * Checks the opacity that a fixed number of skeleton rows gets, read from the inline style of
 * their `svg` elements.
 */
import {expect, test} from 'vitest';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {ItemListSkeletonView} from './ItemListSkeletonView';

// A single row must stay at 1, where the formula would divide by zero. Zero falls back to the
// measured count, expected to be 0 here.
test.each([
    {fixedNumItems: 5, opacities: ['1', '0.75', '0.5', '0.25', '0']},
    {fixedNumItems: 1, opacities: ['1']},
    {fixedNumItems: 0, opacities: []},
])('$fixedNumItems rows fade out downwards', ({fixedNumItems, opacities}) => {
    const {container} = renderInTheme(
        <ItemListSkeletonView gradientOpacityEnabled fixedNumItems={fixedNumItems} renderSkeletonItem={() => <circle r={20} />} />,
    );
    expect(Array.from(container.querySelectorAll('svg'), ({style}) => style.opacity)).toEqual(opacities);
});
