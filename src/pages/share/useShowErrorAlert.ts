/*
 * Gives its caller one function that closes the modal, starts clearing the share data without
 * waiting, and then shows the message.
 */
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {clearShareData} from '@src/libs/actions/reports/share';
import Navigation from '@src/libs/Navigation/Navigation';

/** Ends the flow, and says why. */
export function useShowErrorAlert() {
    const {tell} = useConfirmModal();
    return (title: string, prompt: string) => {
        Navigation.dismissModal();
        void clearShareData();
        tell({title, prompt});
    };
}
