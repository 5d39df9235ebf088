/*
 * Submits a step's form through the hook and checks both what `onNext` receives and what is left
 * in the stored draft.
 */
import {renderHook} from '@testing-library/react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useStepFormSubmit} from './useStepFormSubmit';

const formId = LODEXKEYS.FORMS.DISPLAY_NAME_FORM;
const VALUES = {firstName: 'Ilse', lastName: 'Brandt'};

beforeAll(() => Lodex.init({keys: LODEXKEYS}));

// `[[]]` is one call without arguments. `lastName` is missing from the results because `fieldIds`
// doesn't list it. The row without a draft comes first, as the store is not cleared here between
// rows.
test.each([
    [false, [[]], undefined],
    [true, [[{firstName: 'Ilse'}]], {firstName: 'Ilse'}],
])('an answer changed from the summary (%s) is kept when it is confirmed', async (shouldSaveDraft, calls, draft) => {
    const onNext = vi.fn<(values?: unknown) => void>();
    const {result} = renderHook(() => useStepFormSubmit({formId, onNext, fieldIds: ['firstName'], shouldSaveDraft}));
    result.current(VALUES);
    expect(onNext.mock.calls).toEqual(calls);
    const stored = await new Promise((callback) => {
        Lodex.connectWithoutView({key: LODEXKEYS.FORMS.DISPLAY_NAME_FORM_DRAFT, callback});
    });
    expect(stored).toEqual(draft);
});
