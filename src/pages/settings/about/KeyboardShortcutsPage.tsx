/*
 * Lists the described keyboard shortcuts, each with its text and a badge that shows its keys. The
 * list is computed once when the module loads: entries without a descriptionKey become empty
 * arrays, which flatMap drops, and the rest get the display name for the current platform.
 * Rendering then only translates and lays out the result inside a SettingsPane.
 */
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {KeyboardShortcut} from '@src/libs/focus/KeyboardShortcut';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {variables} from '@src/styles';
import {SettingsPane} from '../SettingsPane';

/** The shortcuts that have a description, with the names that their keys have on this computer. */
const SHORTCUTS = Object.values(CONST.KEYBOARD_SHORTCUTS).flatMap(({shortcutKey, modifiers, descriptionKey}) =>
    descriptionKey
        ? {descriptionKey, keys: KeyboardShortcut.getDisplayName(shortcutKey, KeyboardShortcut.getPlatformEquivalentForKeys(modifiers))}
        : [],
);

/** Every key that does something by itself. */
export default function KeyboardShortcutsPage({route}: PageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // SHORTCUTS stores description keys and not finished texts, so the descriptions are translated
    // here on each render and can follow a change of language.
    const {translate} = useLocalize();
    // Going back uses the backTo parameter that the about menu puts into the address; when the
    // params or the parameter are absent, goBack receives undefined. The key names serve as React
    // keys too, so no two listed shortcuts may have the same display name. The badge does not
    // wrap, which keeps a combination on one line while the description takes the remaining width.
    return (
        <SettingsPane
            testID="KeyboardShortcutsPage"
            title={translate('keyboardShortcutsPage.title')}
            explanation={translate('keyboardShortcutsPage.subtitle')}
            onBackButtonPress={() => Navigation.goBack(route.params?.backTo)}
        >
            <ScrollView style={styles.flex1}>
                <View role="list" style={styles.ph5}>
                    {SHORTCUTS.map(({keys, descriptionKey}) => (
                        <View
                            key={keys}
                            role="listitem"
                            style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap4, styles.pv2]}
                        >
                            <Text style={styles.flex1}>{translate(`keyboardShortcutsPage.shortcuts.${descriptionKey}`)}</Text>
                            <Text
                                style={[
                                    styles.textLabel,
                                    styles.ph2,
                                    styles.pv1,
                                    {
                                        borderRadius: variables.componentBorderRadiusSmall,
                                        backgroundColor: theme.buttonDefaultBG,
                                        whiteSpace: 'nowrap',
                                    },
                                ]}
                            >
                                {keys}
                            </Text>
                        </View>
                    ))}
                </View>
            </ScrollView>
        </SettingsPane>
    );
}
