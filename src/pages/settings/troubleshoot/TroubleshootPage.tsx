/*
 * Builds the settings page for troubleshooting: the console, a reset of the stored data, export
 * and import of that data, recording, and the shared TestTools. Export runs from a menu entry
 * through exportLodexState, while a reset first passes through the confirm dialog. The masking
 * switch lies on the path of the export, since its value is handed over at the moment of the
 * press. One loading flag serves both the reset and the import, and covers the page while either
 * has it set.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {HeaderWithBackButton} from '@src/components/screen/HeaderWithBackButton';
import {MenuItem} from '@src/components/lists/MenuItem';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Section} from '@src/components/screen/Section';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearLodexAndResetApp} from '@src/libs/actions/platform/App';
import {setShouldMaskLodexState} from '@src/libs/actions/diagnostics/Troubleshoot';
import Log from '@src/libs/diagnostics/Log';
import {Growl} from '@src/libs/platform/Growl';
import Navigation from '@src/libs/Navigation/Navigation';
import {maskLodexState, readFromLodexDatabase} from '@src/libs/store/StoreDump';
import {openExitSurvey} from '../exit-survey/openExitSurvey';
import {ImportLodexState} from './ImportLodexState';
import {RecordTroubleshootDataToolMenu} from './RecordTroubleshootDataToolMenu';
import {saveFile} from './saveFile';
import {TestTools} from './TestTools';

/**
 * Reads the stored records, runs them through maskLodexState and offers the result as a text file
 * of JSON. The masking step is called in either case and gets the choice as an argument, so there
 * is a single path to the file. Nothing is caught here: a failure in reading, masking, serialising
 * or downloading rejects the promise, and the caller has to handle it.
 */
async function exportLodexState(shouldMask: boolean) {
    const dump = maskLodexState(await readFromLodexDatabase(), shouldMask);
    // The file name is a constant without a time, the same one that useTroubleshootRecording gives
    // the dump inside its archive.
    await saveFile(new Blob([JSON.stringify(dump)], {type: 'text/plain'}), CONST.DEFAULT_LODEX_DUMP_FILE_NAME);
}

/** What a user can do about a problem, and send to whoever looks into it. */
export default function TroubleshootPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Masking is on unless it was turned off: with nothing stored this is true, and just a stored
    // false exports the records unmasked. useTroubleshootRecording falls back to the same value,
    // and the two have to agree, or one of the exports would ignore what this switch shows.
    const [shouldMask = true] = useLodex(LODEXKEYS.SHOULD_MASK_LODEX_STATE);
    // Also set by ImportLodexState, which receives the setter. The indicator is drawn on top of
    // the scroll view, so the children stay mounted and keep their state while it shows.
    const [isLoading, setIsLoading] = useState(false);
    const [isAsking, setIsAsking] = useState(false);

    // Runs after the user has confirmed. The dialog closes first, so that it does not stand over
    // the loading indicator during the wait. The indicator then stays until clearLodexAndResetApp
    // has resolved. Cancelling never gets here; it just clears isAsking.
    const reset = async () => {
        setIsAsking(false);
        setIsLoading(true);
        await clearLodexAndResetApp();
        setIsLoading(false);
    };
    // The back button is shown in the narrow layout alone, and it pops to the sidebar. The entry
    // for clearing the cache merely opens the dialog; nothing is deleted before onConfirm calls
    // reset.
    return (
        <ScreenWrapper testID="TroubleshootPage" shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                title={translate('initialSettingsPage.aboutPage.troubleshoot')}
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={Navigation.popToSidebar}
            />
            <View style={styles.flex1}>
                <ScrollView style={styles.flex1} addBottomSafeAreaPadding>
                    <Section title={translate('initialSettingsPage.aboutPage.troubleshoot')}>
                        <View style={[styles.ph5, styles.pb3]}>
                            <RenderHTML html={translate('initialSettingsPage.troubleshoot.description')} />
                        </View>
                        <MenuItem
                            icon={icons.monitor}
                            title={translate('initialSettingsPage.troubleshoot.viewConsole')}
                            shouldShowRightIcon
                            onPress={() => Navigation.navigate(ROUTES.SETTINGS_CONSOLE)}
                        />
                        <MenuItem
                            icon={icons['rotate-left']}
                            title={translate('initialSettingsPage.troubleshoot.clearCacheAndRestart')}
                            onPress={() => setIsAsking(true)}
                        />
                        <MenuItem
                            icon={icons.download}
                            title={translate('initialSettingsPage.troubleshoot.exportLodexState')}
                            onPress={() => {
                                // The press handler does not wait for the export, so the catch
                                // belongs on the promise itself; otherwise a failure would end as
                                // an unhandled rejection and the user would see nothing. The log
                                // gets the error as text, because a caught value need not be an
                                // Error, and the user gets a general message.
                                exportLodexState(shouldMask).catch((error: unknown) => {
                                    Log.warn('[Troubleshoot] The records were not saved', {error: String(error)});
                                    Growl.error(translate('common.genericErrorMessage'));
                                });
                            }}
                        />
                        <ImportLodexState setIsLoading={setIsLoading} />
                        <MenuItem
                            icon={icons['arrows-left-right']}
                            title={translate('exitSurvey.goToTallivoClassic')}
                            shouldShowRightIcon
                            onPress={openExitSurvey}
                        />
                        <SwitchRow
                            label={translate('initialSettingsPage.troubleshoot.maskExportLodexStateData')}
                            isOn={shouldMask}
                            onToggle={(isOn) => void setShouldMaskLodexState(isOn)}
                        />
                        <RecordTroubleshootDataToolMenu />
                    </Section>
                    <Section hasLine title={translate('initialSettingsPage.troubleshoot.testingPreferences')}>
                        <TestTools />
                    </Section>
                </ScrollView>
                {/* Over the tools, not in their place: they hold their dialogs and what they have recorded. */}
                {isLoading && <FullScreenLoadingIndicator />}
            </View>
            <ConfirmModal
                isVisible={isAsking}
                title={translate('common.areYouSure')}
                prompt={translate('initialSettingsPage.troubleshoot.confirmResetDescription')}
                confirmText={translate('initialSettingsPage.troubleshoot.resetAndRefresh')}
                cancelText={translate('common.cancel')}
                onConfirm={() => void reset()}
                onCancel={() => setIsAsking(false)}
            />
        </ScreenWrapper>
    );
}
