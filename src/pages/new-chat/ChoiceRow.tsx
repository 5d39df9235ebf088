/*
 * Shows the chosen option's text in a form row and opens the list of choices in the row's pane.
 * The form owns the value: a choice goes out through onInputChange, and the row changes when the
 * new value comes back.
 */
import type {Ref} from 'react';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import type {Choice} from '@src/components/lists/ChoiceList';
import {RowWithPane} from '@src/components/forms/RowWithPane';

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
    // A value that matches no choice, such as the empty default, leaves the row without a title.
    const title = choices.find((choice) => choice.value === value)?.text;
    return (
        <RowWithPane ref={ref} title={title} description={label} errorText={errorText} onBlur={onBlur}>
            {(close) => (
                <ChoiceList
                    choices={choices}
                    value={value}
                    onSelect={(chosen) => {
                        // The value is reported before the pane closes; choosing the present value
                        // again reports it too.
                        onInputChange?.(chosen);
                        close();
                    }}
                />
            )}
        </RowWithPane>
    );
}
