/*
 * Explains in a dialog with a single button why a category or tag can't be disabled or deleted.
 */
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {useLocalize} from '@src/hooks/useLocalize';
import type {CodeTexts} from './texts';

interface KeepOneModalProps {
    texts: CodeTexts;
    isVisible: boolean;
    onClose: () => void;
}

/** Says why the last category or tag has to stay. */
export function KeepOneModal({texts, isVisible, onClose}: KeepOneModalProps) {
    const {translate} = useLocalize();
    // Confirming and cancelling both run onClose, since there is nothing to decide. The dialog
    // holds no state, so the owner has to clear isVisible there.
    return (
        <ConfirmModal
            isVisible={isVisible}
            title={translate(texts.keepOneTitle)}
            prompt={translate(texts.keepOnePrompt)}
            confirmText={translate('common.buttonConfirm')}
            shouldShowCancelButton={false}
            onConfirm={onClose}
            onCancel={onClose}
        />
    );
}
