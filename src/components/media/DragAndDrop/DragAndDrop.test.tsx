/*
 * Tests the drop areas and the sortable list through events on rendered elements. The first test
 * sends made-up drag events to places inside and outside an area and looks at the layer, the
 * handler and whether the event was cancelled. The second lifts a row by keyboard and follows
 * which listener gets Escape.
 */
import {createEvent, fireEvent, screen} from '@testing-library/react';
import {createPortal} from 'react-dom';
import {expect, test, vi} from 'vitest';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import CONST from '@src/constants/CONST';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';
import {DragAndDropConsumer, DragAndDropProvider, DraggableList, NoDropZone} from '.';

/**
 * Fires a drag event with the given types and an empty list of files. It returns the event so that
 * a test can read defaultPrevented afterwards.
 */
function drag(element: Element, name: 'dragEnter' | 'drop', types: string[]) {
    const event = createEvent[name](element);
    Object.defineProperty(event, 'dataTransfer', {value: {types, files: []}});
    fireEvent(element, event);
    return event;
}

test('an area shows itself for files only, and whatever misses it is refused', () => {
    const onDrop = vi.fn<(event: DragEvent) => void>();
    renderInTheme(
        <NoDropZone>
            <p>Header</p>
            <DragAndDropProvider>
                <p>Chat</p>
                <DragAndDropConsumer onDrop={onDrop}>Drop it</DragAndDropConsumer>
            </DragAndDropProvider>
            {createPortal(<p>Dialog</p>, document.body)}
        </NoDropZone>,
    );
    const chat = screen.getByText('Chat');
    // Dragged text is cancelled as well, yet it does not bring up the layer.
    expect(drag(chat, 'dragEnter', ['text/plain']).defaultPrevented).toBe(true);
    expect(screen.queryByText('Drop it')).toBeNull();

    drag(chat, 'dragEnter', ['Files']);
    // The drop lands on the layer itself, which by now covers the area.
    drag(screen.getByText('Drop it'), 'drop', ['Files']);
    expect(onDrop).toHaveBeenCalledOnce();
    expect(screen.queryByText('Drop it')).toBeNull();

    // The dialog is a React child of NoDropZone but hangs directly under the body, so both ways of
    // being outside the area are tried.
    for (const place of ['Header', 'Dialog']) {
        expect(drag(screen.getByText(place), 'drop', ['Files']).defaultPrevented).toBe(true);
    }
    expect(onDrop).toHaveBeenCalledOnce();
});

test('Escape gives up the move of a row before it leaves the page', async () => {
    const leave = vi.fn<() => void>();
    function Page() {
        useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ESCAPE, leave);
        return <DraggableList data={['Bergen', 'Oslo']} keyExtractor={(city) => city} renderItem={({item}) => item} />;
    }
    renderInTheme(<Page />);
    const row = screen.getByRole('group', {name: 'Bergen'});
    // The code equals the key except for the space bar, whose key is a blank.
    const press = (key: string, code = key) => fireEvent.keyDown(row, {key, code});
    press(' ', 'Space');
    await vi.waitFor(() => expect(row.getAttribute('aria-pressed')).toBe('true'));
    // The list hears of further keys only after this one
    await new Promise((resolve) => setTimeout(resolve));
    // The first Escape belongs to the lifted row, and the page must not hear it.
    press('Escape');
    expect(leave).not.toHaveBeenCalled();
    await vi.waitFor(() => expect(row.getAttribute('aria-pressed')).toBeNull());
    // Sent only after the row has been let go, so this one reaches the page's shortcut.
    press('Escape');
    expect(leave).toHaveBeenCalledOnce();
});
