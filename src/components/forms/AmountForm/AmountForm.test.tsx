/*
 * Checks the amount fields from the reading of a text down to single keys. The first tables call
 * the reading functions directly; the later tests render a field inside the theme and locale
 * providers and type, paste or compose into it. Expected numbers are written with a point and
 * without thousands separators, whatever the input looked like.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {SORTED_LOCALES} from '@src/languages/locales';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {fromLocaleAmount, readCopiedAmount} from '@src/libs/formats/localeAmounts';
import {readAmount} from './readAmount';
import {AmountForm, AmountWithoutCurrencyInput, BigNumberPad} from '.';
import type {AmountFormProps} from '.';

// The store and the English texts are set up once, before any field is rendered.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

const show = (children: React.ReactNode) => renderInTheme(<LocaleContextProvider>{children}</LocaleContextProvider>);

// Undefined means that the text is refused as a whole, while an empty text is accepted as it is.
// With two decimals "12." is kept, as a digit may still follow; with none the point itself is
// refused. Nine digits before the point are too many when no limit is given.
test.each([
    ['en', '1,234.56', 2, '1234.56'],
    ['en', '12,5', 2, '12.5'],
    ['en', '1,,5', 2, '1.5'],
    ['en', ' 1 2 ', 2, '12'],
    ['en', '.5', 2, '0.5'],
    ['en', ',5', 2, '0.5'],
    ['en', '12.', 2, '12.'],
    ['en', '12.345', 2, undefined],
    ['en', '12.', 0, undefined],
    ['en', '123456789', 2, undefined],
    ['en', '-5', 2, undefined],
    ['de', '12,5', 2, '12.5'],
    ['de', '1.234,5', 2, '1234.5'],
    ['de', '.5', 2, '0.5'],
    ['en', '', 2, ''],
] as const)('%s: "%s" with %i decimals is %s', (locale, text, decimals, number) => {
    expect(readAmount(fromLocaleAmount(text, locale), {decimals})).toBe(number);
});

// The same writing can mean different numbers: "1.234" is over a thousand in German, while
// "12.500" in English keeps its three decimals. Texts that hold no single number, such as "3 ×
// 12.50", give undefined.
test.each([
    ['en', '1,234', '1234'],
    ['en', '12,5', '12.5'],
    ['en', '-$1,234,567.80', '-1234567.80'],
    ['de', '1.234', '1234'],
    ['de', '.5', '0.5'],
    ['de', 'CHF 1’234.50', '1234.50'],
    ['fr', '1 234,5 €', '1234.5'],
    ['fr', '12.5', '12.5'],
    ['pl', '1,234,567.8', '1234567.8'],
    // In other countries that is 12 thousand
    ['en', '12.500', '12.500'],
    ['en', '1.2,3.4', undefined],
    ['en', '3 × 12.50', undefined],
    ['en', 'Lisbon', undefined],
] as const)('%s: a copied "%s" is %s', (locale, text, number) => {
    expect(readCopiedAmount(text, locale)).toBe(number);
});

// Each copy has both separators, so the last one must mark the decimals in every language.
test.each(SORTED_LOCALES)('%s: an amount with thousands and cents is the same in every writing', (locale) => {
    const copies = ['$1,234.56', '1.234,56 €', '10,000.00'];
    expect(copies.map((text) => readCopiedAmount(text, locale))).toEqual(['1234.56', '1234.56', '10000.00']);
});

/**
 * Keeps the value as a form would, so that a reported text comes back to the field. Props of a
 * test come last and win. The value starts as 12, which the tests below rely on.
 */
function Amount(props: AmountFormProps) {
    const [value, setValue] = useState('12');
    return <AmountForm label="Amount" value={value} onInputChange={setValue} {...props} />;
}

const field = () => screen.getByRole<HTMLInputElement>('textbox');

