import {createEvent, fireEvent, screen} from '@testing-library/react';
import {createPortal} from 'react-dom';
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
            {createPortal(<p>Dialog</p>, document.body)}
        </NoDropZone>,
    );
    const chat = screen.getByText('Chat');
    expect(drag(chat, 'dragEnter', ['text/plain']).defaultPrevented).toBe(true);
    expect(screen.queryByText('Drop it')).toBeNull();

    drag(chat, 'dragEnter', ['Files']);
    drag(screen.getByText('Drop it'), 'drop', ['Files']);
    expect(onDrop).toHaveBeenCalledOnce();
    expect(screen.queryByText('Drop it')).toBeNull();

    for (const place of ['Header', 'Dialog']) {
        expect(drag(screen.getByText(place), 'drop', ['Files']).defaultPrevented).toBe(true);
    }
    expect(onDrop).toHaveBeenCalledOnce();
});
