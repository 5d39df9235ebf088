/*
 * Types into a room name field whose value is held by a small host component, and checks both the
 * cleaned name and the caret. The host prints the full name, since the field itself leaves out the
 * "#".
 */
import {fireEvent, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {expect, test} from 'vitest';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {RoomNameInput} from '.';

function Room() {
    const [name, setName] = useState('#desk');
    return (
        <>
            <RoomNameInput value={name} onChangeText={setName} />
            <output>{name}</output>
        </>
    );
}

test('blanks and long dashes become hyphens, and the caret stays where it was typed', async () => {
    renderWithLayers(<Room />);
    const field = await screen.findByRole<HTMLInputElement>('textbox', {name: 'Room name'});
    // Seven characters typed at the start become eight, as the dash turns into two hyphens, so the
    // caret belongs at 8.
    await userEvent.type(field, 'my big—', {initialSelectionStart: 0, initialSelectionEnd: 0});
    expect(screen.getByRole('status').textContent).toBe('#my-big--desk');
    expect(field.selectionStart).toBe('my-big--'.length);

    // An input method is let finish first
    fireEvent.compositionStart(field);
    // While composing, the dash must stay; afterwards the caret moves from 3 to 4.
    fireEvent.input(field, {target: {value: '東京—my-big--desk', selectionStart: 3, selectionEnd: 3}, isComposing: true});
    expect(field.value).toBe('東京—my-big--desk');
    fireEvent.compositionEnd(field);
    expect([field.value, field.selectionStart]).toEqual(['東京--my-big--desk', '東京--'.length]);
});
