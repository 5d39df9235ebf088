import type {Ref} from 'react';
import {RowWithPane} from '@src/components/RowWithPane';
import {SelectionList, SingleSelectListItem} from '@src/components/SelectionList';

export interface Choice {
    value: string;
    label: string;
    explanation?: string;
}

interface ChoiceRowProps {
    choices: readonly Choice[];
    /** Names the row, and the step that changes it. */
    label: string;
    value?: string;
    onInputChange?: (value: string) => void;
    onBlur?: () => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

/** A form's row whose value is one of a few. */
export function ChoiceRow({choices, label, value = '', onInputChange, onBlur, errorText, ref}: ChoiceRowProps) {
    const title = choices.find((choice) => choice.value === value)?.label;
    return (
        <RowWithPane ref={ref} title={title} description={label} errorText={errorText} onBlur={onBlur}>
            {(close) => (
                <SelectionList
                    data={choices.map((choice) => ({
                        keyForList: choice.value,
                        text: choice.label,
                        alternateText: choice.explanation,
                        isSelected: choice.value === value,
                    }))}
                    ListItem={SingleSelectListItem}
                    initiallyFocusedItemKey={value}
                    addBottomSafeAreaPadding
                    onSelectRow={({keyForList}) => {
                        onInputChange?.(keyForList);
                        close();
                    }}
                />
            )}
        </RowWithPane>
    );
}
