import {createEvent, fireEvent, screen} from '@testing-library/react';
import {expect, test, vi} from 'vitest';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {DragAndDropConsumer, DragAndDropProvider, NoDropZone} from '.';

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
        </NoDropZone>,
    );
    const chat = screen.getByText('Chat');
    expect(drag(chat, 'dragEnter', ['text/plain']).defaultPrevented).toBe(true);
    expect(screen.queryByText('Drop it')).toBeNull();

    drag(chat, 'dragEnter', ['Files']);
    drag(screen.getByText('Drop it'), 'drop', ['Files']);
    expect(onDrop).toHaveBeenCalledOnce();
    expect(screen.queryByText('Drop it')).toBeNull();

    expect(drag(screen.getByText('Header'), 'drop', ['Files']).defaultPrevented).toBe(true);
    expect(onDrop).toHaveBeenCalledOnce();
});
