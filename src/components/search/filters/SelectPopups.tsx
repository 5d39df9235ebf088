/*
 * Offers a popup for a single choice and one for several, both built on SelectPopup. Presses
 * change only a local list of values. Apply turns that list back into options, hands them to
 * onChange and closes; Reset does the same with an empty list. Nothing reaches onChange before one
 * of these two.
 */
import {useState} from 'react';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import {pressOption} from '@src/libs/search/filters';
import type {FilterOption} from '@src/libs/search/filters';
import {variables} from '@src/styles';
import {OptionList} from './OptionList';
import {PopupFrame} from './PopupFrame';

interface SelectPopupProps<Value> {
    label: string;
    value: Value;
    items: readonly FilterOption[];
    closeOverlay: () => void;
    onChange: (value: Value) => void;
    isSearchable?: boolean;
    searchPlaceholder?: string;
}

function SelectPopup({base, label, value, closeOverlay, onChange, ...list}: SelectPopupProps<FilterOption[]> & {base: 'one' | 'many'}) {
    const {height} = useWindowDimensions();
    const [chosen, setChosen] = useState(value.map((option) => option.value));
    const finish = (values: string[]) => {
        // A value without a matching item is dropped, since flatMap flattens the empty array away.
        // The result follows the order of the values, not that of the items.
        onChange(values.flatMap((one) => list.items.find((item) => item.value === one) ?? []));
        closeOverlay();
    };
    // An empty list still counts as one row, so that the height doesn't fall to 0. A searchable
    // list takes a fixed height instead, and both stop at half the window.
    const rows = Math.max(list.items.length, 1) * variables.optionRowHeightCompact;
    return (
        <PopupFrame label={label} onReset={() => finish([])} onApply={() => finish(chosen)}>
            <View style={{height: Math.min(list.isSearchable ? CONST.POPOVER_DROPDOWN_WIDTH : rows, height * 0.5)}}>
                <OptionList
                    {...list}
                    chosen={chosen}
                    isMultiple={base === 'many'}
                    shouldLiftChosen={list.isSearchable}
                    onPress={(pressed) => setChosen(pressOption(base, chosen, pressed))}
                />
            </View>
        </PopupFrame>
    );
}

export function SingleSelectPopup({value, onChange, ...popup}: SelectPopupProps<FilterOption | null>) {
    // Wraps the one option in a list and unwraps it again. An empty list, as after Reset, arrives
    // as null.
    return <SelectPopup {...popup} base="one" value={value ? [value] : []} onChange={([option]) => onChange(option ?? null)} />;
}

export function MultiSelectPopup(popup: SelectPopupProps<FilterOption[]>) {
    return <SelectPopup {...popup} base="many" />;
}
