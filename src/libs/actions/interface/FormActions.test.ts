import {beforeAll, expect, it} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {clearDraftValues, clearErrorFields, clearErrors, setDraftValues, setErrorFields, setErrors} from './FormActions';

const FORM = LODEXKEYS.FORMS.DEBUG_DETAILS_FORM;
const DRAFT = LODEXKEYS.FORMS.DEBUG_DETAILS_FORM_DRAFT;

beforeAll(() => Lodex.init({keys: LODEXKEYS}));

it('clears what the server said without touching the rest of the form', async () => {
    await Lodex.merge(FORM, {isLoading: true});
    setErrors(FORM, {'1': 'failed'});
    setErrorFields(FORM, {merchant: {'2': 'wrong'}});
    clearErrors(FORM);
    expect(await Lodex.get(FORM)).toEqual({isLoading: true, errorFields: {merchant: {'2': 'wrong'}}});
    clearErrorFields(FORM);
    expect(await Lodex.get(FORM)).toEqual({isLoading: true});
});

it('adds typed values to the draft, which goes as a whole', async () => {
    await setDraftValues(FORM, {merchant: 'Café'});
    await setDraftValues(FORM, {comment: 'Lunch'});
    expect(await Lodex.get(DRAFT)).toEqual({merchant: 'Café', comment: 'Lunch'});
    await setDraftValues(FORM, undefined);
    expect(await Lodex.get(DRAFT)).toBeNull();
    await setDraftValues(FORM, {merchant: 'Café'});
    clearDraftValues(FORM);
    expect(await Lodex.get(DRAFT)).toBeNull();
});
