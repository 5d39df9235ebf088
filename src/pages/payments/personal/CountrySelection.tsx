/*
 * Offers a searchable list of countries and reports the chosen one only when the button is
 * pressed. Choice and search text are local state, from which the options and the matches are
 * derived on each render. Leaving the step without confirming therefore changes nothing for the
 * caller.
 */
import {useState} from 'react';
import {View} from '@src/components/controls/View';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {searchCountryOptions} from '@src/libs/formats/countries';
import {StringUtils} from '@src/libs/text/StringUtils';

/**
 * Widened to plain strings, because includes on a narrower literal type would not accept every
 * country code.
 */
const EXCLUDED: readonly string[] = CONST.CORPAY_FIELDS.EXCLUDED_COUNTRIES;
/**
 * Computed once when the module loads, since neither list depends on the user or the language. The
 * names are translated later, per render.
 */
const CODES = (Object.keys(ALL_COUNTRIES) as Array<keyof typeof ALL_COUNTRIES>).filter((code) => !EXCLUDED.includes(code));

interface CountrySelectionProps {
    country: string;
    isEditing: boolean;
    onConfirm: (country: string) => void;
}

export function CountrySelection({country, isEditing, onConfirm}: CountrySelectionProps) {
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const {isOffline} = useNetwork();
    // The prop only seeds the state. A later change of country does not move the selection unless
    // the component is mounted again.
    const [chosen, setChosen] = useState(country);
    const [searchText, setSearchText] = useState('');
    // Code and translated name are joined for the search, so Germany is searched as 'DEGermany'
    // after sanitizing and can be matched by either part.
    const options = CODES.map((code) => {
        const text = translate(`allCountries.${code}`);
        return {
            value: code,
            keyForList: code,
            text,
            isSelected: code === chosen,
            searchValue: StringUtils.sanitizeString(`${code}${text}`),
        };
    });
    // Choosing a row changes isSelected but not the search, so the matches stay as they were. A
    // search of blanks alone shows no message, because the text is trimmed before that test.
    const found = searchCountryOptions(searchText, options, preferredLocale);
    return (
        <>
            <View style={styles.ph5}>
                <StepHeading>{translate('addPersonalBankAccount.countrySelectionStepHeader')}</StepHeading>
            </View>
            <SelectionList
                data={found}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={country}
                shouldShowTextInput
                searchInputOptions={{
                    label: translate('common.search'),
                    value: searchText,
                    onChangeText: setSearchText,
                    headerMessage: searchText.trim() && found.length === 0 ? translate('common.noResultsFound') : '',
                }}
                onSelectRow={({value}) => setChosen(value)}
                confirmButtonConfig={{
                    showButton: true,
                    text: translate(isEditing ? 'common.confirm' : 'common.next'),
                    isDisabled: isOffline || !chosen,
                    // The button is disabled while chosen is '' or the device is offline, so the
                    // caller gets a country code here and not an empty string.
                    onConfirm: () => onConfirm(chosen),
                }}
            />
        </>
    );
}
