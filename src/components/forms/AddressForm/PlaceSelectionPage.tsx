/*
 * Shows a searchable list of places and returns one code through the address. Each render turns
 * the places into options, filters them by the search text and hands what is found to the list. A
 * pressed row and the back button both end in answer, which differs only in the code it gets. The
 * page keeps no choice of its own, only the search text.
 */
import {useState} from 'react';
import {appendParam} from '@src/libs/text/Url';
import {useLocalize} from '@src/hooks/useLocalize';
import {searchCountryOptions} from '@src/libs/formats/countries';
import Navigation from '@src/libs/Navigation/Navigation';
import {StringUtils} from '@src/libs/text/StringUtils';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';

interface PlaceSelectionPageProps {
    testID: string;
    title: string;
    places: ReadonlyArray<{code: string; name: string}>;
    /**
     * Marks its row and takes the first focus. It is also the answer when the user goes back
     * without choosing, so the earlier choice survives.
     */
    selectedCode?: string;
    /** The page that asked, and the name under which it takes the answer. */
    backTo?: string;
    paramName: 'country' | 'state';
}

/** One place of a list. The page that asked finds the chosen code in its address. */
export function PlaceSelectionPage({testID, title, places, selectedCode = '', backTo, paramName}: PlaceSelectionPageProps) {
    const {translate, preferredLocale} = useLocalize();
    const [searchText, setSearchText] = useState('');
    // The search value joins code and name, so that either of them finds the place: NO and Norway
    // become NONorway before sanitizing.
    const options = places.map(({code, name}) => ({
        value: code,
        keyForList: code,
        text: name,
        isSelected: code === selectedCode,
        searchValue: StringUtils.sanitizeString(`${code}${name}`),
    }));
    const found = searchCountryOptions(searchText, options, preferredLocale);
    // Without backTo there is nothing to append the code to, and goBack gets no target. The
    // appended parameter makes the target differ from the route that asked, hence compareParams is
    // off.
    const answer = (code: string) => Navigation.goBack(backTo && appendParam(backTo, paramName, code), {compareParams: false});
    return (
        <ScreenWrapper testID={testID} includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={title} onBackButtonPress={() => answer(selectedCode)} />
            <SelectionList
                data={found}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={selectedCode}
                shouldShowTextInput
                searchInputOptions={{
                    label: title,
                    value: searchText,
                    onChangeText: setSearchText,
                    headerMessage: searchText.trim() && found.length === 0 ? translate('common.noResultsFound') : '',
                }}
                shouldSingleExecuteRowSelect
                onSelectRow={({value}) => answer(value)}
            />
        </ScreenWrapper>
    );
}
