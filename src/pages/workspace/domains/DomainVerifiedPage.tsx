/*
 * Shows the closing step of proving a domain, with a confirmation that names it.
 * useVerificationStep supplies the name and sends an admin back to the verify step while the
 * domain isn't validated.
 */
import {LottieAnimations} from '@src/assets/animations';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {DomainFrame} from './DomainFrame';
import {useVerificationStep} from './useVerificationStep';

export default function DomainVerifiedPage() {
    const {translate, translateHTML} = useLocalize();
    // The button follows isInSaml: from the single sign-on route it navigates to the list of
    // workspaces, and from the list's own route it just dismisses the modal.
    const {domainName, isInSaml} = useVerificationStep('verified');
    return (
        <DomainFrame testID="DomainVerifiedPage" title={translate('domain.domainVerified.title')}>
            <ConfirmationPage
                animation={LottieAnimations.Fireworks}
                heading={translate('domain.domainVerified.header')}
                description={<RenderHTML html={translateHTML('domain.domainVerified.description', {domainName})} />}
                buttonText={translate('common.buttonConfirm')}
                onButtonPress={() => (isInSaml ? Navigation.navigate(ROUTES.WORKSPACES_LIST) : Navigation.dismissModal())}
            />
        </DomainFrame>
    );
}
