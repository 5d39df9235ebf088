/*
 * Lets the user search a fixed list of pronouns and pick one row. The stored pronouns are reduced
 * to a list key, which fills the search field until the user types, marks the selected row and
 * takes the first focus. The typed text is matched against the translated names, not the keys, so
 * a search works in the words that the user sees. Picking a row saves the choice and then leaves
 * the page.
 */
import {useState} from 'react';
import {foldText} from '@commonkit/foldText';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {updatePronouns} from '@src/libs/actions/people/PersonalDetailsActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {SettingsPane} from '../SettingsPane';
import {getPronounsKey} from './getPronounsKey';

/** How others speak of the user. Choosing the present pronouns again clears them. */
export default function PronounsPage() {
    const {translate, localeCompare} = useLocalize();
    const {accountID, pronouns} = useCurrentUserPersonalDetails();
    const current = getPronounsKey(pronouns);
    // Counts as loading until the stored flag is known. Pronouns that are already there are shown
    // without waiting for it.
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [typedText, setSearchText] = useState<string>();
    // Undefined means that nothing was typed yet, so the present choice fills the field. A field
    // that the user emptied holds an empty string and stays empty, because ?? falls back on null
    // and undefined alone.
    const searchText = typedText ?? (current ? translate(`pronouns.${current}`) : '');
    const query = foldText(searchText).trim();

    const options = CONST.PRONOUNS_LIST.map((key) => ({
        keyForList: key,
        text: translate(`pronouns.${key}`),
        isSelected: key === current,
    })).toSorted((one, other) => localeCompare(one.text.toLowerCase(), other.text.toLowerCase()));
    // An empty query gives no rows rather than the whole list, and the message about missing
    // results stays away too. Both sides are folded, so they are compared in the same form.
    const found = query ? options.filter(({text}) => foldText(text).includes(query)) : [];
    // Must stay below the hooks: React needs the same hooks in the same order on each render, and
    // an early return above one would break that.
    if (isLoadingApp && !pronouns) {
        return <FullScreenLoadingIndicator />;
    }

    return (
        <SettingsPane
            testID="PronounsPage"
            title={translate('pronounsPage.pronouns')}
            explanation={translate('pronounsPage.isShownOnProfile')}
        >
            <SelectionList
                data={found}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={current}
                shouldShowTextInput
                searchInputOptions={{
                    label: translate('pronounsPage.pronouns'),
                    placeholder: translate('pronounsPage.placeholderText'),
                    value: searchText,
                    onChangeText: setSearchText,
                    headerMessage: query && found.length === 0 ? translate('common.noResultsFound') : '',
                }}
                shouldSingleExecuteRowSelect
                onSelectRow={({keyForList, isSelected}) => {
                    // The rows carry bare keys, while the saved value has the prefix in front.
                    updatePronouns(isSelected ? '' : `${CONST.PRONOUNS.PREFIX}${keyForList}`, accountID);
                    Navigation.goBack();
                }}
            />
        </SettingsPane>
    );
}
