/*
 * Offers a switch that starts and stops a recording, and a row to download the result. The state
 * and both tasks come from useTroubleshootRecording; this component draws them and reports their
 * failures. The row appears as soon as there is a size, even one of 0, and its button stays
 * disabled while there are no files.
 */
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {formatBytes} from '@src/libs/formats/formatBytes';
import Log from '@src/libs/diagnostics/Log';
import {Growl} from '@src/libs/platform/Growl';
import {TestToolRow} from './TestToolRow';
import {useTroubleshootRecording} from './useTroubleshootRecording';
import {formatLabel} from '@src/libs/formats/Localize';

/** Records what the client does, for whoever looks into a problem. */
export function RecordTroubleshootDataToolMenu() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {isRecording, size, hasFiles, toggle, download} = useTroubleshootRecording();
    // Both tasks go through here, so a rejected promise always leaves a warning in the log and a
    // message on the screen. The switch's new value isn't passed on: toggle takes no argument and
    // works from the hook's own state.
    const run = (task: () => Promise<void>) => {
        task().catch((error: unknown) => {
            Log.warn('[Troubleshoot] The recording failed', {error: String(error)});
            Growl.error(translate('common.genericErrorMessage'));
        });
    };
    return (
        <>
            <SwitchRow
                label={translate('initialSettingsPage.troubleshoot.recordTroubleshootData')}
                isOn={isRecording}
                onToggle={() => run(toggle)}
            />
            {size !== undefined && (
                <TestToolRow title={consult(() => formatLabel(translate('initialSettingsPage.troubleshoot.results'), formatBytes(size)))}>
                    <Button
                        small
                        icon={icons.download}
                        text={translate('common.download')}
                        isDisabled={!hasFiles}
                        onPress={() => run(download)}
                    />
                </TestToolRow>
            )}
        </>
    );
}
