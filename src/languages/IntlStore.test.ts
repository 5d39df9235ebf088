/*
 * Lets English, German and the German texts for visitors fail to load, and checks what `IntlStore`
 * falls back to. Apart from the third test, all use the same store, and each starts with the
 * language and mode that the one before left.
 */
import {expect, it, vi} from 'vitest';
import {IntlStore} from './IntlStore';

vi.mock('./en', () => {
    throw new Error('The file is gone');
});

vi.mock('./de', () => {
    throw new Error('The file is gone');
});
vi.mock('./de/forVisitors', () => {
    throw new Error('The file is gone');
});

it('does not go on loading when a language fails to arrive', async () => {
    // Listeners hear of changes alone, so one load gives exactly one true and one false.
    const states: boolean[] = [];
    IntlStore.onLoadingChange((isLoading) => states.push(isLoading));
    await expect(IntlStore.load('en')).rejects.toBeInstanceOf(Error);
    expect(states).toEqual([true, false]);
    expect(IntlStore.getCurrentLocale()).toBeUndefined();
});

it('goes on in English where a language fails to arrive again', async () => {
    IntlStore.startForVisitors();
    await expect(IntlStore.load('de')).rejects.toBeInstanceOf(Error);
    // Without this note the second failure would be thrown like the first.
    IntlStore.noteLackOfTexts();
    await IntlStore.load('de');
    expect(IntlStore.getCurrentLocale()).toBe('en');
});

it('goes on in the language that was asked for while another failed to arrive again', async () => {
    // Gives a store without any language, while the session storage still names German from the
    // test before.
    vi.resetModules();
    const {IntlStore: store} = await import('./IntlStore');
    store.startForVisitors();
    await Promise.all([store.load('de'), store.load('fr')]);
    expect(store.getCurrentLocale()).toBe('fr');
});

it('lets users in with another language where theirs does not arrive', async () => {
    // English is in use here, but without its full texts, so the failure is passed on.
    await expect(IntlStore.loadAll(), 'with the texts of visitors alone').rejects.toBeInstanceOf(Error);
    await IntlStore.load('es');
    await expect(IntlStore.load('de')).rejects.toBeInstanceOf(Error);
    await IntlStore.loadAll();
    expect(IntlStore.getCurrentLocale()).toBe('es');
});
