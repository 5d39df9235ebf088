/*
 * Filters the given rows by a search text held here and navigates to the route of the row that is
 * pressed. The rows arrive complete from the parent, so searching needs no further data.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {ChoiceListItem} from '@src/components/lists/SelectionList';
import {SelectionListWithSections} from '@src/components/lists/SelectionListWithSections';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';

interface DebugListProps {
    rows: Array<{keyForList: string; text: string; alternateText: string; route: string}>;
    createText: string;
    createRoute: string;
}

/** The records that belong to another one, and the way to a new one. */
export function DebugList({rows, createText, createRoute}: DebugListProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [searchText, setSearchText] = useState('');
    // A search of spaces alone becomes the empty string, which every row includes, so the whole
    // list stays.
    const wanted = searchText.trim().toLowerCase();
    // ID, text and second line are searched as one string: " HELLO " becomes "hello" and finds a
    // row with the text "Hello there".
    const found = rows.filter(({keyForList, text, alternateText}) =>
        `${keyForList} ${text} ${alternateText}`.toLowerCase().includes(wanted),
    );
    // The search field also stays while it holds text, so it does not vanish under the user when
    // the rows drop below the limit.
    return (
        <>
            <View style={[styles.ph5, styles.pb3]}>
                <Button icon={icons.plus} text={createText} onPress={() => Navigation.navigate(createRoute)} />
            </View>
            <SelectionListWithSections
                sections={[{data: found}]}
                ListItem={ChoiceListItem}
                textInputLabel={rows.length >= CONST.STANDARD_LIST_ITEM_LIMIT || searchText ? translate('common.search') : undefined}
                textInputValue={searchText}
                onChangeText={setSearchText}
                headerMessage={found.length > 0 ? undefined : translate(wanted ? 'common.noResultsFound' : 'debug.none')}
                onSelectRow={({route}) => Navigation.navigate(route)}
            />
        </>
    );
}