/** What a browser does for a key: it changes the text, and the caret goes along. */
function edit(text: string, caret: number, key = '') {
    // The caret is placed in the old text, before the change arrives, since the field has to work
    // out the new place from there.
    field().setSelectionRange(caret, caret);
    fireEvent.keyDown(field(), {key});
    fireEvent.change(field(), {target: {value: text}});
}

test.each([false, true])('the caret stays where the typing is (as a field of a form: %s)', (displayAsTextInput) => {
    show(<Amount displayAsTextInput={displayAsTextInput} />);
    act(() => field().focus());
    // The 7 goes in behind the 1 of "12", so the caret moves from 1 to 2.
    edit('172', 1);
    expect([field().value, field().selectionStart]).toEqual(['172', 2]);
    // The x is refused, so both the text and the caret stay as they were.
    edit('17x2', 2);
    expect([field().value, field().selectionStart]).toEqual(['172', 2]);
    // Delete removes the 2 behind the caret, which therefore stays at 2, where a Backspace would
    // have moved it.
    edit('17', 2, 'Delete');
    expect([field().value, field().selectionStart]).toEqual(['17', 2]);
});

// The meaning of a separator can change while typing: the comma of "1,23" marks decimals until the
// 4 makes it 1234. In "1.250,50" the later comma turns the point into a thousands separator. That
// fails in "1.2505,5", where four digits follow the point, so 1.25 stays.
test.each([
    ['1,234.56', '1234.56'],
    ['1,234,567', '1234567'],
    ['12,5', '12.5'],
    ['12.345', '12.34'],
    ['0,125', '0.12'],
    ['1,24{Backspace}34', '1234'],
    ['1.250,50', '1250.50'],
    ['1.250.000,5', '1250000.5'],
    ['1.250.50', '1250.50'],
    ['1.2505,5', '1.25'],
    ['1.250{Backspace}5,5', '1.25'],
    ['12,34{ArrowLeft}5', '12.34'],
    ['45。5', '45.5'],
])('%s, typed key by key, is %s', async (keys, number) => {
    show(<Amount />);
    // Typed keys would otherwise land behind the 12.
    await userEvent.clear(field());
    await userEvent.type(field(), keys);
    expect(field().value).toBe(number);
});

// 132.00 has both its decimals, so a key typed at its end cannot belong to it. The 1 of "14.567"
// replaces the amount, and the final 7 is dropped.
test.each([
    ['14.567', '14.56'],
    ['.75', '0.75'],
])('%s behind a full amount begins another one, and a third decimal of that is not taken', async (keys, number) => {
    show(<AmountForm value="132.00" currency="USD" label="Amount" />);
    await userEvent.type(field(), keys);
    expect(field().value).toBe(number);
});

test('digits in full width, as an input method composes them, are taken once they are done', () => {
    show(<Amount />);
    // The flag marks a text that the input method may still change. Rewriting it halfway would
    // disturb the composing, so the field must leave it alone until the composition ends.
    const compose = (text: string) => fireEvent.input(field(), {target: {value: text}, isComposing: true});
    compose('１，２');
    compose('１，２３４');
    expect(field().value).toBe('１，２３４');
    fireEvent.compositionEnd(field());
    expect(field().value).toBe('1234');
});

// Surplus decimals are cut and not rounded or joined to the number: 1,234.500 becomes 1234.50 with
// two places and 1234 with none. In "1.250 ¥" the point marks thousands, so all four digits stay.
test.each([
    ['KWD 1,234.500', {currency: 'KWD'}, '1234.50'],
    ['¥1,250.00', {decimals: 0}, '1250'],
    ['1.250 ¥', {decimals: 0}, '1250'],
    ['KWD 1,234.500', {decimals: 0}, '1234'],
])('a copied %s comes without the decimals for which there is no place', async (copied, props, number) => {
    show(<Amount {...props} />);
    // Selects the whole text, so that the paste replaces the 12.
    await userEvent.tripleClick(field());
    await userEvent.paste(copied);
    expect(field().value).toBe(number);
});

