/*
 * Checks that each screen in the linking configuration, navigators aside, has a registered page.
 */
import {expect, it} from 'vitest';
import {normalizedConfigs} from '@src/libs/Navigation/linkingConfig/normalizedConfigs';
import {getPage} from './pages';

it('has a page for every screen that an address opens', () => {
    const screens = Object.keys(normalizedConfigs).filter((name) => !name.endsWith('Navigator'));
    // With no names at all, the loop below would pass without checking anything.
    expect(screens.length).toBeGreaterThan(0);
    screens.forEach((screen) => expect(() => getPage(screen)).not.toThrow());
});
