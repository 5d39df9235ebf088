import {useState} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import {variables} from '@src/styles';
import {MultiSelectListItem, SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import {View} from '@src/components/controls/View';
import {PopupFrame} from './PopupFrame';

export interface FilterOption {
    text: string;
    value: string;
}

interface SelectPopupProps {
    label: string;
    items: readonly FilterOption[];
    closeOverlay: () => void;
    isSearchable?: boolean;
}

interface SingleSelectPopupProps extends SelectPopupProps {
    value: FilterOption | null;
    onChange: (option: FilterOption | null) => void;
}

interface MultiSelectPopupProps extends SelectPopupProps {
    value: readonly FilterOption[];
    onChange: (options: FilterOption[]) => void;
}

interface OptionListProps extends Pick<SelectPopupProps, 'items' | 'isSearchable'> {
    chosen: readonly FilterOption[];
    isMultiple?: boolean;
    onPress: (option: FilterOption | undefined) => void;
}

const matches = ({text}: FilterOption, search: string) => text.toLowerCase().includes(search.trim().toLowerCase());

/** The options with a mark at the chosen ones. With a search field, those chosen at the start stand first. */
function OptionList({items, isSearchable = false, chosen, isMultiple = false, onPress}: OptionListProps) {
    const {translate} = useLocalize();
    const {height} = useWindowDimensions();
    const [search, setSearch] = useState('');
    const [chosenAtFirst] = useState(() => new Set(chosen.map(({value}) => value)));
    const chosenValues = new Set(chosen.map(({value}) => value));
    const ordered = isSearchable
        ? items.toSorted((a, b) => Number(chosenAtFirst.has(b.value)) - Number(chosenAtFirst.has(a.value)))
        : items;
    const shown = ordered.filter((item) => matches(item, search));
    const rows = Math.max(items.length, 1) * variables.optionRowHeightCompact + (isSearchable ? variables.inputHeight + 24 : 0);
    return (
        <View style={{height: Math.min(rows, height * 0.5, CONST.POPOVER_DROPDOWN_WIDTH)}}>
            <SelectionList
                data={shown.map((item) => ({...item, keyForList: item.value, isSelected: chosenValues.has(item.value)}))}
                ListItem={isMultiple ? MultiSelectListItem : SingleSelectListItem}
                canSelectMultiple={isMultiple}
                initiallyFocusedItemKey={chosen[0]?.value}
                shouldShowTextInput={isSearchable}
                searchInputOptions={{
                    label: translate('common.search'),
                    value: search,
                    onChangeText: setSearch,
                    headerMessage: shown.length === 0 ? translate('common.noResultsFound') : undefined,
                }}
                wrapperStyle={{minHeight: variables.optionRowHeightCompact}}
                onSelectRow={({value}) => onPress(items.find((item) => item.value === value))}
            />
        </View>
    );
}

/** Chooses one option. */
export function SingleSelectPopup({label, value, items, isSearchable, closeOverlay, onChange}: SingleSelectPopupProps) {
    const [chosen, setChosen] = useState(value);
    const finish = (option: FilterOption | null) => {
        onChange(option);
        closeOverlay();
    };
    return (
        <PopupFrame label={label} onReset={() => finish(null)} onApply={() => finish(chosen)}>
            <OptionList
                items={items}
                isSearchable={isSearchable}
                chosen={chosen ? [chosen] : []}
                onPress={(option) => setChosen(option ?? null)}
            />
        </PopupFrame>
    );
}

/** Chooses several options. */
export function MultiSelectPopup({label, value, items, isSearchable, closeOverlay, onChange}: MultiSelectPopupProps) {
    const [chosen, setChosen] = useState<FilterOption[]>([...value]);
    const finish = (options: FilterOption[]) => {
        onChange(options);
        closeOverlay();
    };
    const toggle = (option: FilterOption | undefined) => {
        if (option) {
            const others = chosen.filter((other) => other.value !== option.value);
            setChosen(others.length < chosen.length ? others : [...chosen, option]);
        }
    };
    return (
        <PopupFrame label={label} onReset={() => finish([])} onApply={() => finish(chosen)}>
            <OptionList isMultiple items={items} isSearchable={isSearchable} chosen={chosen} onPress={toggle} />
        </PopupFrame>
    );
}
