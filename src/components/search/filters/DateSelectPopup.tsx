/*
 * Shows the date filter's popup in two steps that share one draft. The first lists periods and
 * bounds, and its buttons apply or reset the whole filter and close the popup. The second shows
 * the calendar of one bound, and its buttons change only the draft and lead back to the list.
 */
import {icons} from '@src/assets/icons';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {DATE_MODIFIER_LABELS} from '@src/libs/search/filters';
import type {DatePreset, DateValues} from '@src/libs/search/filters';
import {DateChooser, useDateChoice} from './DateChooser';
import {PopupFrame} from './PopupFrame';

interface DateSelectPopupProps {
    label: string;
    value: DateValues;
    presets: readonly DatePreset[];
    closeOverlay: () => void;
    onChange: (values: DateValues) => void;
}

export function DateSelectPopup({label, value, presets, closeOverlay, onChange}: DateSelectPopupProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const choice = useDateChoice(value);
    // The one place where values leave the popup; closing it any other way drops the draft.
    const finish = (values: DateValues) => {
        onChange(values);
        closeOverlay();
    };
    // An empty object resets the filter, whatever was in the draft.
    if (!choice.modifier) {
        return (
            <PopupFrame label={label} onReset={() => finish({})} onApply={() => finish(choice.values)}>
                <DateChooser choice={choice} presets={presets} />
            </PopupFrame>
        );
    }
    // Going back closes the calendar without keeping the picked day. The new day reaches onChange
    // only once the list is applied as well.
    return (
        <PopupFrame onReset={choice.clearDay} onApply={choice.keepDay}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv2]}>
                <HeaderButton icon={icons['chevron-left']} label={translate('common.goBack')} onPress={choice.close} />
                <Text style={styles.textStrong}>{translate(DATE_MODIFIER_LABELS[choice.modifier])}</Text>
            </View>
            <DateChooser choice={choice} presets={presets} />
        </PopupFrame>
    );
}
