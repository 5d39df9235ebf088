import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {ChoiceList} from '@src/components/lists/ChoiceList';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {Choice} from './entries';

interface MappingPickerProps {
    choices: readonly Choice[];
    value?: string;
    errorText?: string;
    onInputChange?: (value: string) => void;
}

/** With room for a second line of words, or for the error. */
const ROW_HEIGHT = 72;

/** A form's input that is one of a few choices. */
export function MappingPicker({choices, value, errorText, onInputChange}: MappingPickerProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.mhn5, {height: choices.length * ROW_HEIGHT}]}>
            <ChoiceList
                choices={choices}
                value={value}
                onSelect={(chosen) => chosen !== value && onInputChange?.(chosen)}
                footer={!!errorText && <FormHelpMessage message={errorText} style={styles.ph5} />}
            />
        </View>
    );
}
