/*
 * Checks the text fields from the mask function up to the labelled field. The table for
 * `applyMask` needs no rendering; the other tests draw a field, type or send events to it, and
 * compare its text, caret and calls with what is expected. Fields are found by their label, and
 * some texts are looked up in English, so the setup has to finish first.
 */
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react';
import {userEvent} from '@testing-library/user-event';
import {useState} from 'react';
import {beforeAll, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {Freeze} from '@src/libs/Navigation/navigators/Freeze';
import {applyMask} from './mask';
import {RNTextInputWithRef} from './RNTextInputWithRef';
import {TextInput} from './TextInput';

// The button named "Clear" and the hint "Save" are looked up by their English words, so that
// language must be loaded before a test draws them.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

/**
 * The expression allows a leading minus, up to eight digits, and one separator with up to two
 * decimals. Its lookahead turns down a second separator.
 */
const AMOUNT = {
    mask: '[09999999].[09]',
    allowedKeys: '0123456789.,-',
    validationRegex: String.raw`^-?(?!.*[.,].*[.,])\d{0,8}(?:[.,]\d{0,2})?$`,
};
/**
 * The added notation lets the first place hold a minus, and the comma in the mask decides how the
 * separator is written: "-12.5" becomes "-12,5".
 */
const SIGNED_AMOUNT = {
    ...AMOUNT,
    mask: '[~][99999999],[09]',
    customNotations: [{character: '~', characterSet: '0123456789.-', isOptional: true}],
};

// `undefined` stands for a refusal of the whole text, as with a ninth digit or a third decimal.
// Other input is repaired: "$ 12,5" loses its sign and space and takes the mask's point, ",5" gets
// a leading zero, and nine digits get the hyphen of their mask.
it.each([
    [AMOUNT, '12345678.90', '12345678.90'],
    [AMOUNT, '123456789', undefined],
    [AMOUNT, '1.2.3', undefined],
    [AMOUNT, '1.234', undefined],
    [AMOUNT, '$ 12,5', '12.5'],
    [AMOUNT, ',5', '0.5'],
    [SIGNED_AMOUNT, '-12.5', '-12,5'],
    [SIGNED_AMOUNT, '1-2', undefined],
    [{mask: '[00]-[0000000]'}, '123456789', '12-3456789'],
])('lays what fits into the mask (%#: %s)', (mask, typed, expected) => {
    expect(applyMask(typed, mask)).toBe(expected);
});

it('keeps text and caret where a masked field refuses a key', async () => {
    const onInputChange = vi.fn<(value: string) => void>();
    renderInTheme(
        <LocaleContextProvider>
            <TextInput label="Amount" type="mask" {...AMOUNT} defaultValue="12345678" onInputChange={onInputChange} />
        </LocaleContextProvider>,
    );
    const field = await screen.findByLabelText<HTMLInputElement>('Amount');
    // Eight digits already fill the field, so a 9 after the third one makes nine and is refused. A
    // caret in the middle shows the difference between one that is kept and one that jumps to the
    // end.
    await userEvent.type(field, '9', {initialSelectionStart: 3});
    expect(field.value).toBe('12345678');
    expect(onInputChange).not.toHaveBeenCalled();
    // The caret is put back in an effect after a render, so this check waits for it.
    await waitFor(() => expect(field.selectionStart).toBe(3));
});

/**
 * Holds the text as state, so that emptying the field shows in what is rendered. It starts with a
 * word because the button has to be there for the first click.
 */
function Search({onClear}: {onClear: () => void}) {
    const [value, setValue] = useState('Lisbon');
    return (
        <TextInput label="Search" value={value} onChangeText={setValue} shouldShowClearButton onClearInput={onClear} hint="common.save" />
    );
}

it('is emptied by its button, which leaves the caret in the field and goes away', async () => {
    const onClear = vi.fn<() => void>();
    renderInTheme(
        <LocaleContextProvider>
            <Search onClear={onClear} />
        </LocaleContextProvider>,
    );
    const field = await screen.findByLabelText<HTMLInputElement>('Search');
    // Neither session recordings nor the browser's form history may keep what is typed
    expect(field).toHaveProperty('className', expect.stringContaining('fs-mask'));
    expect(field.getAttribute('autocomplete')).toBe('off');
    // The hint is given as a translation key and reached through the ID in `aria-describedby`, so
    // this covers both the translation and the link between the two elements.
    expect(document.getElementById(field.getAttribute('aria-describedby') ?? '')?.textContent).toBe('Save');
    await userEvent.click(field);
    await userEvent.click(screen.getByRole('button', {name: 'Clear'}));
    expect(field.value).toBe('');
    expect(document.activeElement).toBe(field);
    expect(onClear).toHaveBeenCalledOnce();
    // No name is given here, so a button of any other name would fail the check too.
    expect(screen.queryByRole('button')).toBeNull();
});

it('leaves the caret where it is when a page that was covered comes back', async () => {
    // One object serves all renders. The field compares selections by identity, so a new object
    // with the same start would count as a new wish and move the caret back to 2.
    const selection = {start: 2};
    const draw = (isFrozen: boolean) => (
        <Freeze isFrozen={isFrozen}>
            <RNTextInputWithRef
                selection={selection}
                value="Meet at nine"
                onChangeText={vi.fn<() => void>()}
                accessibilityLabel="Message"
            />
        </Freeze>
    );
    const {rerender} = render(draw(false));
    const field = screen.getByLabelText<HTMLInputElement>('Message');
    expect(field.selectionStart).toBe(2);
    // Moves the caret as a user would, away from the 2 that the owner still passes. Layout effects
    // run again when the page is uncovered, and they must leave this 7 alone.
    field.setSelectionRange(7, 7);
    await act(async () => rerender(draw(true)));
    await act(async () => rerender(draw(false)));
    expect(field.selectionStart).toBe(7);
});

it('leaves the keys to an input method while it composes', () => {
    const [onKeyPress, onSubmitEditing] = [vi.fn<() => void>(), vi.fn<() => void>()];
    render(<RNTextInputWithRef accessibilityLabel="Message" {...{onKeyPress, onSubmitEditing}} />);
    const press = (isComposing: boolean) =>
        ['Escape', 'Enter'].map((key) => fireEvent.keyDown(screen.getByLabelText('Message'), {key, isComposing}));
    press(true);
    expect([onKeyPress, onSubmitEditing].map(({mock}) => mock.calls.length)).toEqual([0, 0]);
    press(false);
    // Both keys reach `onKeyPress`, but Enter alone submits, hence two calls and one.
    expect([onKeyPress, onSubmitEditing].map(({mock}) => mock.calls.length)).toEqual([2, 1]);
});

it.each([
    ['tel', '090５⑩1234', '0905101234'],
    ['email', 'sato＠⑩yado', 'sato@10yado'],
] as const)('keeps the caret behind what was composed in full width in a field for "%s"', (inputMode, typed, expected) => {
    renderInTheme(<TextInput label="Login" inputMode={inputMode} defaultValue="0901234" />);
    const field = screen.getByLabelText<HTMLInputElement>('Login');
    // The caret stands right behind "⑩", which becomes two digits, so it ends one place further
    // on. In the first row it goes from 5 to 6, behind "090510".
    const caret = typed.indexOf('⑩') + 1;
    fireEvent.input(field, {target: {value: typed, selectionStart: caret, selectionEnd: caret}, isComposing: true});
    fireEvent.compositionEnd(field);
    expect([field.value, field.selectionStart]).toEqual([expected, caret + 1]);
});
