/*
 * Renders the switches and buttons that push the client into faults on demand: no network, a poor
 * connection, failing requests, invalid tokens, a reload or a crash. Each switch shows a value
 * read through useLodex and hands the new one to an action, so no copy of it is kept here. The
 * crash flag is the one piece of local state. Both TroubleshootPage and TestToolsModalPage mount
 * this component, so a change here shows in both.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useLocalize} from '@src/hooks/useLocalize';
import {
    invalidateAuthToken,
    invalidateAuthTokenWithDelay,
    invalidateCredentials,
    setIsConnectionPoor,
    setIsDebugModeEnabled,
    setShouldUseStagingServer,
} from '@src/libs/actions/diagnostics/Troubleshoot';
import {isUsingStagingApi} from '@src/libs/server/Network/apiRoot';
import {setShouldFailAllRequests, setShouldForceOffline} from '@src/libs/server/Network/networkState';
import {TestToolRow} from './TestToolRow';

/** Puts the client into states that are rare by themselves. */
export function TestTools() {
    const {translate} = useLocalize();
    const {isProduction} = useEnvironment();
    const [network] = useLodex(LODEXKEYS.NETWORK);
    const [isDebugModeEnabled = false] = useLodex(LODEXKEYS.IS_DEBUG_MODE_ENABLED);
    // The default applies while nothing is stored: the switch then shows whether the staging API
    // is in use already. A stored false is kept as false and does not fall back to that check.
    const [shouldUseStagingServer = isUsingStagingApi()] = useLodex(LODEXKEYS.SHOULD_USE_STAGING_SERVER);
    // The selector boils the session down to a boolean, so the token itself stays out of this
    // component. A missing session and an empty token both count as signed out, which hides the
    // rows for tokens and credentials.
    const [isSignedIn = false] = useLodex(LODEXKEYS.SESSION, {selector: (session) => !!session?.authToken});
    const [isUsingImportedState = false] = useLodex(LODEXKEYS.IS_USING_IMPORTED_STATE);
    const isForcedOffline = !!network?.shouldForceOffline;
    const [shouldCrash, setShouldCrash] = useState(false);
    // The throw happens while rendering because React error boundaries catch errors from rendering
    // but not from press handlers. The button therefore just sets the flag, and the render that
    // follows fails.
    if (shouldCrash) {
        throw new Error('A crash was asked for');
    }
    // Forced offline limits the two switches below it. Failing requests are locked for as long as
    // it is on. The poor connection switch is locked only if it is off: with both on it stays
    // usable, so that the simulation can still be ended. Forcing offline is itself locked while
    // imported state is in use. The staging switch is left out in production.
    return (
        <>
            <SwitchRow
                label={translate('initialSettingsPage.troubleshoot.debugMode')}
                isOn={isDebugModeEnabled}
                onToggle={(isOn) => void setIsDebugModeEnabled(isOn)}
            />
            <SwitchRow
                label={translate('initialSettingsPage.troubleshoot.forceOffline')}
                isOn={isForcedOffline}
                disabled={isUsingImportedState}
                onToggle={(isOn) => void setShouldForceOffline(isOn)}
            />
            <SwitchRow
                label={translate('initialSettingsPage.troubleshoot.simulatePoorConnection')}
                isOn={!!network?.shouldSimulatePoorConnection}
                disabled={isForcedOffline && !network.shouldSimulatePoorConnection}
                onToggle={(isOn) => void setIsConnectionPoor(isOn)}
            />
            <SwitchRow
                label={translate('initialSettingsPage.troubleshoot.simulateFailingNetworkRequests')}
                isOn={!!network?.shouldFailAllRequests}
                disabled={isForcedOffline}
                onToggle={(isOn) => void setShouldFailAllRequests(isOn)}
            />
            {!isProduction && (
                <SwitchRow
                    label={translate('initialSettingsPage.troubleshoot.useStagingServer')}
                    isOn={shouldUseStagingServer}
                    onToggle={(isOn) => void setShouldUseStagingServer(isOn)}
                />
            )}
            {isSignedIn && (
                <>
                    <TestToolRow title={translate('initialSettingsPage.troubleshoot.authenticationStatus')}>
                        <Button
                            small
                            text={translate('initialSettingsPage.troubleshoot.invalidate')}
                            onPress={() => void invalidateAuthToken()}
                        />
                        <Button
                            small
                            text={translate('initialSettingsPage.troubleshoot.invalidateWithDelay')}
                            onPress={invalidateAuthTokenWithDelay}
                        />
                    </TestToolRow>
                    <TestToolRow title={translate('initialSettingsPage.troubleshoot.deviceCredentials')}>
                        <Button
                            small
                            text={translate('initialSettingsPage.troubleshoot.destroy')}
                            onPress={() => void invalidateCredentials()}
                        />
                    </TestToolRow>
                </>
            )}
            <TestToolRow title={translate('initialSettingsPage.troubleshoot.softKillTheApp')}>
                <Button small text={translate('initialSettingsPage.troubleshoot.kill')} onPress={() => window.location.reload()} />
            </TestToolRow>
            <TestToolRow title={translate('initialSettingsPage.troubleshoot.testCrash')}>
                <Button small text={translate('initialSettingsPage.troubleshoot.testCrash')} onPress={() => setShouldCrash(true)} />
            </TestToolRow>
        </>
    );
}
