/*
 * Shows a notice with a single outcome: confirming, cancelling and pressing the backdrop all call
 * onClose, and the cancel button is left out. The parent owns isVisible, so the dialog stays until
 * onClose makes the parent change it.
 */
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';

/** Says that a connection of a workspace does without no second factor. */
export function RequiredByConnectionModal({isVisible, onClose}: {isVisible: boolean; onClose: () => void}) {
    const {translate} = useLocalize();
    return (
        <ConfirmModal
            isVisible={isVisible}
            title={translate('twoFactorAuth.twoFactorAuthCannotDisable')}
            prompt={translate('twoFactorAuth.twoFactorAuthRequired')}
            confirmText={translate('common.buttonConfirm')}
            shouldShowCancelButton={false}
            onConfirm={onClose}
            onCancel={onClose}
            onBackdropPress={onClose}
        />
    );
}
