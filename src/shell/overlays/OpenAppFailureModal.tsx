/*
 * Shows a confirm dialog whose visibility lives in the store and not in the component: a Lodex
 * flag opens it, and either button clears that flag through the same action. Confirming also calls
 * openApp again.
 */
import {useLodex} from '@src/hooks/useLodex';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {openApp, setIsOpenAppFailureModalOpen} from '@src/libs/actions/platform/App';

/** Says that the account could not be loaded, and offers to try again. */
export function OpenAppFailureModal() {
    const {translate} = useLocalize();
    // With nothing stored the flag is undefined, and the default then keeps the dialog hidden.
    const [isVisible = false] = useLodex(LODEXKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN);
    const close = () => setIsOpenAppFailureModalOpen(false);
    return (
        <ConfirmModal
            isVisible={isVisible}
            title={translate('openAppFailureModal.title')}
            prompt={
                <Text>
                    {translate('openAppFailureModal.subtitle')}{' '}
                    <TextLink href={`mailto:${CONST.EMAIL.VALETOR}`}>{CONST.EMAIL.VALETOR}</TextLink>
                </Text>
            }
            confirmText={translate('openAppFailureModal.refreshAndTryAgain')}
            cancelText={translate('common.close')}
            onConfirm={() => {
                // The flag is cleared before the new attempt starts, so if that attempt fails and
                // sets it again, this call can't wipe it out afterwards.
                close();
                void openApp();
            }}
            onCancel={close}
        />
    );
}
