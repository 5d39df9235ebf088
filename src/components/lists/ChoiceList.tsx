/*
 * Maps choices to selectable rows and hands a picked row's value back to the caller. It keeps no
 * selection of its own: the mark moves only when the caller passes another value.
 */
import type {ReactNode} from 'react';
import {SelectionList, SingleSelectListItem} from './SelectionList';

export interface Choice<Value extends string = string> {
    value: Value;
    text: string;
    /** Says below the text what the choice means. */
    alternateText?: string;
    isDisabled?: boolean;
}

export interface ChoiceListProps<Value extends string> {
    choices: ReadonlyArray<Choice<Value>>;
    /**
     * If undefined or not among the choices, no row is marked.
     */
    value: string | undefined;
    onSelect: (value: Value) => void;
    /** Stands right under the choices. */
    footer?: ReactNode;
}

/** A few values of which one is chosen. */
export function ChoiceList<Value extends string>({choices, value: chosen, onSelect, footer}: ChoiceListProps<Value>) {
    // The value doubles as the row's key, so two choices must not share one.
    return (
        <SelectionList
            data={choices.map((choice) => ({...choice, keyForList: choice.value, isSelected: choice.value === chosen}))}
            ListItem={SingleSelectListItem}
            initiallyFocusedItemKey={chosen}
            isAlternateTextMultilineSupported
            alternateNumberOfSupportedLines={3}
            shouldSingleExecuteRowSelect
            listFooterContent={footer}
            onSelectRow={({value}) => onSelect(value)}
            addBottomSafeAreaPadding
        />
    );
}
