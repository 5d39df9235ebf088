/*
 * Draws a box that watches for dragged files and passes a drop to the handler its content has
 * registered through the context. The context also carries the drag flag, an id and the overlay
 * element, which exists while files are over the box and bears that id.
 */
import {useEffect, useEffectEvent, useId, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {useDragAndDrop} from '@src/hooks/files/useDragAndDrop';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {View} from '@src/components/controls/View';
import {DragAndDropContext} from './DragAndDropContext';
import {hasFiles} from './hasFiles';

interface DragAndDropProviderProps {
    children: ReactNode;
    isDisabled?: boolean;
    setIsDraggingOver?: (isDraggingOver: boolean) => void;
}

/** An area that takes files. What becomes of them, and what shows meanwhile, its content says. */
export function DragAndDropProvider({children, isDisabled = false, setIsDraggingOver}: DragAndDropProviderProps) {
    const styles = useThemeStyles();
    const dropZone = useRef<HTMLDivElement>(null);
    const dropZoneID = `drag-n-drop${useId()}`;
    // Held in a ref, so that registering a handler renders nothing again. The last one registered
    // gets the drop; before that a drop goes nowhere.
    const dropHandler = useRef<(event: DragEvent) => void>(undefined);
    const [overlay, setOverlay] = useState<HTMLElement | null>(null);
    // The outer function is the initialiser, the inner one the value, so its identity stays the
    // same from render to render.
    const [setOnDropHandler] = useState(() => (handler: (event: DragEvent) => void) => {
        dropHandler.current = handler;
    });
    const {isDraggingOver} = useDragAndDrop({
        dropZone,
        isDisabled,
        shouldAcceptDrop: hasFiles,
        onDrop: (event) => dropHandler.current?.(event),
    });
    const report = useEffectEvent((isOver: boolean) => setIsDraggingOver?.(isOver));
    // Runs after mounting too, so the owner first hears `false`.
    useEffect(() => report(isDraggingOver), [isDraggingOver]);

    return (
        <DragAndDropContext value={{isDraggingOver, setOnDropHandler, dropZoneID, overlay}}>
            <View ref={dropZone} style={[styles.flex1, styles.w100, styles.h100, {position: 'relative', minHeight: 0}]}>
                {isDraggingOver && (
                    <View ref={setOverlay} nativeID={dropZoneID} style={[styles.pAbsolute, {inset: 0, zIndex: variables.zIndexOverlay}]} />
                )}
                {children}
            </View>
        </DragAndDropContext>
    );
}