// If the three decimals of the list decided, "1,234" could be read as 1.234.
test('a thousand dinars stay a thousand while an old list of currencies names three decimals', async () => {
    await Lodex.merge(LODEXKEYS.CURRENCY_LIST, {KWD: {symbol: 'KD', decimals: 3}});
    show(<Amount currency="KWD" />);
    await userEvent.clear(field());
    await userEvent.type(field(), '1,234');
    expect(field().value).toBe('1234');
});

// Decimals are swallowed, so "1,250.50" must not grow into 125050. In "45.5{Backspace}6" the
// deletion takes the 5 of 45, and the 6 then makes 46.
test.each([
    ['1,250.50', '1250'],
    ['1.250', '1250'],
    ['1.250.000,50', '1250000'],
    ['1250.000', '1250'],
    ['45.5{Backspace}6', '46'],
])('%s, typed in a currency without decimals, is %s', async (keys, number) => {
    show(<Amount decimals={0} />);
    await userEvent.clear(field());
    await userEvent.type(field(), keys);
    expect(field().value).toBe(number);
});

test('a typed minus flips the sign beside the number, and deleting at the start takes it away', async () => {
    const toggleNegative = vi.fn<() => void>();
    const clearNegative = vi.fn<() => void>();
    // The mocks do not change the sign, so the field is still negative in the second step.
    show(<Amount isNegative allowFlippingAmount toggleNegative={toggleNegative} clearNegative={clearNegative} />);
    await userEvent.type(field(), '-', {initialSelectionStart: 0, initialSelectionEnd: 0});
    expect([field().value, toggleNegative.mock.calls.length]).toEqual(['12', 1]);
    // No digit stands before the caret, so the key is left for the sign.
    await userEvent.type(field(), '{Backspace}', {initialSelectionStart: 0, initialSelectionEnd: 0});
    expect(clearNegative).toHaveBeenCalledTimes(1);
});

test('an amount without a currency may be negative and takes either separator', async () => {
    const onInputChange = vi.fn<(text: string) => void>();
    // The field keeps its own text here, so the listener's last call shows the result.
    show(<AmountWithoutCurrencyInput label="Rate" uncontrolled shouldAllowNegative onInputChange={onInputChange} />);
    await userEvent.type(field(), '-12,5');
    expect(onInputChange).toHaveBeenLastCalledWith('-12.5');
});

// The same reading holds with a minus in front. In "12.50,5" the comma cannot make the point a
// thousands separator, as only two digits stand between them, so the rest is refused.
test.each([
    ['1,234.56', '1234.56'],
    ['-1,234,567.8', '-1234567.8'],
    ['12.345', '12.34'],
    ['12.50,5', '12.50'],
    ['0,125', '0.12'],
    ['-1.250,50', '-1250.50'],
])('%s, typed into an amount without a currency, is %s', async (keys, number) => {
    const onInputChange = vi.fn<(text: string) => void>();
    show(<AmountWithoutCurrencyInput label="Rate" uncontrolled shouldAllowNegative onInputChange={onInputChange} />);
    await userEvent.type(field(), keys);
    expect(onInputChange).toHaveBeenLastCalledWith(number);
});

test('holding the delete key of the keypad repeats it, and no other', () => {
    vi.useFakeTimers();
    const press = vi.fn<(key: string) => void>();
    show(<BigNumberPad numberPressed={press} />);
    // Pointer events sent this way bring no click with them, so the 1 must report nothing at all.
    for (const key of ['button_<', 'button_1']) {
        fireEvent.pointerDown(screen.getByTestId(key), {button: 0});
        act(() => void vi.advanceTimersByTime(850));
        fireEvent.pointerUp(screen.getByTestId(key));
        // Time goes on after the release to show that the repeating has stopped.
        act(() => void vi.advanceTimersByTime(500));
    }
    // Given back before the check, so that a failed expectation does not leave the later tests
    // with fake timers.
    vi.useRealTimers();
    // Holding the key for 850 ms must give three deletions in all.
    expect(press.mock.calls).toEqual([['<'], ['<'], ['<']]);
});
