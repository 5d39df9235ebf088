import type {Ref} from 'react';
import {Text} from '@src/components/controls/Text';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import type {Choice} from '@src/components/lists/ChoiceList';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {RowWithPane} from './RowWithPane';

interface ChoiceInputProps<Value extends string> {
    /** Names the row, and the pane that changes it. */
    label: string;
    /** Stands above the choices. */
    subtitle?: string;
    rightLabel?: string;
    choices: ReadonlyArray<Choice<Value>>;
    value?: string;
    onInputChange?: (value: Value) => void;
    onBlur?: () => void;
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
    onBlur,
    errorText,
    ref,
}: ChoiceInputProps<Value>) {
    const styles = useThemeStyles();
    const title = choices.find((choice) => choice.value === value)?.text;
    return (
        <RowWithPane {...{title, errorText, onBlur, ref}} description={label} rightLabel={title ? undefined : rightLabel}>
            {(close) => (
                <>
                    {!!subtitle && <Text style={[styles.textSupporting, styles.ph5, styles.pb4]}>{subtitle}</Text>}
                    <ChoiceList
                        choices={choices}
                        value={value}
                        onSelect={(chosen) => {
                            onInputChange?.(chosen);
                            close();
                        }}
                    />
                </>
            )}
        </RowWithPane>
    );
}
