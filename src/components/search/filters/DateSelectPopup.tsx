import {useState} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {CalendarPicker} from '@src/components/forms/DatePicker';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import {MenuItem} from '@src/components/lists/MenuItem';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {PopupFrame} from './PopupFrame';

const {ON, AFTER, BEFORE} = CONST.SEARCH.DATE_MODIFIERS;
const {DATE_PRESETS} = CONST.SEARCH;

export type DateModifier = ValueOf<typeof CONST.SEARCH.DATE_MODIFIERS>;
/** A day or a preset for "On", days for the others. */
export type DateValues = Partial<Record<DateModifier, string>>;
export type DatePreset = ValueOf<typeof DATE_PRESETS>;

export const isDatePreset = (value: string | undefined): value is DatePreset =>
    Object.values<string | undefined>(DATE_PRESETS).includes(value);

const MODIFIER_LABELS = {[ON]: 'common.on', [AFTER]: 'common.after', [BEFORE]: 'common.before'} as const;

interface DateSelectPopupProps {
    label: string;
    value: DateValues;
    presets: readonly DatePreset[];
    closeOverlay: () => void;
    onChange: (values: DateValues) => void;
}

/** Chooses a period by its name, or days that bound it. */
export function DateSelectPopup({label, value, presets, closeOverlay, onChange}: DateSelectPopupProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [values, setValues] = useState(value);
    const [modifier, setModifier] = useState<DateModifier>();
    const [day, setDay] = useState<string>();
    const setDate = (date: string | undefined) => {
        if (modifier) {
            setValues({...values, [modifier]: date});
            setModifier(undefined);
        }
    };

    if (modifier) {
        return (
            <PopupFrame label={label} onReset={() => setDate(undefined)} onApply={() => setDate(day)}>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.pv2]}>
                    <HeaderButton icon={icons['chevron-left']} label={translate('common.goBack')} onPress={() => setModifier(undefined)} />
                    <Text style={styles.textStrong}>{translate(MODIFIER_LABELS[modifier])}</Text>
                </View>
                <CalendarPicker value={day} onSelected={setDay} />
            </PopupFrame>
        );
    }
    const finish = (newValues: DateValues) => {
        onChange(newValues);
        closeOverlay();
    };
    return (
        <PopupFrame label={label} onReset={() => finish({})} onApply={() => finish(values)}>
            <View style={styles.ph2}>
                {presets.map((preset) => (
                    <MenuItem
                        key={preset}
                        title={translate(`search.datePresets.${preset}`)}
                        isSelected={values[ON] === preset}
                        onPress={() => setValues(values[ON] === preset ? {} : {[ON]: preset})}
                    />
                ))}
                {[ON, AFTER, BEFORE].map((name) => (
                    <MenuItem
                        key={name}
                        title={translate(MODIFIER_LABELS[name])}
                        rightLabel={isDatePreset(values[name]) ? undefined : values[name]}
                        shouldShowRightIcon
                        onPress={() => {
                            setDay(isDatePreset(values[name]) ? undefined : values[name]);
                            setModifier(name);
                        }}
                    />
                ))}
            </View>
        </PopupFrame>
    );
}
