/*
 * Draws the question for one field: a step header when there is more than one step, the heading,
 * and a list of options. Rows that read "none" are merged into one, and each remaining row gets a
 * key for the list. The chosen row goes back to the caller with its value, which this component
 * neither interprets nor saves.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {InteractiveStepSubHeader} from '@src/components/forms/InteractiveStepSubHeader';
import {ChoiceListItem, SelectionList} from '@src/components/lists/SelectionList';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

export interface ReviewOption {
    text: string;
    value: string | boolean;
}

interface ReviewFieldsProps {
    stepNames: readonly string[];
    label: string;
    options: readonly ReviewOption[];
    index: number;
    onSelectRow: (option: ReviewOption) => void;
}

/** Asks which value of one field is to be kept. */
export function ReviewFields({stepNames, label, options, index, onSelectRow}: ReviewFieldsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const none = translate('violations.none');
    // The first "none" is remembered as an object, so the filter below can keep that one and drop
    // later rows with the same text. "Food, none, none" becomes "Food, none".
    const firstNone = options.find(({text}) => text === none);
    // Positions are counted after filtering and are part of the key, so two options with equal
    // text still get different keys, such as "Food-0" and "Food-1".
    const rows = options
        .filter((option) => option.text !== none || option === firstNone)
        .map((option, position) => ({...option, keyForList: `${option.text}-${position}`}));
    // The index as key makes React build the view anew for each step, so no list state carries
    // over from one field to the next.
    return (
        <View key={index} style={styles.flex1}>
            <View style={[styles.ph5, styles.pb3, styles.gap5]}>
                {stepNames.length > 1 && <InteractiveStepSubHeader stepNames={stepNames} startStepIndex={index} />}
                <Text role="heading" aria-level={2} style={styles.textHeadlineH2}>
                    {label}
                </Text>
            </View>
            <SelectionList
                data={rows}
                ListItem={ChoiceListItem}
                shouldSingleExecuteRowSelect
                shouldShowRightCaret
                onSelectRow={onSelectRow}
            />
        </View>
    );
}
