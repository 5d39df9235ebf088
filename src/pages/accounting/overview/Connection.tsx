/*
 * Draws the connected service: a row with its sync status, an error if there is one, and below
 * them a row for each settings entry. The stage of a running sync steers the top row: with a stage
 * there is a spinner in place of the menu, so neither a new sync nor disconnecting can be started
 * meanwhile. The entries come from useEntries by way of present, and take their errors and pending
 * state from the policy through getFeedback. Connecting again is left to the parent by way of
 * onReconnect.
 */
import {useSyncExternalStore} from 'react';
import {icons} from '@src/assets/icons';
import {TextLink} from '@src/components/controls/TextLink';
import {ActivityIndicator} from '@src/components/feedback/ActivityIndicator';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {Text} from '@src/components/controls/Text';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {SettingRow} from '@src/components/lists/SettingRow';
import {ThreeDotsMenu} from '@src/components/screen/HeaderWithBackButton/ThreeDotsMenu';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {getRouteParamForConnection, getSyncFailure, isConnectionAuthFailure} from '@src/libs/accounting';
import {removePolicyConnection, startConnectionSync} from '@src/libs/actions/accounting/PolicyConnectionActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {watchDeviceClock} from '@src/libs/platform/device/deviceClock';
import {variables} from '@src/styles';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {ConnectionName} from '@src/types/lodex/workspaces/PolicyConnection';
import {getSettingsRoute, marksUnder, present} from '../settings/entries';
import type {Entry} from '../settings/entries';
import {getFeedback} from '../settings/getFeedback';
import {useEntries} from '../settings/useEntries';
import {IntegrationRow} from './IntegrationRow';

const {NAME_USER_FRIENDLY, AUTH_HELP_LINKS} = CONST.POLICY.CONNECTIONS;
/**
 * Looked up by the slug of a page entry; a page with another slug gets undefined, and so no icon.
 */
const ICONS = {import: icons.download, export: icons.export, advanced: icons.settings};

/** Centres the icons under the tile of the service, and so lines the texts up. */
const UNDER_TILE = {marginInline: (variables.avatarSizeNormal - variables.iconSizeNormal) / 2};
/**
 * Indents the error by the width of the tile and 12 more, so that it stands under the name and not
 * under the tile.
 */
const UNDER_NAME = {marginLeft: variables.avatarSizeNormal + 12};

interface ConnectionProps {
    policy: Policy;
    connectionName: ConnectionName;
    /** What the running sync does, if one runs. */
    stage: string | undefined;
    /**
     * Starts the connect flow for this same service. The menu uses it after an authentication
     * failure, and to reinstall QuickBooks Desktop.
     */
    onReconnect: () => void;
}

/**
 * Shows one message at most. An authentication failure takes precedence over the text from
 * getSyncFailure, which is quoted only when there is no such failure; if that text is undefined,
 * nothing is drawn.
 */
function SyncError({policy, connectionName, stage}: Omit<ConnectionProps, 'onReconnect'>) {
    const styles = useThemeStyles();
    const {translate, wordSpace, fullStop} = useLocalize();
    const helpLink = AUTH_HELP_LINKS[connectionName];
    // The double negation passes on only whether a sync runs, not which stage it is in.
    const failure = getSyncFailure(policy, connectionName, !!stage);
    if (!isConnectionAuthFailure(policy, connectionName)) {
        return (
            failure !== undefined && (
                <FormHelpMessage
                    style={[styles.ph5, styles.pb2, UNDER_NAME]}
                    message={`${translate('workspace.accounting.syncError', {connectionName})} ("${failure}")`}
                />
            )
        );
    }
    // A service without an address in AUTH_HELP_LINKS gets the sentence alone, without the link
    // and the full stop that closes it.
    return (
        <FormHelpMessage style={[styles.ph5, styles.pb2, UNDER_NAME]}>
            <Text style={[styles.textLabel, styles.textDanger]}>
                {translate('workspace.common.authenticationError', {connectionName: NAME_USER_FRIENDLY[connectionName]})}
                {wordSpace}
                {!!helpLink && (
                    <>
                        <TextLink style={styles.textLabel} href={helpLink}>
                            {translate('workspace.common.learnMore')}
                        </TextLink>
                        {fullStop}
                    </>
                )}
            </Text>
        </FormHelpMessage>
    );
}

