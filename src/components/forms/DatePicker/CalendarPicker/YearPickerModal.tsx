/*
 * Lists years in a modal pane with a search field and reports the chosen one. The search text is
 * its only state, and the list is filtered and sorted from it on each render. It doesn't hide
 * itself: the parent has to change isVisible when a year is chosen or onClose is called.
 */
import {startOfToday} from 'date-fns';
import {useState} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {ModalPane} from '@src/components/layers/ModalPane';
import type {ListItem} from '@src/components/lists/SelectionList';
import {SectionedChoiceListItem, SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';

export interface YearItem extends ListItem {
    /** The year as it is shown. */
    text: string;
    value: number;
    /**
     * Has to be the year as a string, since the row focused at first is looked up by
     * String(currentYear).
     */
    keyForList: string;
}

interface YearPickerModalProps {
    isVisible: boolean;
    years: readonly YearItem[];
    /** The year whose row is in view and has the focus at first. */
    currentYear?: number;
    onYearChange?: (year: number) => void;
    /**
     * Called again once the pane is hidden, even after a choice, so it must bear repeated calls.
     */
    onClose?: () => void;
}

/** A list of years that can be searched by their digits. */
export function YearPickerModal({
    isVisible,
    years,
    currentYear = startOfToday().getFullYear(),
    onYearChange,
    onClose = () => {},
}: YearPickerModalProps) {
    const {translate} = useLocalize();
    const [searchText, setSearchText] = useState('');
    // Digits match anywhere, so "02" finds 2002 as well as 2024; an empty search keeps all years.
    // The latest year comes first.
    const found = years.filter(({text}) => text.includes(searchText)).toSorted((a, b) => b.value - a.value);
    return (
        <ModalPane
            testID="YearPickerModal"
            title={translate('yearPickerPage.year')}
            isVisible={isVisible}
            shouldHandleNavigationBack
            onClose={onClose}
            onModalHide={() => {
                // Cleared only once the pane is hidden, so the list doesn't change while it
                // closes, and the next opening starts unfiltered.
                setSearchText('');
                onClose();
            }}
        >
            <SelectionListWithSections
                sections={[{data: found}]}
                ListItem={SectionedChoiceListItem}
                textInputLabel={translate('yearPickerPage.selectYear')}
                textInputValue={searchText}
                textInputMaxLength={4}
                inputMode="numeric"
                onChangeText={(text) => setSearchText(text.replaceAll(CONST.REGEX.NON_NUMERIC, '').trim())}
                headerMessage={found.length === 0 ? translate('common.noResultsFound') : undefined}
                initiallyFocusedOptionKey={String(currentYear)}
                showScrollIndicator
                addBottomSafeAreaPadding
                onSelectRow={({value}) => onYearChange?.(value)}
            />
        </ModalPane>
    );
}
