/*
 * Drives whole forms through the page as a user would, and checks what reaches onSubmit, the
 * fields, the errors and the stored draft. The tests share one form ID, and with it one draft in
 * Lodex, which is why the store is cleared after each of them. Forms are mounted again and again
 * within a test, since much of what is checked is what a newly opened form finds of an earlier
 * one. What the service would answer is played by writing errors, failure data or draft entries
 * straight into the store.
 */
import {NavigationRouteContext} from '@react-navigation/core';
import {act, cleanup, fireEvent, render, screen, waitFor, within} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {delay} from 'es-toolkit';
import {createRef} from 'react';
import type {ReactNode} from 'react';
import {afterEach, beforeAll, expect, onTestFinished, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {setErrorFields, setErrors} from '@src/libs/actions/interface/FormActions';
import {Freeze} from '@src/libs/Navigation/navigators/Freeze';
import {withAttached} from '@src/libs/server/API/attachUpdates';
import type {LodexData} from '@src/types/lodex/Request';
import {AmountForm, AmountWithoutCurrencyInput} from '../AmountForm';
import {CheckboxWithLabel} from '../CheckboxWithLabel';
import {DatePicker} from '../DatePicker';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {RadioButtons} from '../RadioButtons';
import {TextInput} from '@src/components/controls/TextInput';
import {Announcements} from '@src/components/feedback/Announcements';
import {ThemeProvider} from '@src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@src/components/providers/ThemeStylesProvider';
import {FormProvider, InputWrapper, useFormFields} from '.';
import type {FormHandle, FormProviderProps, FormValuesOf} from '.';

const FORM_ID = LODEXKEYS.FORMS.DEBUG_DETAILS_FORM;
type Expense = FormValuesOf<typeof FORM_ID>;

const CURRENCIES = [
    {label: 'Euro', value: 'EUR'},
    {label: 'Dollar', value: 'USD'},
];

/**
 * A form with six inputs, of which merchant, currency and billable keep a draft. The errors are
 * partly keys of texts and partly plain texts, so both kinds are covered. An empty amount fails
 * just as a zero does, since Number('') is 0. Comment and tax have no rule and never hold the form
 * back.
 */
function ExpenseForm({onSubmit, isLoading}: {onSubmit: (values: Expense) => void; isLoading?: boolean}) {
    return (
        <FormProvider
            formID={FORM_ID}
            submitButtonText="Create"
            isLoading={isLoading}
            onSubmit={onSubmit}
            validate={({merchant, amount, currency, billable}) => ({
                ...(!merchant && {merchant: 'common.error.fieldRequired'}),
                ...(!Number(amount) && {amount: 'Enter an amount'}),
                ...(!currency && {currency: 'common.error.pleaseSelectOne'}),
                ...(!billable && {billable: 'common.error.acceptTerms'}),
            })}
        >
            {({inputValues}) => (
                <>
                    <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="merchant" label="Merchant" shouldSaveDraft />
                    <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="comment" label="Comment" autoGrowHeight />
                    <InputWrapper formID={FORM_ID} InputComponent={AmountForm} inputID="amount" label="Amount" displayAsTextInput />
                    <InputWrapper formID={FORM_ID} InputComponent={AmountWithoutCurrencyInput} inputID="taxAmount" label="Tax" />
                    <InputWrapper formID={FORM_ID} InputComponent={RadioButtons} inputID="currency" items={CURRENCIES} shouldSaveDraft />
                    <InputWrapper formID={FORM_ID} InputComponent={CheckboxWithLabel} inputID="billable" label="Billable" shouldSaveDraft />
                    <output>{`${inputValues.merchant} ${inputValues.amount}`}</output>
                </>
            )}
        </FormProvider>
    );
}

/**
 * The providers are given as a wrapper, so that a later rerender needs nothing but the new form
 * and keeps them around it.
 */
function show(children: ReactNode) {
    return render(children, {
        wrapper: ({children: content}) => (
            <ThemeProvider theme="light">
                <ThemeStylesProvider>
                    <LocaleContextProvider>{content}</LocaleContextProvider>
                </ThemeStylesProvider>
            </ThemeProvider>
        ),
    });
}

// The keys of error texts can be looked up only with a language loaded: the tests search for the
// English words, not for the keys.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});
// Drafts and errors are stored under the form ID and would otherwise turn up in the next test.
afterEach(() => Lodex.clear());

const field = (name: string) => screen.findByLabelText<HTMLInputElement>(name);
const press = async (name: string) => userEvent.click(await screen.findByRole('button', {name}));

test('a form with every kind of input checks, keeps its draft, shows what the service says, and submits once', async () => {
    const onSubmit = vi.fn<(values: Expense) => void>();
    const {unmount} = show(<ExpenseForm onSubmit={onSubmit} />);

    await press('Create');
    expect(onSubmit).not.toHaveBeenCalled();
    // One error for each of the four rules in validate. Comment and tax are empty too, but have
    // none.
    expect(screen.getAllByText(/This field is required|Enter an amount|Please select one|Please accept/)).toHaveLength(4);
    await userEvent.click(screen.getByRole('link', {name: 'Show me'}));
    expect(document.activeElement).toBe(await field('Merchant'));

    await userEvent.type(await field('Merchant'), ' Café Mirabel ');
    await userEvent.click(screen.getByRole('radio', {name: 'Dollar'}));
    await userEvent.click(screen.getByText('Billable'));
    // The error of the amount is left out of this pattern, because that field is still empty here.
    expect(screen.queryAllByText(/This field is required|Please select one|Please accept/)).toHaveLength(0);
    await userEvent.type(await field('Amount'), '118.20');
    await userEvent.type(await field('Tax'), '12,5');
    // The form hands its children the text as typed. One blank behind the name and one from the
    // template make two before the amount.
    expect(screen.getByRole('status').textContent).toBe(' Café Mirabel  118.20');

    // Pressed twice, as impatient people do
    await userEvent.dblClick(screen.getByRole('button', {name: 'Create'}));
    // The values sent differ from those on show: the merchant has lost its outer blanks, "12,5"
    // has become "12.5", and the untouched comment comes as an empty text. The second press of the
    // double click adds no call.
    expect(onSubmit.mock.calls).toEqual([
        [{merchant: 'Café Mirabel', comment: '', amount: '118.20', taxAmount: '12.5', currency: 'USD', billable: true}],
    ]);

    // Two kinds of answer at once, one for the whole form and one for a field. Of the two messages
    // for the merchant, the one under the higher key is expected, and the general one stays hidden
    // beside it.
    act(() => {
        setErrors(FORM_ID, {1: 'The service is tired'});
        setErrorFields(FORM_ID, {merchant: {1: 'old', 2: 'This merchant is closed'}});
    });
    await screen.findByText('This merchant is closed');
    expect(screen.queryByText('The service is tired')).toBeNull();
    await userEvent.type(await field('Merchant'), '!');
    await waitFor(() => expect(screen.queryByText('This merchant is closed')).toBeNull());

    // A new form gets back what the inputs with shouldSaveDraft held, the merchant with its blanks
    // and the later "!". The amount keeps no draft and starts empty.
    unmount();
    show(<ExpenseForm onSubmit={onSubmit} />);
    await waitFor(async () => expect((await field('Merchant')).value).toBe(' Café Mirabel !'));
    expect(screen.getByRole('radio', {name: 'Dollar'}).getAttribute('aria-checked')).toBe('true');
    expect(screen.getByRole('checkbox').getAttribute('aria-checked')).toBe('true');
    expect((await field('Amount')).value).toBe('');
});

test('a form that does not go through leads to its first error, and says it to whoever is there already', async () => {
    show(
        <>
            <Announcements />
            <ExpenseForm onSubmit={() => {}} />
        </>,
    );
    // The focus goes to the first wrong field, whose description is the error. It is read out with
    // the field, so the announcements stay empty.
    await press('Create');
    const description = 'This field is required';
    await waitFor(() => expect(document.activeElement).toBe(screen.getByRole('textbox', {name: 'Merchant', description})));
    expect(screen.getByTestId('announcements').textContent).toBe('');
    // The focus is in the merchant already and has nowhere to move, so this time the error has to
    // be announced.
    await userEvent.keyboard('{Enter}');
    await within(screen.getByTestId('announcements')).findByText(description);
});

test('whoever has gone on to another field before the first error takes the focus stays there', async () => {
    show(<ExpenseForm onSubmit={() => {}} />);
    const merchant = await field('Merchant');
    const amount = await field('Amount');
    merchant.focus();
    // fireEvent returns at once, whereas userEvent would let timers run between its steps. That
    // leaves room to move the focus before the form does.
    fireEvent.keyDown(merchant, {key: 'Enter'});
    act(() => amount.focus());
    // Gives a focus that was put off until after the key press its chance to come, without which
    // the check below would prove nothing.
    await act(() => delay(0));
    expect(document.activeElement).toBe(amount);
});

test('a reload finds what was typed for the same record, until it is sent or left', async () => {
    // The form tells one record from another by the params of the route it stands in. Several
    // forms are mounted at once here, so each is searched within its own container: a search by
    // label over the whole page would find more than one field.
    const open = (policyID: string) => {
        const {container, unmount} = show(
            <NavigationRouteContext value={{key: policyID, name: 'Name', params: {policyID}}}>
                <FormProvider formID={FORM_ID} submitButtonText="Create" onSubmit={() => {}}>
                    <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="comment" label="Comment" defaultValue="Lunch" />
                </FormProvider>
            </NavigationRouteContext>,
        );
        const form = within(container);
        return {
            unmount,
            input: form.getByLabelText<HTMLInputElement>('Comment'),
            submit: () => userEvent.click(form.getByRole('button', {name: 'Create'})),
        };
    };
    // A window that reloads does not unmount anything
    const first = open('1');
    await userEvent.type(first.input, ' with Ann');
    // Both forms open while the first is still mounted. "Lunch with Ann" belongs to policy 1, so
    // the form for policy 2 keeps its default.
    const [reloaded, other] = [open('1'), open('2')];
    await waitFor(() => expect(reloaded.input.value).toBe('Lunch with Ann'));
    expect(other.input.value).toBe('Lunch');

    // Counts the entries in the stored draft. Where nothing is stored, that is 0.
    const countDrafts = () => Object.keys(Lodex.getCached(`${FORM_ID}Draft`) ?? {}).length;
    await reloaded.submit();
    await waitFor(() => expect(countDrafts()).toBe(0));
    // The input has no shouldSaveDraft, yet an entry is there while the form is open. Unmounting
    // counts as leaving and takes it away, unlike a reload.
    await userEvent.type(other.input, '!');
    expect(countDrafts()).toBe(1);
    other.unmount();
    await waitFor(() => expect(countDrafts()).toBe(0));
});

/** Opens a form about some expenses, and tells what it shows. */
async function openComment(props: Partial<FormProviderProps<typeof FORM_ID>>, comment = 'Lunch') {
    // The former form has to go first: with two fields called "Comment" in the page, the search by
    // label would fail.
    cleanup();
    await act(() => Lodex.get(`${FORM_ID}Draft`));
    show(
        <FormProvider formID={FORM_ID} submitButtonText="Create" onSubmit={() => {}} {...props}>
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="comment" label="Comment" defaultValue={comment} />
        </FormProvider>,
    );
    return readComment();
}

/**
 * Gives the text in the field and whether the general error stands in the page, such as ['Lunchs',
 * true] for a refused text.
 */
const readComment = async () => [(await field('Comment')).value, !!screen.queryByText(/something went wrong/)];

test('a refused text stands in its field, with its error, until it is sent again or changed, there or elsewhere', async () => {
    // The request brings no data of its own, so the failureData that puts the text back is what
    // withAttached adds while onSubmit runs. Applying it later plays a service that refuses.
    let sent: LodexData = {};
    const open = (comment?: string, recordIDs = ['1', '2']) =>
        openComment({shouldReturnRefused: true, recordIDs, onSubmit: () => (sent = withAttached({}))}, comment);
    const refuse = () => act(() => Lodex.update(sent.failureData ?? []));
    await open();
    // Sends "Lunchs". Until the refusal comes, a form that is opened again shows its own default
    // and no error.
    await userEvent.type(await field('Comment'), 's{Enter}');
    expect(await open()).toEqual(['Lunch', false]);
    await refuse();
    expect(await open()).toEqual(['Lunchs', true]);
    // The refused text was meant to replace "Lunch", so it stays away from a form whose default is
    // now "Dinner". It stays away from record 3 as well, but one shared record is enough: ['3',
    // '2'] has 2 in common with the ['1', '2'] that was sent. None of these visits uses it up.
    expect(await open('Dinner')).toEqual(['Dinner', false]);
    expect(await open('Lunch', ['3'])).toEqual(['Lunch', false]);
    expect(await open('Lunch', ['3', '2'])).toEqual(['Lunchs', true]);
    expect(await open()).toEqual(['Lunchs', true]);
    // Sending the text again takes the refusal away. The second one then arrives while the form is
    // open and has to show there without opening it anew.
    await press('Create');
    expect(await open()).toEqual(['Lunch', false]);
    await refuse();
    await waitFor(async () => expect(await readComment()).toEqual(['Lunchs', true]));
    // A change ends the refusal for good: the error goes at once, and the next form starts from
    // "Lunch".
    await userEvent.type(await field('Comment'), '!');
    expect(screen.queryByText(/something went wrong/)).toBeNull();
    expect(await open()).toEqual(['Lunch', false]);
});

test('a refusal of what another window has sent leaves alone what is typed here, and takes the place of an older one', async () => {
    // Writes the draft entry of record 1 directly, as if it came from another window. refusedOver
    // names "Lunch", the default of the form opened below.
    const refuse = (comment: string) => act(() => Lodex.merge(`${FORM_ID}Draft`, {1: {comment, refusedOver: {comment: 'Lunch'}}}));
    await openComment({shouldReturnRefused: true, recordIDs: ['1']});
    // Nothing has been typed here yet, so "Brunch" may take the place of "Snack".
    for (const comment of ['Snack', 'Brunch']) {
        await refuse(comment);
        await waitFor(async () => expect(await readComment()).toEqual([comment, true]));
    }
    // From here on the text is the user's own, so "Supper" must neither replace it nor bring an
    // error.
    await userEvent.type(await field('Comment'), '!');
    await refuse('Supper');
    expect(await readComment()).toEqual(['Brunch!', false]);
});

// Unlike a refused text, a kept one comes back even when the default has changed: "Lunchs" still
// stands for record 1 over "Dinner".
test('a text that is kept waits for its own record, whatever happens there, until it is saved or typed back', async () => {
    const open = (recordID: string, comment?: string) => openComment({shouldKeepTyped: true, recordIDs: [recordID]}, comment);
    await open('1');
    await userEvent.type(await field('Comment'), 's');
    expect(await open('2')).toEqual(['Lunch', false]);
    expect(await open('1', 'Dinner')).toEqual(['Lunchs', false]);
    // Opened with "Lunch" again, so that the Backspace turns "Lunchs" into the default itself.
    // Nothing is left to keep then, and "Dinner" shows the next time.
    await open('1');
    await userEvent.type(await field('Comment'), '{Backspace}');
    expect(await open('1', 'Dinner')).toEqual(['Dinner', false]);
    // Submitting counts as saving, although onSubmit does nothing here. "Dinners" is kept no
    // longer, and the form shows the default it is given.
    await userEvent.type(await field('Comment'), 's{Enter}');
    expect(await open('1')).toEqual(['Lunch', false]);
});

test('values that replace the typed ones reach the draft as well', async () => {
    // Both names are in the draft, but only the merchant's input has shouldSaveDraft. The reset
    // may therefore change merchant alone in the store, while comment keeps "Lunch" there in spite
    // of "Dinner" in the field.
    await Lodex.merge(`${FORM_ID}Draft`, {merchant: 'Bar', comment: 'Lunch'});
    const form = createRef<FormHandle<typeof FORM_ID>>();
    show(
        <FormProvider ref={form} formID={FORM_ID} submitButtonText="Create" onSubmit={() => {}}>
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="merchant" label="Merchant" shouldSaveDraft />
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="comment" label="Comment" />
        </FormProvider>,
    );
    await waitFor(async () => expect((await field('Merchant')).value).toBe('Bar'));
    act(() => form.current?.resetForm({merchant: '', comment: 'Dinner'}));
    expect(await Lodex.get(`${FORM_ID}Draft`)).toEqual({merchant: '', comment: 'Lunch'});
});

test('values that replace the typed ones leave the errors of the others', async () => {
    const form = createRef<FormHandle<typeof FORM_ID>>();
    const validate = ({merchant, comment}: Partial<Expense>) => ({
        ...(!merchant && {merchant: 'A merchant is missing'}),
        ...(!comment && {comment: 'A comment is missing'}),
    });
    show(
        <FormProvider ref={form} formID={FORM_ID} submitButtonText="Create" validate={validate} onSubmit={() => {}}>
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="merchant" label="Merchant" />
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="comment" label="Comment" />
        </FormProvider>,
    );
    await userEvent.click(await screen.findByRole('button', {name: 'Create'}));
    await screen.findByText('A comment is missing');
    // The reset sets both values. The comment is filled now and loses its error, while the
    // merchant is still empty and has to keep the one it got from the press.
    act(() => form.current?.resetForm({merchant: '', comment: 'Dinner'}));
    expect(screen.queryByText('A comment is missing')).toBeNull();
    expect(screen.getByText('A merchant is missing')).toBeTruthy();
});

test('a form does not go through without a date that is only half typed', async () => {
    const onSubmit = vi.fn<(values: Expense) => void>();
    show(
        <FormProvider formID={FORM_ID} submitButtonText="Create" onSubmit={onSubmit}>
            <InputWrapper formID={FORM_ID} InputComponent={DatePicker} inputID="comment" label="Date" defaultValue="2026-10-14" />
        </FormProvider>,
    );
    const date = await field('Date');
    // Without the click, type() doesn't focus the field by itself, and the keys go to whatever has
    // the focus.
    date.focus();
    // A click would open the calendar
    const typing = {skipClick: true, initialSelectionStart: 10};
    // Leaves "2026-10-", whose missing day is read as "00". That is no date, so DatePicker reports
    // an empty day and an error to the form, and Enter, which belongs to the form while someone is
    // typing, must not get it through.
    await userEvent.type(date, '{Backspace}{Backspace}{Enter}', typing);
    expect(onSubmit).not.toHaveBeenCalled();
    expect(screen.getByText('Please select a valid date')).toBeTruthy();
    // Goes on at position 8, behind the second hyphen, and makes "2026-10-15" of it.
    await userEvent.type(date, '15{Enter}', {...typing, initialSelectionStart: 8});
    expect(onSubmit.mock.calls).toEqual([[{comment: '2026-10-15'}]]);
});

test('Enter in a field submits once, and not at all while the form cannot', async () => {
    const onSubmit = vi.fn<(values: Expense) => void>();
    const {rerender} = show(<ExpenseForm onSubmit={onSubmit} isLoading />);
    // Everything that validate asks for is filled in, so that isLoading alone can be what holds
    // the form back.
    await userEvent.click(await screen.findByRole('radio', {name: 'Euro'}));
    await userEvent.click(screen.getByRole('checkbox'));
    await userEvent.type(await field('Merchant'), 'Hotel Aurora');
    // In a field that grows, Enter breaks the line instead of submitting, which the "One\nTwo" at
    // the end confirms.
    await userEvent.type(await field('Comment'), 'One{Enter}Two');
    await userEvent.type(await field('Amount'), '864{Enter}');
    expect(onSubmit).not.toHaveBeenCalled();
    rerender(<ExpenseForm onSubmit={onSubmit} />);
    await userEvent.type(await field('Amount'), '{Enter}');
    expect(onSubmit).toHaveBeenCalledTimes(1);
    expect(onSubmit.mock.calls[0]?.[0].comment).toBe('One\nTwo');
});

test.each([
    ['a change', () => userEvent.type(screen.getByLabelText('Merchant'), 's')],
    ['a refusal', () => act(() => Lodex.merge(FORM_ID, {errors: {1: 'Refused'}}))],
])('a second press counts after %s, however soon it comes', async (_, happen) => {
    // The clock stands still for the whole test, so a second press can't count merely because time
    // has passed. It has to be the change or the refusal that lets it through.
    const now = vi.spyOn(Date, 'now').mockReturnValue(Date.now());
    onTestFinished(() => now.mockRestore());
    const onSubmit = vi.fn<(values: Expense) => void>();
    show(<ExpenseForm onSubmit={onSubmit} />);
    await userEvent.click(await screen.findByRole('radio', {name: 'Euro'}));
    await userEvent.click(screen.getByRole('checkbox'));
    await userEvent.type(await field('Merchant'), 'Bar');
    // Two presses with nothing between them are one submission.
    await userEvent.type(await field('Amount'), '8{Enter}{Enter}');
    expect(onSubmit).toHaveBeenCalledTimes(1);
    await happen();
    // Again two presses at once, of which one counts: the total is 2, not 3.
    await userEvent.dblClick(screen.getByRole('button', {name: 'Create'}));
    expect(onSubmit).toHaveBeenCalledTimes(2);
});

test('a field is corrected once it has been left, and then while it is mended', async () => {
    show(<ExpenseForm onSubmit={() => {}} />);
    const merchant = await field('Merchant');
    // Angle brackets around a tag are an error, but not while the text is still being typed for
    // the first time.
    await userEvent.type(merchant, '<b>Bar</b>');
    expect(screen.queryByText(/leave out angle/)).toBeNull();
    await userEvent.tab();
    await screen.findByText(/leave out angle/);
    // The field has been corrected once, so from now on each change is checked at once, without
    // leaving the field. The arrow in "A <-> B" has angle brackets too, but is no tag and passes.
    await userEvent.clear(merchant);
    await screen.findByText('This field is required');
    await userEvent.type(merchant, 'A <-> B');
    expect(screen.queryByText(/leave out angle|is required/)).toBeNull();
});

test('an error comes up only when the mouse is released, so that nothing moves under it', async () => {
    show(<ExpenseForm onSubmit={() => {}} />);
    (await field('Merchant')).focus();
    const dollar = screen.getByRole('radio', {name: 'Dollar'});
    // A click would press and release in one go. Sent separately, the events leave a moment in
    // which the merchant has lost the focus while the button is still down.
    fireEvent.pointerDown(dollar);
    act(() => dollar.focus());
    expect(screen.queryByText('This field is required')).toBeNull();
    fireEvent.pointerUp(dollar);
    await screen.findByText('This field is required');
});

test('a name that was just given is not called taken while its form closes', async () => {
    // onSubmit adds the name to the very list that validate searches, as a page does whose data is
    // updated at once. From the submission on, the unchanged "Bar" would fail its own check.
    const names: unknown[] = [];
    show(
        <FormProvider
            formID={FORM_ID}
            submitButtonText="Create"
            validate={({merchant}) => ({...(names.includes(merchant) && {merchant: 'Taken'})})}
            onSubmit={({merchant}) => names.push(merchant)}
        >
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="merchant" label="Merchant" />
        </FormProvider>,
    );
    await userEvent.type(await field('Merchant'), 'Bar{Enter}');
    await userEvent.tab();
    expect(names).toEqual(['Bar']);
    expect(screen.queryByText('Taken')).toBeNull();
    // Typing makes the form check again, even though the text ends up as "Bar" once more. This
    // shows that the name would have been refused all along.
    await userEvent.type(await field('Merchant'), 's{Backspace}');
    await screen.findByText('Taken');
});

test('only what was typed, and neither saved nor kept as a draft, would be lost with the form', async () => {
    const seen: boolean[] = [];
    // Stands inside the form because useFormFields looks for the form around it. As a plain button
    // it submits nothing when pressed.
    function Leave() {
        const fields = useFormFields();
        return <button type="button" aria-label="Leave" onClick={() => seen.push(fields.hasUnsavedChanges())} />;
    }
    show(
        <FormProvider formID={FORM_ID} submitButtonText="Create" onSubmit={() => {}}>
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="merchant" label="Merchant" shouldSaveDraft />
            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="comment" label="Comment" defaultValue="Lunch" />
            <Leave />
        </FormProvider>,
    );
    const type = async (name: string, text: string) => {
        await userEvent.type(await field(name), text);
        await press('Leave');
    };
    await type('Merchant', 'Bar');
    await type('Comment', 'es');
    await type('Comment', '{Backspace}{Backspace}');
    await type('Comment', 'es');
    await press('Create');
    await press('Leave');
    // In turn: "Bar" is kept as a draft, "Lunches" would be lost, "Lunch" is the default again,
    // "Lunches" would be lost once more, and after the submission nothing would.
    expect(seen).toEqual([false, true, false, true, false]);
});

// The comment is there only while the merchant has a value. If the values were lost for a moment
// during the freeze, it would be taken out and built anew.
test('an input that depends on another one stays the same while a page lies over the form', async () => {
    const frame = (isFrozen: boolean) => (
        <Freeze isFrozen={isFrozen}>
            <FormProvider formID={FORM_ID} submitButtonText="Create" onSubmit={() => {}}>
                {({inputValues}) => (
                    <>
                        <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="merchant" label="Merchant" defaultValue="Bar" />
                        {!!inputValues.merchant && (
                            <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="comment" label="Comment" />
                        )}
                    </>
                )}
            </FormProvider>
        </Freeze>
    );
    const {rerender} = show(frame(false));
    const comment = await field('Comment');
    await act(async () => rerender(frame(true)));
    await act(async () => rerender(frame(false)));
    // Compares the element itself, not its text: a field built anew would look the same but have
    // lost its focus and caret.
    expect(await field('Comment')).toBe(comment);
});

test('an input outside any form says so', () => {
    // React logs an error thrown while rendering, which is expected here and would only clutter
    // the output.
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const input = <InputWrapper formID={FORM_ID} InputComponent={TextInput} inputID="merchant" />;
    expect(() => show(input)).toThrow('Registered input should be wrapped with FormWrapper');
});

test('names and values are checked by the compiler', () => {
    const inputs = [
        // @ts-expect-error -- the form has no such input
        <InputWrapper key="1" formID={FORM_ID} InputComponent={TextInput} inputID="merchnat" />,
        // @ts-expect-error -- a text field cannot hold a tick
        <InputWrapper key="2" formID={FORM_ID} InputComponent={TextInput} inputID="billable" />,
        // @ts-expect-error -- the control knows no such property
        <InputWrapper key="3" formID={FORM_ID} InputComponent={TextInput} inputID="merchant" lable="Merchant" />,
    ];
    expect(inputs).toHaveLength(3);
});
