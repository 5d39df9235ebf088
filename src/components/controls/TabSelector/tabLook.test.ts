/*
 * Checks both getters of the tab look, first at rest and then with a motion value in the part of
 * the pager.
 */
import {motionValue} from 'motion/react';
import {expect, test, vi} from 'vitest';
import {getTabBackgroundColor, getTabOpacity} from '.';

const theme = {border: '#ffffff', appBG: '#000000'};
const tab = {routesLength: 3, tabIndex: 1, affectedTabs: [0, 1], isActive: false};

test('a tab takes its look from being the active one, and a lone tab always does', () => {
    // In turn: not active, active, active but outside affectedTabs, and alone in its row.
    const looks = [tab, {...tab, isActive: true}, {...tab, isActive: true, affectedTabs: [0]}, {...tab, routesLength: 1}];
    expect(looks.map((look) => getTabBackgroundColor({...look, theme}))).toEqual(['#000000', '#ffffff', '#000000', '#ffffff']);
    expect(looks.map((look) => getTabOpacity({...look, active: false}))).toEqual([1, 0, 1, 0]);
});

test('the look of a tab follows the pager', async () => {
    const position = motionValue(0);
    const opacity = getTabOpacity({...tab, active: true, position});
    for (const [place, expected] of [
        [0.5, 0.5],
        [1, 1],
        [1.5, 0.5],
        [2, 0],
    ] as const) {
        position.set(place);
        // A derived motion value may settle in a later frame than the set call, so the expectation
        // is tried again until it holds.
        await vi.waitFor(() => expect(typeof opacity === 'number' ? opacity : opacity.get()).toBe(expected));
    }
});
