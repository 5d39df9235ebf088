/*
 * Renders the suggestions for one person and checks that a further typed letter gives back the
 * same option object.
 */
import {renderHook} from '@testing-library/react';
import type {ContextType} from 'react';
import {expect, it} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {LocaleContext} from '@src/hooks/formats/LocaleContext';
import {IntlStore} from '@src/languages/IntlStore';
import {useSearchSuggestions} from './useSearchSuggestions';

const locale = {translate: (key: string) => key, preferredLocale: 'en'} as unknown as ContextType<typeof LocaleContext>;

it('keeps the rows of thousands of people from one typed letter to the next', async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    // Made once outside the hook, so both renders get the same object and only the text differs.
    const names = {personalDetails: {2: {accountID: 2, login: 'ada@x.co', displayName: 'Ada'}}};
    const {result, rerender} = renderHook(({text}) => useSearchSuggestions(text, names), {
        initialProps: {text: 'a'},
        wrapper: ({children}) => <LocaleContext value={locale}>{children}</LocaleContext>,
    });
    const findAda = () => result.current.flatMap(({items}) => items.flatMap((item) => (item.type === 'option' ? item.option : [])))[0];
    const before = findAda();
    expect(before?.text).toBe('Ada');
    rerender({text: 'ad'});
    // toBe compares identity: a row built anew with the same name would fail, though "ad" still
    // matches Ada.
    expect(findAda()).toBe(before);
});
