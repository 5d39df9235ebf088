/*
 * Shows the stored verdict of an import in a dialog with a single button. The verdict holds
 * translation keys, which are put into words here, in the language of the moment. When to show it
 * and what follows are left to the caller.
 */
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';

interface ImportSpreadsheetConfirmModalProps {
    isVisible: boolean;
    closeImportPageAndModal: () => void;
    /**
     * Runs after the dialog has gone, which lets the caller delay its navigation until then.
     */
    onModalHide?: () => void;
}

/** Tells how an import went. */
export function ImportSpreadsheetConfirmModal({isVisible, closeImportPageAndModal, onModalHide}: ImportSpreadsheetConfirmModalProps) {
    const {translate} = useLocalize();
    const [sheet] = useLodex(WINDOW_KEYS.IMPORTED_SPREADSHEET);
    // Missing until an import has been answered; the title and the prompt are empty strings until
    // then.
    const verdict = sheet?.importFinalModal;
    // The keys were written by the action of the import, together with their parameters
    const say = translate as (key: string, parameters?: object) => string;
    return (
        <ConfirmModal
            {...{isVisible, onModalHide}}
            title={verdict ? say(verdict.titleKey) : ''}
            prompt={verdict ? say(verdict.promptKey, verdict.promptKeyParams) : ''}
            confirmText={translate('common.buttonConfirm')}
            shouldShowCancelButton={false}
            shouldHandleNavigationBack
            onConfirm={closeImportPageAndModal}
            onCancel={closeImportPageAndModal}
        />
    );
}
