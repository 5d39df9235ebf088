/*
 * Shows the text of the chosen value in a row and opens a pane with the choices. The value is held
 * by the parent: a choice is reported through onInputChange and appears in the row when it comes
 * back as value.
 */
import type {Ref} from 'react';
import {Text} from '@src/components/controls/Text';
import {RowWithPane} from '@src/components/forms/RowWithPane';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import type {Choice} from '@src/components/lists/ChoiceList';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface ChoiceInputProps<Value extends string> {
    label: string;
    /** Stands above the choices. */
    subtitle?: string;
    rightLabel?: string;
    choices: ReadonlyArray<Choice<Value>>;
    value?: string;
    onInputChange?: (value: Value) => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

/** A row whose value is one of a few, chosen in a pane beside it. It serves as the input of a form too. */
export function ChoiceInput<Value extends string>({
    label,
    subtitle,
    rightLabel,
    choices,
    value,
    onInputChange,
    errorText,
    ref,
}: ChoiceInputProps<Value>) {
    const styles = useThemeStyles();
    // A value that matches none of the choices gives no title, and the row then looks unset. The
    // right label is shown just in that case, so it gives way once something is chosen.
    const title = choices.find((choice) => choice.value === value)?.text;
    return (
        <RowWithPane {...{title, errorText, ref}} description={label} rightLabel={title ? undefined : rightLabel}>
            {(close) => (
                <>
                    {!!subtitle && <Text style={[styles.textSupporting, styles.ph5, styles.pb4]}>{subtitle}</Text>}
                    <ChoiceList
                        choices={choices}
                        value={value}
                        onSelect={(chosen) => {
                            // The choice is reported first and the pane closed after it, also when
                            // the value already set is picked again.
                            onInputChange?.(chosen);
                            close();
                        }}
                    />
                </>
            )}
        </RowWithPane>
    );
}
