/*
 * Shows a form with one field that stores a search under a name, be it new or already named. Query
 * and name arrive as route parameters, and an empty name switches the header from renaming to
 * saving. Submitting parses the query, saves it, closes the modal and then opens the search under
 * its new name.
 */
import {useRoute} from '@react-navigation/core';
import {FormProvider, InputWrapper} from '@src/components/forms/Form';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {TextInput} from '@src/components/controls/TextInput';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {resetAdvancedFilterForm, saveSearch} from '@src/libs/actions/search';
import {getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {buildCannedSearchQuery, buildSearchQueryJSON, buildSearchQueryString} from '@src/libs/search/SearchQueryUtils';
import {openSearch} from './openSearch';

const {SEARCH_SAVED_SEARCH_RENAME_FORM} = LODEXKEYS.FORMS;

/** Gives a search a name, under which it is kept. */
export default function SavedSearchRenamePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const route = useRoute();
    // With || an empty parameter falls back to the canned query too, not just a missing one.
    const query = getParam(route, 'q') || buildCannedSearchQuery();
    const name = getParam(route, 'name') ?? '';
    const rename = (newName: string) => {
        const queryJSON = buildSearchQueryJSON(query);
        if (queryJSON) {
            // The form hands over a trimmed name, so one made of spaces arrives as an empty
            // string, and the query text is stored as the name instead.
            saveSearch({queryJSON, newName: newName || query});
        }
        // Runs for a query that could not be parsed as well: the form is reset and the modal
        // closes, but nothing is saved or opened.
        resetAdvancedFilterForm();
        Navigation.dismissModal();
        if (queryJSON) {
            // Waits for navigation to be ready after the dismissal before opening the search. The
            // string is rebuilt from the parsed query, so what opens is its normalised form and
            // not the raw parameter.
            void Navigation.isNavigationReady().then(() => openSearch(buildSearchQueryString(queryJSON), newName));
        }
    };
    return (
        <ScreenWrapper testID="SavedSearchRenamePage" includeSafeAreaPaddingBottom={false}>
            <HeaderWithBackButton title={translate(name ? 'common.rename' : 'search.saveSearch')} />
            <FormProvider
                formID={SEARCH_SAVED_SEARCH_RENAME_FORM}
                style={styles.ph5}
                submitButtonText={translate('common.save')}
                enabledWhenOffline
                shouldReturnRefused
                shouldHideFixErrorsAlert
                addBottomSafeAreaPadding
                onSubmit={({savedSearchNewName}) => rename(savedSearchNewName.trim())}
            >
                <InputWrapper
                    formID={SEARCH_SAVED_SEARCH_RENAME_FORM}
                    InputComponent={TextInput}
                    inputID="savedSearchNewName"
                    autoFocus
                    label={translate('search.searchName')}
                    accessibilityLabel={translate('search.searchName')}
                    defaultValue={name}
                />
            </FormProvider>
        </ScreenWrapper>
    );
}
