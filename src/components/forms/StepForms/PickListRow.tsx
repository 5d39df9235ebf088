/*
 * Offers a form value as a row that opens a pane with a searchable list. The form holds the chosen
 * key, and the row shows the text that optionsList has for it; only the search text is state of
 * this component. Options and matches are worked out anew on each render, from the list, the value
 * and the search text. Choosing an entry reports its key and closes the pane.
 */
import {useState} from 'react';
import type {Ref} from 'react';
import {useLocalize} from '@src/hooks/useLocalize';
import {searchCountryOptions} from '@src/libs/formats/countries';
import {StringUtils} from '@src/libs/text/StringUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import {RowWithPane} from '../RowWithPane';
import {SingleSelectListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';

/** Of a country or a state. */
const PLACE_CODE = /^[A-Z]{2}$/;

export interface PickListRowProps {
    /** The shown text of each value that can be chosen. */
    optionsList: Readonly<Record<string, string>>;
    /** Names the row. */
    description: string;
    modalHeaderTitle: string;
    /** Without it the list has no search field. */
    searchInputTitle?: string;
    /** It stands among text fields, and looks like one. */
    isField?: boolean;
    /**
     * A key of optionsList, not its text. For a key that is not in the list the row has no title
     * and no option is marked as selected.
     */
    value?: string;
    onInputChange?: (value: string) => void;
    onBlur?: () => void;
    onBackdropPress?: () => void;
    errorText?: string;
    ref?: Ref<HTMLDivElement>;
}

/** A form's row whose value is chosen from a list that can be searched. */
export function PickListRow({
    optionsList,
    description,
    modalHeaderTitle,
    searchInputTitle,
    isField,
    value = '',
    onInputChange,
    onBlur,
    onBackdropPress,
    errorText,
    ref,
}: PickListRowProps) {
    const {translate, preferredLocale} = useLocalize();
    // Emptied when the pane hides, so that it opens with the full list the next time.
    const [searchText, setSearchText] = useState('');

    // How the list is searched depends on all keys together. With US and CA both look like place
    // codes and searchCountryOptions is used; one further key such as other sends the whole list
    // to tokenizedSearch, which is given only the texts, so codes are no longer offered to it. An
    // empty list counts as places, because every is true for an empty array. For NO and Norway,
    // searchValue is made from "NONorway".
    const options = Object.entries(optionsList).map(([key, text]) => ({
        value: key,
        keyForList: key,
        text,
        isSelected: key === value,
        searchValue: StringUtils.sanitizeString(`${key}${text}`),
    }));
    // People look for places by their codes too
    const found = options.every((option) => PLACE_CODE.test(option.value))
        ? searchCountryOptions(searchText.trim(), options, preferredLocale)
        : tokenizedSearch(options, searchText, ({text}) => [text]);
    return (
        <RowWithPane
            ref={ref}
            title={optionsList[value]}
            description={description}
            paneTitle={modalHeaderTitle}
            isField={isField}
            errorText={errorText}
            onBlur={onBlur}
            onBackdropPress={onBackdropPress}
            onPaneHide={() => setSearchText('')}
        >
            {(close) => (
                <SelectionListWithSections
                    sections={[{data: found}]}
                    ListItem={SingleSelectListItem}
                    textInputLabel={searchInputTitle}
                    textInputValue={searchText}
                    onChangeText={setSearchText}
                    headerMessage={found.length === 0 ? translate('common.noResultsFound') : undefined}
                    initiallyFocusedOptionKey={value}
                    isRowMultilineSupported
                    addBottomSafeAreaPadding
                    onSelectRow={({keyForList}) => {
                        // Choosing the current entry again is not reported as a change; the pane
                        // closes all the same.
                        if (keyForList !== value) {
                            onInputChange?.(keyForList);
                        }
                        close();
                    }}
                />
            )}
        </RowWithPane>
    );
}
