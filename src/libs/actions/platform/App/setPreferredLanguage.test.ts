/*
 * Covers the case in which the chosen language equals the stored one: texts still loading must not
 * cause a reload, while texts whose import failed must cause exactly one.
 */
import {expect, it, vi} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {reloadUnnoticed} from '@src/libs/platform/newBuild';
import {setPreferredLanguage} from './setPreferredLanguage';

// The throwing factory makes the import of this language fail, so `load` rejects for it.
vi.mock('@src/languages/de', () => {
    throw new Error('The file is gone');
});
vi.mock('@src/libs/platform/newBuild', () => ({findBuild: async () => 'same', reloadUnnoticed: vi.fn<() => boolean>()}));

it('leaves the window alone when a language on its way is chosen again, and loads it anew for one that got lost', async () => {
    await IntlStore.load('en');
    const arrival = IntlStore.load('fr');
    setPreferredLanguage('fr', 'fr');
    await arrival;
    await expect.poll(() => IntlStore.getCurrentLocale()).toBe('fr');
    expect(reloadUnnoticed).not.toHaveBeenCalled();

    expect(await IntlStore.load('de').catch(() => 'lost')).toBe('lost');
    setPreferredLanguage('de', 'de');
    await expect.poll(() => vi.mocked(reloadUnnoticed).mock.calls.length).toBe(1);
});
