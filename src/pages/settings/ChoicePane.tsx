import {SelectionList, SingleSelectListItem} from '@src/components/SelectionList';
import {SettingsPane} from './SettingsPane';
import type {SettingsPaneProps} from './SettingsPane';

export interface Choice<Value extends string> {
    value: Value;
    label: string;
    explanation?: string;
}

interface ChoicePaneProps<Value extends string> extends Omit<SettingsPaneProps, 'children'> {
    choices: ReadonlyArray<Choice<Value>>;
    value: string | undefined;
    /** Called for the first choice only: the pane is about to close. */
    onSelect: (value: Value) => void;
}

/** A setting that is one of a few values. */
export function ChoicePane<Value extends string>({choices, value, onSelect, ...pane}: ChoicePaneProps<Value>) {
    return (
        <SettingsPane {...pane}>
            <SelectionList
                data={choices.map((choice) => ({
                    value: choice.value,
                    keyForList: choice.value,
                    text: choice.label,
                    alternateText: choice.explanation,
                    isSelected: choice.value === value,
                }))}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={value}
                shouldSingleExecuteRowSelect
                onSelectRow={(choice) => onSelect(choice.value)}
            />
        </SettingsPane>
    );
}
