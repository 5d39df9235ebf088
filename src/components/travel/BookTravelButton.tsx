/*
 * Shows the button that starts booking travel and carries out whatever step the account, the
 * travel settings and the active workspace call for. Each press works out the step afresh with
 * `getBookingStep`, and a single switch turns it into a dialog, a navigation or a travel action.
 * Two steps have no action of their own: they are kept in state and appear as a message above the
 * button.
 */
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useActivePolicy} from '@src/hooks/travel/useActivePolicy';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {
    cleanupTravelProvisioningSession,
    continueTravelSetup,
    navigateOnceValidated,
    openTravelDeckLink,
    requestTravelAccess,
} from '@src/libs/actions/travel';
import Navigation from '@src/libs/Navigation/Navigation';
import {primaryLoginSelector} from '@src/libs/store/selectors/account';
import {getBookingStep} from '@src/libs/travel/getBookingStep';
import type {BookingStep} from '@src/libs/travel/getBookingStep';

/** Leads to the travel site, or to what must be done before. */
export function BookTravelButton({large = false}: {large?: boolean}) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {tell} = useConfirmModal();
    const {isBetaEnabled} = usePermissions();
    const policy = useActivePolicy();
    const [primaryLogin] = useLodex(LODEXKEYS.ACCOUNT, {selector: primaryLoginSelector});
    const [settings] = useLodex(LODEXKEYS.NVP_TRAVEL_SETTINGS);
    // An unset key counts as loading. With the default at false, the button would be enabled
    // before the first loading flag arrives, and a press would be judged without a workspace.
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const {isOffline} = useNetwork();
    // Before the workspace has come, it would seem that the user has none to travel for
    const isWaiting = !policy && isLoadingApp && !isOffline;
    // Undefined until the first press, so no message shows at first. Each press overwrites it,
    // which also takes away the message of an earlier press once its cause is gone.
    const [lastStep, setLastStep] = useState<BookingStep['step']>();

    const book = () => {
        const isBlocked = isBetaEnabled(CONST.BETAS.PREVENT_SPOTNANA_TRAVEL);
        const next = getBookingStep({primaryLogin, settings, policy, isBlocked, isVerified: isBetaEnabled(CONST.BETAS.IS_TRAVEL_VERIFIED)});
        setLastStep(next.step);
        // Runs on every press, whatever the step, and before the switch, so that it comes ahead of
        // any travel action started below.
        cleanupTravelProvisioningSession();
        switch (next.step) {
            case 'blocked':
                return tell({
                    title: translate('travel.blockedFeatureModal.title'),
                    prompt: translate('travel.blockedFeatureModal.message'),
                });
            case 'publicDomain':
                return Navigation.navigate(ROUTES.TRAVEL_PUBLIC_DOMAIN_ERROR.getRoute(Navigation.getActiveRoute()));
            case 'book':
                // `void` drops the result, so the handler does not wait for the link to open.
                return void openTravelDeckLink(policy?.id);
            case 'terms':
                return navigateOnceValidated(next.domain, ROUTES.TRAVEL_TCS.getRoute(next.domain));
            case 'setUp':
                return continueTravelSetup(next.domain, policy);
            case 'chooseDomain':
                return Navigation.navigate(ROUTES.TRAVEL_DOMAIN_SELECTOR.getRoute(Navigation.getActiveRoute()));
            case 'review':
                // A request is sent just while the settings hold no time of an earlier one. The
                // dialog follows either way, so a second press after the time is stored repeats
                // the explanation without asking again.
                if (!settings?.lastTravelSignupRequestTime) {
                    requestTravelAccess();
                }
                return tell({title: translate('travel.verifyCompany.title'), prompt: translate('travel.verifyCompany.message')});
            // `needsEmail` and `needsWorkspace` end here: the state set above already makes their
            // messages render.
            default:
                return undefined;
        }
    };
    const phoneErrorMethodsRoute = `${environmentURL}/${ROUTES.SETTINGS_CONTACT_METHODS}`;
    return (
        <View style={[styles.gap3, large ? styles.w100 : [styles.mt4, styles.alignItemsCenter]]}>
            {lastStep === 'needsEmail' && <RenderHTML html={translateHTML('travel.phoneError', {phoneErrorMethodsRoute})} />}
            {lastStep === 'needsWorkspace' && (
                <FormHelpMessage isAnswer message={translate('travel.termsAndConditions.defaultWorkspaceError')} />
            )}
            <Button success large={large} text={translate('travel.bookTravel')} isLoading={isWaiting} onPress={book} />
        </View>
    );
}
