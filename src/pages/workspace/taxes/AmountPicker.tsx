/*
 * Shows a percentage as a form row and lets the user type it in a pane. The typed text lives in
 * the pane alone until it is saved; only then is it compared with the form's value, tidied and
 * reported. Saving closes the pane whether or not anything changed.
 */
import {useState} from 'react';
import type {Ref} from 'react';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {AmountForm} from '@src/components/forms/AmountForm';
import {RowWithPane} from '@src/components/forms/RowWithPane';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

/**
 * The value and its change handler are optional because the form's input wrapper can supply them,
 * as it does where a tax rate is created.
 */
interface AmountPickerProps {
    description: string;
    /** Gives the text of the row. */
    title: (value: string) => string;
    /**
     * Stands in the row only while there is no value, for instance to say that one is required.
     */
    rightLabel?: string;
    value?: string;
    onInputChange?: (value: string) => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

function AmountSelector({
    value,
    description,
    onValueSelected,
}: {
    value: string;
    description: string;
    onValueSelected: (value: string) => void;
}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Starts from the form's value and then goes its own way, so leaving the pane without saving
    // changes nothing in the form.
    const [typed, setTyped] = useState(value);
    return (
        <>
            <View style={[styles.flex1, styles.ph5]}>
                <AmountForm
                    label={`${description} (%)`}
                    value={typed}
                    onInputChange={setTyped}
                    decimals={CONST.MAX_TAX_RATE_DECIMAL_PLACES}
                    hideCurrencySymbol
                    displayAsTextInput
                    autoFocus
                />
            </View>
            <FixedFooter>
                <Button success large pressOnEnter text={translate('common.save')} onPress={() => onValueSelected(typed)} />
            </FixedFooter>
        </>
    );
}

/** The row of a form whose percentage is typed in a pane beside it. */
export function AmountPicker({description, title, rightLabel, value = '', onInputChange, errorText, ref}: AmountPickerProps) {
    return (
        <RowWithPane {...{description, errorText, ref}} title={title(value)} rightLabel={value ? undefined : rightLabel}>
            {(close) => (
                <AmountSelector
                    {...{value, description}}
                    onValueSelected={(typed) => {
                        // Compared as text: typing 7.0 over 7 counts as a change, though the
                        // tidied result is 7 again.
                        if (typed !== value) {
                            // Brings the text into its plainest form: 07.50 becomes 7.5, and a
                            // lone point, which is no number, becomes 0. An empty text stays empty
                            // instead of turning into 0, so the form can still tell that nothing
                            // was entered.
                            onInputChange?.(typed && String(Number(typed) || 0));
                        }
                        close();
                    }}
                />
            )}
        </RowWithPane>
    );
}
