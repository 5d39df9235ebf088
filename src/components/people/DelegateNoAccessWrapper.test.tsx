/*
 * Runs DelegateNoAccessWrapper through a table of accounts and refused variants. Each case writes
 * an account to the store, renders the wrapper, and expects either the page or the refusal title,
 * but not both.
 */
import {screen} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {DelegateRole} from '@src/types/lodex/people/Account';
import {DelegateNoAccessWrapper} from './DelegateNoAccessWrapper';
import type {DelegateNoAccessWrapperProps} from './DelegateNoAccessWrapper';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';

const EMAIL = 'jonas@harborandpine.studio';

// The English texts have to be loaded before the first render, because the refusal is recognised
// by its English title.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test.each<[name: string, role: DelegateRole | undefined, variants: DelegateNoAccessWrapperProps['accessDeniedVariants'], isOpen: boolean]>([
    ['the owner', undefined, ['delegate', 'submitter'], true],
    ['a delegate where nobody is refused', 'submitter', undefined, true],
    ['a delegate with full access where only submitters are refused', 'all', ['submitter'], true],
    ['a delegate with full access where all are refused', 'all', ['submitter', 'delegate'], false],
    ['a submitter', 'submitter', ['submitter'], false],
])('%s', async (_name, role, variants, isOpen) => {
    // Without a role the delegate key is left out, which makes this the owner's case. The
    // delegates list is filled either way, so merely having delegates must not refuse the owner.
    await Lodex.set(LODEXKEYS.ACCOUNT, {delegatedAccess: {delegates: [{email: EMAIL, role}], ...(role && {delegate: EMAIL})}});
    renderInTheme(
        <LocaleContextProvider>
            <DelegateNoAccessWrapper accessDeniedVariants={variants}>the page</DelegateNoAccessWrapper>
        </LocaleContextProvider>,
    );
    expect(!!screen.queryByText('the page')).toBe(isOpen);
    // Checks the title as well, so that an empty render does not pass for a refusal.
    expect(!!screen.queryByText('Not so fast...')).toBe(!isOpen);
});
