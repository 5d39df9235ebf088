/*
 * Draws a confirmation dialog in the danger style. It holds no state and signs nobody out itself:
 * the caller controls isVisible, and has to hide the dialog in its own onConfirm and onCancel.
 */
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';

/** Asks before signing out gives up what has not been sent. */
export function SignOutModal({isVisible, onConfirm, onCancel}: {isVisible: boolean; onConfirm: () => void; onCancel: () => void}) {
    const {translate} = useLocalize();
    return (
        <ConfirmModal
            danger
            isVisible={isVisible}
            title={translate('initialSettingsPage.signOut')}
            prompt={translate('initialSettingsPage.signOutConfirmationText')}
            confirmText={translate('initialSettingsPage.signOut')}
            cancelText={translate('common.cancel')}
            onConfirm={onConfirm}
            onCancel={onCancel}
        />
    );
}
