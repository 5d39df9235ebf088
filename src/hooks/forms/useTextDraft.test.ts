/*
 * Checks that drafts in one shared form stay apart by workspace, and that typing the saved text
 * again removes the draft.
 */
import {act, renderHook, waitFor} from '@testing-library/react';
import {expect, it} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useTextDraft} from './useTextDraft';

it('keeps a typed text for its own workspace until it is saved or typed back', async () => {
    Lodex.init({keys: LODEXKEYS});
    const open = (policyID: string) => renderHook(() => useTextDraft(LODEXKEYS.FORMS.RULES_CUSTOM_FORM, policyID, 'Fly economy')).result;
    const [harbour, bakery] = [open('1'), open('2')];
    await waitFor(() => expect(harbour.current.isLoaded).toBe(true));

    act(() => harbour.current.keep('Fly economy, walk the rest'));
    // Each try mounts a fresh hook, so the text has to come from the store and not from the first
    // hook's state.
    await waitFor(() => expect(open('1').current.text).toBe('Fly economy, walk the rest'));
    expect(bakery.current.text).toBe('Fly economy');

    act(() => harbour.current.keep('Fly economy'));
    // Text equal to the saved one goes in as null, which must leave no key behind.
    await waitFor(() => expect(Lodex.getCached(LODEXKEYS.FORMS.RULES_CUSTOM_FORM_DRAFT)).toEqual({}));
});
