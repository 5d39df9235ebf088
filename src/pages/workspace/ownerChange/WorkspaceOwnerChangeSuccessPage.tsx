/*
 * Shows the successful end of an owner change, with an animation where the failure page has a
 * still picture. The button and the pane's back button run the same close, so either one clears
 * the stored outcome and leaves the flow.
 */
import {LottieAnimations} from '@src/assets/animations';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {useLocalize} from '@src/hooks/useLocalize';
import {OwnerChangePane} from './OwnerChangePane';

export default function WorkspaceOwnerChangeSuccessPage() {
    const {translate} = useLocalize();
    return (
        <OwnerChangePane testID="WorkspaceOwnerChangeSuccessPage">
            {(close) => (
                <ConfirmationPage
                    animation={LottieAnimations.Fireworks}
                    heading={translate('workspace.changeOwner.successTitle')}
                    description={translate('workspace.changeOwner.successDescription')}
                    buttonText={translate('common.buttonConfirm')}
                    onButtonPress={close}
                />
            )}
        </OwnerChangePane>
    );
}
