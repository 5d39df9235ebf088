import {useState} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {dismissUpdate, updateApp} from '@src/libs/actions/platform/App/update';

/** Asks once for each new version whether it may be installed. */
function UpdateAppModal() {
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(true);
    const hide = () => setIsVisible(false);
    return (
        <ConfirmModal
            isVisible={isVisible}
            title={translate('baseUpdateAppModal.updateApp')}
            prompt={translate('baseUpdateAppModal.updatePrompt')}
            confirmText={translate('baseUpdateAppModal.updateApp')}
            cancelText={translate('common.cancel')}
            onConfirm={() => {
                updateApp();
                hide();
            }}
            onCancel={hide}
            onModalHide={dismissUpdate}
        />
    );
}

/** Keeps the client from going on with a version that the service refuses, and offers newer ones. */
export function UpdateGuard({children}: {children: ReactNode}) {
    const [isUpdateRequired] = useLodex(LODEXKEYS.UPDATE_REQUIRED);
    const [isUpdateAvailable] = useLodex(LODEXKEYS.UPDATE_AVAILABLE);
    if (isUpdateRequired) {
        // The error boundary knows this message and shows the page that belongs to it.
        throw new Error(CONST.ERROR.UPDATE_REQUIRED);
    }
    return (
        <>
            {children}
            {isUpdateAvailable && <UpdateAppModal />}
        </>
    );
}
