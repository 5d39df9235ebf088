/*
 * Serves three screens of one flow, told apart by the route's name: a notice about the device
 * needed, a setup link, and a first sync. The setup link is fetched once the screen opens, and
 * then the page waits for the workspace's data to show that the other computer has connected. A
 * new connection without any sync leads on to the third screen, which starts one and returns to
 * accounting. If a sync is already running or has newly ended, the second screen returns there
 * directly.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {CopyTextToClipboard} from '@src/components/controls/CopyTextToClipboard';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {FullPageOfflineBlockingView} from '@src/components/feedback/FullPageOfflineBlockingView';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {FixedFooter} from '@src/components/screen/FixedFooter';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {isConnectionSyncRunning} from '@src/libs/accounting';
import {buildConnectURL, startConnectionSync} from '@src/libs/actions/accounting/PolicyConnectionActions';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {openExternalLink} from '@src/libs/platform/openExternalLink';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {ConnectionLayout} from '../ConnectionLayout';

/** The link for the computer that has the company file. Once that has connected, the first sync follows by itself. */
function SetupLink({policy}: {policy: Policy}) {
    const {id: policyID, connections} = policy;
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {environmentURL} = useEnvironment();
    // Has three states: undefined while the request runs, an object without an address if none
    // came back, and an object with one. Wrapping the address keeps a missing link apart from one
    // still on its way.
    const [link, setLink] = useState<{address?: string}>();
    const isConnected = !!connections?.quickbooksDesktop;
    const [progress] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS}${policyID}`);
    const {successfulDate, errorDate} = connections?.quickbooksDesktop?.lastSync ?? {};
    // If both dates are there, the one of the error wins. A failed sync therefore counts as a sync
    // too, and ends the waiting below.
    const lastSyncDate = errorDate ?? successfulDate;
    // useState keeps the date of the first render. If it was A and later becomes B, a sync has
    // ended in between, even if no progress was ever seen here.
    const [syncDateAtFirst] = useState(lastSyncDate);
    // A connection that is set up again shows only by its sync, which may be over when this window hears of it
    const isSyncing = isConnected && (lastSyncDate !== syncDateAtFirst || isConnectionSyncRunning(progress, policy));

    // `void` makes the effect return undefined. React would otherwise be given the promise as a
    // cleanup function.
    useEffect(() => void buildConnectURL(policyID, 'quickbooksDesktop').then((address) => setLink({address})), [policyID]);
    // A sync is checked first, so that a connection already syncing isn't sent to start another. A
    // connection with an old, unchanged date and no running sync matches neither branch: the link
    // stays on screen, which lets the user set it up again.
    useEffect(() => {
        if (isSyncing) {
            Navigation.goBack(ROUTES.POLICY_ACCOUNTING.getRoute(policyID));
        } else if (isConnected && !lastSyncDate) {
            Navigation.navigate(ROUTES.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_TRIGGER_FIRST_SYNC.getRoute(policyID));
        }
    }, [isSyncing, isConnected, lastSyncDate, policyID]);

    if (!link) {
        return <FullScreenLoadingIndicator />;
    }
    const {address} = link;
    if (!address) {
        const html = translateHTML('workspace.qbd.setupPage.setupErrorBody', {valetorLink: `${environmentURL}/${ROUTES.VALETOR}`});
        return <ConfirmationPage heading={translate('workspace.qbd.setupPage.setupErrorTitle')} description={<RenderHTML html={html} />} />;
    }
    // The text shown ends before the question mark, while copying and opening use the whole
    // address. From `host/setup?key=1` the user sees `host/setup` but copies all of it.
    return (
        <>
            <View style={[styles.flex1, styles.ph5, styles.gap3]}>
                <StepHeading>{translate('workspace.qbd.setupPage.title')}</StepHeading>
                <Text style={styles.textSupporting}>{translate('workspace.qbd.setupPage.body')}</Text>
                <CopyTextToClipboard text={address.split('?')[0]} urlToCopy={address} />
            </View>
            <FixedFooter>
                <Button large success text={translate('workspace.accounting.setup')} onPress={() => openExternalLink(address)} />
            </FixedFooter>
        </>
    );
}

/**
 * Has no view of its own; it works through its effect and then leaves.
 */
function FirstSync({policy}: {policy: Policy}) {
    const [progress, {status}] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY_CONNECTION_SYNC_PROGRESS}${policy.id}`);
    // An effect event reads the latest progress and policy without making them dependencies. As
    // dependencies, they would run this again when the new sync changes them, and navigate back a
    // second time.
    const start = useEffectEvent(() => {
        if (policy.connections?.quickbooksDesktop && !isConnectionSyncRunning(progress, policy)) {
            startConnectionSync(policy.id, 'quickbooksDesktop', true);
        }
        // Reached in every case, also if there is no connection or a sync is running already, so
        // nobody is left on the empty screen.
        Navigation.goBack(ROUTES.POLICY_ACCOUNTING.getRoute(policy.id));
    });
    // Until the progress has loaded, it can't tell whether a sync is running, and starting then
    // could begin a second one.
    useEffect(() => (status === 'loading' ? undefined : start()), [status]);
    return null;
}

/** The three stations of connecting QuickBooks Desktop. */
export default function QuickBooksDesktopSetupPage({route}: PageProps) {
    // While the policy is missing, the last two screens show just the frame. Both need it to look
    // at the connection.
    const {translate, wordSpace} = useLocalize();
    const {policy} = useWorkspace();
    const texts = 'workspace.qbd.requiredSetupDevice';
    return (
        <ConnectionLayout testID="QuickBooksDesktopSetupPage" title={translate('workspace.qbd.qbdSetup')}>
            {route.name === SCREENS.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL && (
                <ConfirmationPage
                    heading={translate(`${texts}.title`)}
                    description={`${translate(`${texts}.body1`)}${wordSpace}${translate(`${texts}.body2`)}`}
                    buttonText={translate('common.buttonConfirm')}
                    onButtonPress={() => Navigation.dismissModal()}
                />
            )}
            {route.name === SCREENS.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_MODAL && !!policy && (
                <FullPageOfflineBlockingView>
                    <SetupLink policy={policy} />
                </FullPageOfflineBlockingView>
            )}
            {route.name === SCREENS.POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_TRIGGER_FIRST_SYNC && !!policy && <FirstSync policy={policy} />}
        </ConnectionLayout>
    );
}
