import {closestCenter, DndContext, KeyboardSensor, PointerSensor, useSensor, useSensors} from '@dnd-kit/core';
import type {DragEndEvent, Modifier} from '@dnd-kit/core';
import {arrayMove, SortableContext, sortableKeyboardCoordinates, useSortable, verticalListSortingStrategy} from '@dnd-kit/sortable';
import {useId, useState} from 'react';
import type {ReactNode, Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useKeyboardShortcut} from '@src/hooks/focus/useKeyboardShortcut';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {ScrollView} from '@src/components/controls/ScrollView';
import type {ScrollViewHandle} from '@src/components/controls/ScrollView';
import {View} from '@src/components/controls/View';

export interface DraggableRow<Item> {
    item: Item;
    getIndex: () => number;
    /** The row is being dragged. */
    isActive: boolean;
    /** For lists whose rows start the move by themselves; here the pointer does. */
    drag: () => void;
}

export interface DraggableListProps<Item> {
    data?: readonly Item[];
    renderItem: (row: DraggableRow<Item>) => ReactNode;
    keyExtractor: (item: Item, index: number) => string;
    /** Gets the new order. The list shows it once its owner hands it back. */
    onDragEnd?: (result: {data: Item[]}) => void;
    ListFooterComponent?: ReactNode;
    ref?: Ref<ScrollViewHandle>;
}

/** A shorter movement is a click on the row. */
const ACTIVATION = {activationConstraint: {distance: 5}};

const keepInColumn: Modifier = ({transform}) => ({...transform, x: 0});

/** A row that is dragged stays between the first and the last. */
const keepInList: Modifier = ({transform, draggingNodeRect, containerNodeRect}) => {
    if (!draggingNodeRect || !containerNodeRect) {
        return transform;
    }
    const lowest = containerNodeRect.top - draggingNodeRect.top;
    const highest = containerNodeRect.bottom - draggingNodeRect.bottom;
    return {...transform, y: Math.min(Math.max(transform.y, lowest), highest)};
};

function SortableItem({id, children}: {id: string; children: (isDragging: boolean) => ReactNode}) {
    const elementID = useId();
    const {attributes, listeners, setNodeRef, setActivatorNodeRef, transform, transition, isDragging} = useSortable({id});
    return (
        <View
            {...attributes}
            {...listeners}
            // The row holds buttons of its own, so it can't be one
            role="group"
            nativeID={elementID}
            aria-labelledby={elementID}
            ref={(element) => {
                setNodeRef(element);
                // Keys pressed on the buttons in the row are not meant for the row
                setActivatorNodeRef(element);
            }}
            style={{
                touchAction: 'none',
                position: 'relative',
                zIndex: isDragging ? 1 : 0,
                borderRadius: variables.componentBorderRadius,
                transform: transform ? `translate3d(${transform.x}px, ${transform.y}px, 0)` : undefined,
                transition,
            }}
        >
            {children(isDragging)}
        </View>
    );
}

/** A column whose rows can be put into another order, by dragging or with Space and the arrow keys. */
export function DraggableList<Item>({data = [], renderItem, keyExtractor, onDragEnd, ListFooterComponent, ref}: DraggableListProps<Item>) {
    const styles = useThemeStyles();
    const keys = data.map((item, index) => keyExtractor(item, index));
    const sensors = useSensors(
        useSensor(PointerSensor, ACTIVATION),
        useSensor(KeyboardSensor, {coordinateGetter: sortableKeyboardCoordinates}),
    );

    const [isDragging, setIsDragging] = useState(false);
    // These two end the move, and not the page around the list
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ESCAPE, () => {}, {isActive: isDragging});
    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ENTER, () => {}, {isActive: isDragging});

    const finish = ({active, over}: DragEndEvent) => {
        setIsDragging(false);
        if (over && over.id !== active.id) {
            onDragEnd?.({data: arrayMove([...data], keys.indexOf(String(active.id)), keys.indexOf(String(over.id)))});
        }
    };
    const tellPlace = ({over}: {over: {id: string | number} | null}) =>
        over ? `${keys.indexOf(String(over.id)) + 1} / ${keys.length}` : undefined;

    return (
        <ScrollView ref={ref} style={styles.flex1}>
            <View>
                <DndContext
                    sensors={sensors}
                    collisionDetection={closestCenter}
                    modifiers={[keepInColumn, keepInList]}
                    accessibility={{
                        screenReaderInstructions: {draggable: ''},
                        announcements: {
                            onDragStart: () => undefined,
                            onDragOver: tellPlace,
                            onDragEnd: tellPlace,
                            onDragCancel: () => undefined,
                        },
                    }}
                    onDragStart={() => setIsDragging(true)}
                    onDragCancel={() => setIsDragging(false)}
                    onDragEnd={finish}
                >
                    <SortableContext items={keys} strategy={verticalListSortingStrategy}>
                        {data.map((item, index) => {
                            const key = keyExtractor(item, index);
                            return (
                                <SortableItem key={key} id={key}>
                                    {(isActive) => renderItem({item, getIndex: () => index, isActive, drag: () => {}})}
                                </SortableItem>
                            );
                        })}
                    </SortableContext>
                </DndContext>
            </View>
            {ListFooterComponent}
        </ScrollView>
    );
}
