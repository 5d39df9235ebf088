/*
 * Shows the locales in SORTED_LOCALES as a single-choice list, inside a view that blocks it while
 * the client is offline. The row of the language in use is selected and focused first. Picking a
 * row passes the new locale to setPreferredLanguage and then leaves the page.
 */
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {SelectionList, SingleSelectListItem} from '@src/components/lists/SelectionList';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {useLocalize} from '@src/hooks/useLocalize';
import {LOCALE_NAMES, SORTED_LOCALES, isFullySupportedLocale} from '@src/languages/locales';
import {setPreferredLanguage} from '@src/libs/actions/platform/App';
import {getOfferedLocale} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';
import {SettingsPane} from '../SettingsPane';

/** The language of the client. Its texts have to be loaded, so it can't be changed offline. */
export default function LanguagePage() {
    const {translate, preferredLocale} = useLocalize();
    // What is stored may differ from preferredLocale, the language in use. The list marks
    // preferredLocale, while the stored value only goes through getOfferedLocale to the action,
    // beside the new choice.
    const [storedLocale] = useLodex(LODEXKEYS.NVP_PREFERRED_LOCALE);
    return (
        <SettingsPane
            testID="LanguagePage"
            title={translate('languagePage.language')}
            explanation={isFullySupportedLocale(preferredLocale) ? undefined : translate('languagePage.aiGenerated')}
        >
            <FullPageOfflineBlockingView>
                <SelectionList
                    data={SORTED_LOCALES.map((locale) => ({
                        locale,
                        keyForList: locale,
                        text: LOCALE_NAMES[locale],
                        isSelected: locale === preferredLocale,
                    }))}
                    ListItem={SingleSelectListItem}
                    initiallyFocusedItemKey={preferredLocale}
                    shouldSingleExecuteRowSelect
                    onSelectRow={({locale}) => {
                        // The one in use may stand in for one that is still to come
                        setPreferredLanguage(locale, getOfferedLocale(storedLocale));
                        // Nothing is awaited before this, so the page closes at once. Picking the
                        // language already in use takes the same path, as no check skips it.
                        Navigation.goBack();
                    }}
                />
            </FullPageOfflineBlockingView>
        </SettingsPane>
    );
}
