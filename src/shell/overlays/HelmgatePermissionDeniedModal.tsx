/*
 * Shows a modal for as long as the store holds a denied command, and names that command in the
 * text.
 */
import Lodex from '@lodex';
import {useLodex} from '@src/hooks/useLodex';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';

/** Tells somebody of the support team what may not be done in another's account. */
export function HelmgatePermissionDeniedModal() {
    const {translate} = useLocalize();
    const [denied] = useLodex(LODEXKEYS.HELMGATE_PERMISSION_DENIED);
    // Writing null empties the key, which is what closes the modal. Confirming and cancelling both
    // do it; otherwise the modal would stay open.
    const dismiss = () => void Lodex.set(LODEXKEYS.HELMGATE_PERMISSION_DENIED, null);
    return (
        <ConfirmModal
            isVisible={!!denied}
            title={translate('helmgateNoAccess.title')}
            prompt={translate('helmgateNoAccess.descriptionWithCommand', {command: denied?.command})}
            confirmText={translate('common.buttonConfirm')}
            shouldShowCancelButton={false}
            onConfirm={dismiss}
            onCancel={dismiss}
        />
    );
}
