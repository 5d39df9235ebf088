/*
 * Shows the failed end of an owner change as a confirmation page inside the shared pane. Its
 * button runs the pane's close, which clears the stored outcome and then navigates away.
 */
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useLocalize} from '@src/hooks/useLocalize';
import {OwnerChangePane} from './OwnerChangePane';

export default function WorkspaceOwnerChangeErrorPage() {
    const {translate, translateHTML} = useLocalize();
    // Pictures are asked for by name and come back under the same name, so the key used below has
    // to be in this list.
    const pictures = useMemoizedLazyIllustrations(['LockClosedOrange']);
    return (
        <OwnerChangePane testID="WorkspaceOwnerChangeErrorPage">
            {(close) => (
                <ConfirmationPage
                    illustration={pictures.LockClosedOrange}
                    heading={translate('workspace.changeOwner.errorTitle')}
                    description={<RenderHTML html={translateHTML('workspace.changeOwner.errorDescription')} />}
                    buttonText={translate('common.buttonConfirm')}
                    onButtonPress={close}
                />
            )}
        </OwnerChangePane>
    );
}