/** The connected service: how its sync stands, and the ways to its settings. */
export function Connection({policy, connectionName, stage, onReconnect}: ConnectionProps) {
    const {translate, datetimeToRelative} = useLocalize();
    const {isOffline} = useNetwork();
    const {ask} = useConfirmModal();
    const entries = present(useEntries(policy, connectionName));
    // Undefined if the policy has no entry for the service or the entry has no successful sync;
    // the status then falls back to the text for not synced.
    const lastSync = policy.connections?.[connectionName]?.lastSync?.successfulDate;
    // The snapshot is the finished text, so a tick of the clock renders again only when the
    // wording changes, as from 5 to 6 minutes. Strings compare by value; a new object at each call
    // would look like a change to React every time. watchDeviceClock is the same function in every
    // render, so React doesn't subscribe anew.
    const relativeDate = useSyncExternalStore(watchDeviceClock, () => (lastSync ? datetimeToRelative(lastSync) : ''));
    const idle = relativeDate ? translate('workspace.accounting.lastSync', {relativeDate}) : translate('workspace.accounting.notSync');

    // Nothing is removed until the question is answered with yes; any other answer leaves the
    // connection as it is.
    const disconnect = async () => {
        const title = translate('workspace.accounting.disconnectTitle', {connectionName});
        if (
            await ask({
                title,
                prompt: translate('workspace.accounting.disconnectPrompt', {connectionName}),
                confirmText: translate('workspace.accounting.disconnect'),
                danger: true,
            })
        ) {
            removePolicyConnection(policy.id, connectionName);
        }
    };
    // Shared by the items that lead into the connect flow. The call waits for the menu to close,
    // because the flow may open a modal of its own or leave the page.
    const reconnect = {disabled: isOffline, shouldCallAfterModalHide: true, onSelected: onReconnect};
    // Two items, or three for quickbooksDesktop. After an authentication failure the first asks
    // for credentials instead of syncing, since a sync with the refused ones would get no further.
    // Disconnecting is the only item that stays enabled offline.
    const menuItems = [
        isConnectionAuthFailure(policy, connectionName)
            ? {...reconnect, icon: icons.key, text: translate('workspace.accounting.enterCredentials')}
            : {
                  icon: icons.sync,
                  text: translate('workspace.accounting.syncNow'),
                  disabled: isOffline,
                  onSelected: () => startConnectionSync(policy.id, connectionName),
              },
        ...(connectionName === 'quickbooksDesktop'
            ? [{...reconnect, icon: icons.download, text: translate('workspace.accounting.reinstall')}]
            : []),
        {
            icon: icons.trashcan,
            text: translate('workspace.accounting.disconnect'),
            shouldCallAfterModalHide: true,
            onSelected: () => void disconnect(),
        },
    ];

    // Draws an entry in one of two shapes. A page shows its errors only as a mark on the row,
    // without their text; another kind of entry hands errors and onClose to SettingRow, where they
    // can be dismissed.
    const row = (entry: Entry) => {
        const {onClose, errors, pendingAction} = getFeedback(policy, marksUnder(entry));
        // Only an entry with a slug has a place of its own in the settings; for the others the
        // route stays undefined.
        const route = 'slug' in entry ? getSettingsRoute(policy.id, connectionName, entry.slug) : undefined;
        if (entry.kind !== 'page') {
            return (
                <SettingRow
                    key={entry.label}
                    icon={icons.building}
                    iconStyles={UNDER_TILE}
                    label={entry.label}
                    value={'shown' in entry ? entry.shown : undefined}
                    {...{route, pendingAction, errors, onClose}}
                />
            );
        }
        return (
            <OfflineWithFeedback key={entry.slug} pendingAction={pendingAction}>
                <MenuItem
                    icon={ICONS[entry.slug as keyof typeof ICONS]}
                    iconStyles={UNDER_TILE}
                    title={entry.label}
                    shouldShowRightIcon
                    brickRoadIndicator={errors && CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR}
                    onPress={() => route && Navigation.navigate(route)}
                />
            </OfflineWithFeedback>
        );
    };
    // Card reconciliation goes in before the last entry. With import, export and advanced,
    // slice(0, -1) gives the first two and slice(-1) gives advanced. With a single entry the first
    // slice is empty and reconciliation comes on top; with none, both slices are empty and the
    // condition on the length leaves reconciliation out as well.
    return (
        <>
            <IntegrationRow
                connection={connectionName}
                status={stage ? translate('workspace.accounting.connections.syncStageName', {stage}) : idle}
            >
                {stage ? <ActivityIndicator /> : <ThreeDotsMenu menuItems={menuItems} />}
            </IntegrationRow>
            <SyncError {...{policy, connectionName, stage}} />
            {entries.slice(0, -1).map(row)}
            {entries.length > 0 && !!policy.areTallivoCardsEnabled && !!policy.workspaceAccountID && (
                <MenuItem
                    icon={icons['credit-card']}
                    iconStyles={UNDER_TILE}
                    title={translate('workspace.accounting.cardReconciliation')}
                    shouldShowRightIcon
                    onPress={() =>
                        Navigation.navigate(
                            ROUTES.WORKSPACE_ACCOUNTING_CARD_RECONCILIATION.getRoute(
                                policy.id,
                                getRouteParamForConnection(connectionName) ?? '',
                            ),
                        )
                    }
                />
            )}
            {entries.slice(-1).map(row)}
        </>
    );
}
