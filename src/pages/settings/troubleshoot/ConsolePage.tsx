/*
 * Lists the stored log with the newest line next to the command field, and lets the user add to
 * it, save it or go on to share it. The lines come from the LOGS record, so whatever execute adds
 * through addLog shows up by way of that record and not through local state. Only the text being
 * typed is kept here. The page also opens without a signed-in user, who then gets no share button
 * and no fixed page to go back to.
 */
import {format} from 'date-fns';
import {useState} from 'react';
import {useIsAuthenticated} from '@src/hooks/people/useIsAuthenticated';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {FlatList} from '@src/components/lists/FlatList';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {addLog, createLog, disableLoggingAndFlushLogs, sanitizeConsoleInput, setShouldStoreLogs} from '@src/libs/diagnostics/Console';
import {releaseObjectURL} from '@src/libs/files/FileUtils';
import {fileDownload} from '@src/libs/files/fileDownload';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {SafeString} from '@src/libs/diagnostics/SafeString';
import {variables} from '@src/styles';
import type {StoredLog} from '@src/types/lodex/StoredLog';
import {SettingsPane} from '../SettingsPane';
import {createLogFile} from './logFile';

const {ERROR} = CONST.DEBUG_CONSOLE.LEVELS;

/**
 * Rejects when the file can't be made or downloaded, and leaves it to the caller to report that.
 */
async function saveLog(lines: StoredLog[]) {
    const file = createLogFile(lines);
    await fileDownload(file.uri, file.name);
    // Has to wait for the download, which still reads from the object URL; released earlier, the
    // URL would lead nowhere.
    releaseObjectURL(file);
}

/**
 * Draws one entry as a single run of text, with the time nested inside it so that long messages
 * wrap beneath. The time is shown in the device's own time zone, without the date. It must be
 * something Date can read, as date-fns throws on an invalid one.
 */
function LogLine({line}: {line: StoredLog}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The leading space belongs to the details, so a line without extra data doesn't end in one.
    const details = line.extraData ? ` ${SafeString(line.extraData)}` : '';
    return (
        <View style={[styles.ph5, styles.pv1]}>
            <Text
                family="MONOSPACE"
                fontSize={variables.fontSizeSmall}
                color={line.level === ERROR ? theme.danger : theme.text}
                style={[styles.breakWord, styles.userSelectText, {whiteSpace: 'pre-wrap'}]}
            >
                <Text family="MONOSPACE" fontSize={variables.fontSizeSmall} color={theme.textSupporting}>
                    {`${format(new Date(line.time), 'HH:mm:ss')} `}
                </Text>
                {`${SafeString(line.message)}${details}`}
            </Text>
        </View>
    );
}

/** What the client has logged, and a line to type script into. */
export default function ConsolePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The default stands in until the record is there, so the page starts with the empty message
    // instead of failing on Object.entries.
    const [logs = {}] = useLodex(LODEXKEYS.LOGS);
    const [isStoring = false] = useLodex(LODEXKEYS.SHOULD_STORE_LOGS);
    const isAuthenticated = useIsAuthenticated();
    const [command, setCommand] = useState('');
    // Highest key first, because an inverted list draws its first item at the bottom: 100, 300 and
    // 200 become 300, 200, 100, with 300 lowest on the screen. The keys are compared as numbers,
    // since as text 99 would count as higher than 100.
    const lines = Object.entries(logs).toSorted(([one], [other]) => Number(other) - Number(one));
    const hasLines = lines.length > 0;

    const execute = () => {
        // The check comes after the clean-up. The button looks at the raw command only, and the
        // return key gets here without asking the button, so an empty text can still arrive.
        const text = sanitizeConsoleInput(command).trim();
        if (!text) {
            return;
        }
        // One command can give several lines, each of which is added on its own. The writes aren't
        // awaited.
        createLog(text).forEach((line) => void addLog(line));
        // Comes last, so if createLog throws, the command stays in the field and can be corrected.
        setCommand('');
    };
    // The two directions of the switch aren't mirror images: on sets a flag, while off goes
    // through disableLoggingAndFlushLogs. The field submits with submitBehavior "submit", which
    // keeps the focus, so several commands can be typed in a row.
    return (
        <SettingsPane
            testID="ConsolePage"
            title={translate('initialSettingsPage.troubleshoot.debugConsole')}
            onBackButtonPress={() => Navigation.goBack(isAuthenticated ? ROUTES.SETTINGS_TROUBLESHOOT : undefined)}
        >
            <SwitchRow
                label={translate('initialSettingsPage.troubleshoot.clientSideLogging')}
                isOn={isStoring}
                onToggle={(isOn) => void (isOn ? setShouldStoreLogs(true) : disableLoggingAndFlushLogs())}
            />
            <View style={[styles.flex1, styles.mnh0]}>
                {hasLines ? (
                    <FlatList
                        inverted
                        data={lines}
                        keyExtractor={([key]) => key}
                        renderItem={({item: [, line]}) => <LogLine line={line} />}
                        accessibilityLabel={translate('initialSettingsPage.debugConsole.logs')}
                    />
                ) : (
                    <Text style={[styles.textSupporting, styles.ph5, styles.pv3]}>
                        {translate('initialSettingsPage.debugConsole.noLogsAvailable')}
                    </Text>
                )}
            </View>
            <View style={[styles.ph5, styles.pt4, styles.pb5, styles.gap3]}>
                <TextInput
                    label={translate('initialSettingsPage.debugConsole.enterCommand')}
                    value={command}
                    onChangeText={setCommand}
                    onSubmitEditing={execute}
                    submitBehavior="submit"
                    autoCapitalize="none"
                    spellCheck={false}
                />
                <View style={[styles.flexRow, styles.gap2]}>
                    <Button
                        icon={icons.download}
                        text={translate('initialSettingsPage.debugConsole.saveLog')}
                        isDisabled={!hasLines}
                        onPress={() => {
                            // Passes the record's values in their own order, as the reversed order
                            // of lines is meant for the screen alone. A failure ends up as a
                            // warning in the log, and the page stays as it is.
                            saveLog(Object.values(logs)).catch((error: unknown) =>
                                Log.warn('[Troubleshoot] The log was not saved', {error: String(error)}),
                            );
                        }}
                    />
                    {isAuthenticated && (
                        <Button
                            icon={icons.send}
                            text={translate('initialSettingsPage.debugConsole.shareLog')}
                            isDisabled={!hasLines}
                            onPress={() => Navigation.navigate(ROUTES.SETTINGS_SHARE_LOG)}
                        />
                    )}
                </View>
                <Button
                    success
                    text={translate('initialSettingsPage.debugConsole.execute')}
                    isDisabled={!command.trim()}
                    onPress={execute}
                />
            </View>
        </SettingsPane>
    );
}
