/*
 * Checks undo and redo in a field whose owner rewrites the text. `Pairs` sets another text than
 * the one typed, which ends the browser's own history, so the steps come from `TypingHistory`. The
 * tests type, paste and press the shortcuts, then compare the text after each step.
 */
import {screen} from '@testing-library/react';
import {userEvent} from '@testing-library/user-event';
import {useState} from 'react';
import {expect, it} from 'vitest';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {RNTextInputWithRef} from './RNTextInputWithRef';

/** Takes digits only, and writes them in pairs. */
function Pairs() {
    const [value, setValue] = useState('');
    return (
        <>
            <RNTextInputWithRef
                accessibilityLabel="Pairs"
                value={value}
                onChangeText={(text) => {
                    // Refuses a text by not setting it: of "x7", the letter is dropped and the
                    // digit arrives.
                    if (/^[\d ]*$/.test(text)) {
                        // The old spaces go first, then each pair that has a digit after it gets a
                        // new one. "12" with "3456" pasted behind it becomes "12 34 56", with no
                        // space at the end.
                        setValue(text.replaceAll(' ', '').replaceAll(/\d\d(?=\d)/g, '$& '));
                    }
                }}
            />
            <button onClick={() => setValue('')}>Send</button>
        </>
    );
}

it('takes back and brings again what was typed, though code has set the text in between', async () => {
    renderInTheme(<Pairs />);
    const field = screen.getByLabelText<HTMLInputElement>('Pairs');
    await userEvent.type(field, '12');
    await userEvent.paste('3456');
    await userEvent.type(field, 'x7');
    expect(field.value).toBe('12 34 56 7');
    const press = async (keys: string) => {
        await userEvent.keyboard(keys);
        return field.value;
    };
    expect(await press('{Control>}z{/Control}')).toBe('12 34 56');
    expect(await press('{Control>}z{/Control}')).toBe('12');
    expect(await press('{Control>}{Shift>}Z{/Shift}{/Control}')).toBe('12 34 56');
    expect(await press('{Control>}y{/Control}')).toBe('12 34 56 7');
    // Two steps back lead to "12", and the 8 written there replaces the steps that lay ahead.
    expect(await press('{Control>}zz{/Control}8')).toBe('12 8');

    // Code that empties the field begins a new history, so no later step back can reach the text
    // that was sent.
    await userEvent.click(screen.getByText('Send'));
    await userEvent.type(field, '1');
    await userEvent.paste('23');
    // What is typed after a step back is a step of its own
    expect(await press('{Control>}z{/Control}4')).toBe('14');
    expect(await press('{Control>}z{/Control}')).toBe('1');

    await userEvent.click(screen.getByText('Send'));
    await userEvent.type(field, '9');
    // The 8 goes in front of the 9. Its caret doesn't continue the row, so it is a step of its
    // own.
    await userEvent.type(field, '8', {initialSelectionStart: 0});
    expect(await press('{Control>}z{/Control}')).toBe('9');
    // The first step empties the field, and the second finds nothing earlier and changes nothing.
    expect(await press('{Control>}zz{/Control}')).toBe('');
});

it('takes what was typed over a selection, and letters deleted in a row, back in one step', async () => {
    renderInTheme(<Pairs />);
    const field = screen.getByLabelText<HTMLInputElement>('Pairs');
    // The third digit makes the owner show "12 3" for the typed "123", and from then on the
    // browser's history is out of use.
    await userEvent.type(field, '123');
    field.select();
    await userEvent.keyboard('45');
    await userEvent.keyboard('{Backspace}{Backspace}{Control>}z{/Control}');
    expect(field.value).toBe('45');
    await userEvent.keyboard('{Control>}z{/Control}');
    expect(field.value).toBe('12 3');
});
