/*
 * Draws the pane of a single entry from the actions its list supports and the settings its caller
 * hands over. Switching off and deleting both pass through isRefused first, so an entry that must
 * stay gets an explanation instead of a change. Leaving the pane, after a deletion or a failed
 * creation, uses the same route as the back button.
 */
import {icons} from '@src/assets/icons';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SettingsList} from '@src/components/lists/SettingsList';
import type {Settings} from '@src/components/lists/SettingsList';
import type {SettingFeedback, SwitchRowProps} from '@src/components/lists/SwitchRow';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import type {WorkspacePaneProps} from '@src/components/workspaces/WorkspacePane';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getDeleteQuestion} from './EntryActions';
import type {EntryActions} from './EntryActions';

interface EntryPaneProps extends WorkspacePaneProps {
    entryKey: string;
    actions: EntryActions;
    /** The switch of an entry that can be disabled. */
    status?: Omit<SwitchRowProps, 'label' | 'onToggle'>;
    settings: Settings;
    /** What became of the last change of the entry as a whole. One that was never created goes with its error, and the pane with it. */
    feedback?: SettingFeedback & {wasNeverCreated?: boolean};
}

/** One entry of a list, with all that can be changed about it. */
export function EntryPane({entryKey, actions, status, settings, feedback, children, ...pane}: EntryPaneProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ask, tell} = useConfirmModal();
    // Has a side effect beside its answer: a refusal is shown to the user here, so callers just
    // stop when it returns true.
    const isRefused = () => {
        const refusal = actions.getRefusal?.([entryKey]);
        if (refusal) {
            tell(refusal);
        }
        return !!refusal;
    };
    // Enabling is never refused, so isOn short-circuits the check. When disabling is refused,
    // setEnabled isn't called.
    const toggle = (isOn: boolean) => (isOn || !isRefused()) && actions.setEnabled?.([entryKey], isOn);
    // A refusal comes before the question, so nobody confirms a deletion that can't happen. The
    // pane is left before the entry is removed, so that it isn't still open on an entry that no
    // longer exists.
    const remove = async () => {
        if (!isRefused() && (await ask(getDeleteQuestion(actions, 1, translate)))) {
            Navigation.goBack(pane.backButtonRoute);
            actions.remove?.([entryKey]);
        }
    };
    // Goes back first for the same reason: closing the error of an entry that was never created
    // takes the entry away. For other errors the pane stays open.
    const dismissError = () => {
        if (feedback?.wasNeverCreated) {
            Navigation.goBack(pane.backButtonRoute);
        }
        feedback?.onClose?.();
    };
    return (
        <WorkspacePane {...pane} shouldUseScrollView>
            <OfflineWithFeedback
                pendingAction={feedback?.pendingAction}
                errors={feedback?.errors}
                onClose={dismissError}
                errorRowStyles={[styles.ph5, styles.pv2]}
            >
                <SettingsList
                    settings={[status && {...status, label: translate('workspace.common.enabled'), onToggle: toggle}, ...settings]}
                />
            </OfflineWithFeedback>
            {children}
            {!!actions.remove && <MenuItem icon={icons.trashcan} title={actions.getLabel('delete', 1)} onPress={() => void remove()} />}
        </WorkspacePane>
    );
}
