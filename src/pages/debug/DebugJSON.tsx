/*
 * Turns the record into text once per render and uses that same string for the display and for the
 * clipboard, so what is copied is what can be read. The copy button and its label follow the state
 * of useThrottledButtonState.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useThrottledButtonState} from '@src/hooks/timing/useThrottledButtonState';
import {useLocalize} from '@src/hooks/useLocalize';
import {stringifyJSON} from '@src/libs/debug';
import {Clipboard} from '@src/libs/platform/Clipboard';
import {variables} from '@src/styles';

/** A record as it is stored, to read and to copy. */
export function DebugJSON({data}: {data: object}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // While isReady is false the button is disabled and shows the checkmark with the copied label,
    // so one flag drives icon, text and press together.
    const [isReady, rest] = useThrottledButtonState();
    const json = stringifyJSON(data);
    return (
        <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap3]}>
            <Button
                icon={isReady ? icons.copy : icons.checkmark}
                text={translate(isReady ? 'reportActionContextMenu.copyLodexData' : 'reportActionContextMenu.copied')}
                isDisabled={!isReady}
                onPress={() => {
                    // The string comes from the render on screen, so a record that changes in the
                    // store is copied in its new form after the next render.
                    Clipboard.setString(json);
                    // Called after the copy, so that the button confirms the press and takes no
                    // further one for the time being.
                    rest();
                }}
            />
            <View
                style={[styles.p3, styles.borderRadiusNormal, {borderWidth: 1, borderColor: theme.border, backgroundColor: theme.cardBG}]}
            >
                <Text
                    testID="DebugJSON"
                    family="MONOSPACE"
                    fontSize={variables.fontSizeLabel}
                    style={[styles.userSelectText, {whiteSpace: 'pre-wrap', overflowWrap: 'anywhere'}]}
                >
                    {json}
                </Text>
            </View>
        </ScrollView>
    );
}
