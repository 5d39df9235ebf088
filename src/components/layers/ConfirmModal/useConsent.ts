import {useLocalize} from '@src/hooks/useLocalize';
import {useConfirmModal} from './useConfirmModal';

/**
 * Asks before something happens that a link may have led to: for another account, or with a company's money. The question names whom it is
 * for: `if (await agree(translate('consent.payFrom', {...}))) pay();`
 */
export function useConsent() {
    const {translate} = useLocalize();
    const {ask} = useConfirmModal();
    return (question: string) => ask({title: translate('consent.title'), prompt: question, confirmText: translate('consent.confirm')});
}
