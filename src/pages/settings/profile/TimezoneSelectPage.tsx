/*
 * Lists the time zones and narrows them by the words in the search field. The search text is split
 * into words, and a zone stays when its name contains them all, in whatever order they were typed.
 * Picking a row hands the zone's name to the action that saves it, along with the route to return
 * to. While the zone follows the device, the rows can be searched but not chosen.
 */
import {useState} from 'react';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateSelectedTimezone} from '@src/libs/actions/people/PersonalDetailsActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {getCurrentZoneName, listTimezones} from '@src/libs/formats/timezoneNames';
import {SettingsPane} from '../SettingsPane';

/**
 * Built once when the module loads, so typing filters a ready list instead of building it again on
 * each render.
 */
const ZONES = listTimezones();
/**
 * Signs and spaces separate words: "New_York" and "new york" both give ["new", "york"]. When
 * nothing matches, match returns null, which becomes an empty list.
 */
const getWords = (text: string): string[] => text.toLowerCase().match(/[a-z0-9]+/g) ?? [];

/** Every time zone, found by any words of its name. */
export default function TimezoneSelectPage({route}: PageProps) {
    const {translate} = useLocalize();
    const backTo = route.params?.backTo;
    const {accountID, timezone = CONST.DEFAULT_TIME_ZONE} = useCurrentUserPersonalDetails();
    const [searchText, setSearchText] = useState('');
    // The stored name is converted before it is compared with the names in the list, since the
    // selected row is found by an exact match.
    const selected = getCurrentZoneName(timezone.selected ?? '');
    const words = getWords(searchText);
    // "york new" finds "America/New_York", which is compared as "america new york". Parts of words
    // count as well, so "yor" is enough. With no words, every() is true for each name and the full
    // list appears.
    const found = ZONES.filter((name) =>
        words.every((word) =>
            name
                .toLowerCase()
                .replace(/[^a-z0-9]/g, ' ')
                .includes(word),
        ),
    );
    // Going back names the previous page explicitly and returns its own backTo to it.
    return (
        <SettingsPane
            testID="TimezoneSelectPage"
            title={translate('timezonePage.timezone')}
            onBackButtonPress={() => Navigation.goBack(getUrlWithBackToParam(ROUTES.SETTINGS_TIMEZONE, backTo))}
        >
            <SelectionList
                data={found.map((name) => ({
                    keyForList: name,
                    text: name,
                    isSelected: name === selected,
                    isDisabled: !!timezone.automatic,
                }))}
                ListItem={SingleSelectListItem}
                initiallyFocusedItemKey={selected}
                shouldShowTextInput
                searchInputOptions={{
                    label: translate('timezonePage.timezone'),
                    value: searchText,
                    onChangeText: setSearchText,
                    headerMessage: found.length === 0 ? translate('common.noResultsFound') : '',
                }}
                shouldSingleExecuteRowSelect
                showScrollIndicator
                onSelectRow={({keyForList}) => updateSelectedTimezone(keyForList, accountID, backTo)}
            />
        </SettingsPane>
    );
}
