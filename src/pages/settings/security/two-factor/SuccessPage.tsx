import {useEffect} from 'react';
import {LottieAnimations} from '@src/assets/animations';
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useBeforeRemove} from '@src/hooks/navigation/useBeforeRemove';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {clearTwoFactorAuthData, quitAndNavigateBack} from '@src/libs/actions/people/Session/twoFactorAuth';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {parseURL} from '@src/libs/basics/parseURL';
import {SETUP_STEPS} from './steps';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

/** Goes on to a page of the client. Nothing else opens: anybody can write the link that began the set-up. */
function openForwardLink(forwardTo: string, environmentURL: string) {
    const target = parseURL(forwardTo, environmentURL);
    const ownOrigins = [new URL(environmentURL).origin, window.location.origin];
    if (target && ownOrigins.includes(target.origin)) {
        Navigation.navigate(`${target.pathname}${target.search}`.replace(/^\//, ''));
    }
}

/** The last step of the set-up. Leads back to wherever the second factor was asked for. */
export default function SuccessPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {backTo, forwardTo} = route.params ?? {};
    const isRequired = backTo === ROUTES.REQUIRE_TWO_FACTOR_AUTH;

    // However the page is left: the next set-up has codes of its own
    useEffect(() => () => clearTwoFactorAuthData(), []);
    // The page that demanded it goes too, at once: a moment later, this would take what was opened since
    useBeforeRemove(() => isRequired && Navigation.setNavigationActionToMicrotaskQueue(Navigation.popRootToTop));

    const leave = () => {
        if (isRequired) {
            Navigation.dismissModal();
        } else {
            quitAndNavigateBack(backTo ?? ROUTES.SETTINGS_2FA_ROOT);
        }
    };
    return (
        <TwoFactorAuthWrapper
            stepName={CONST.TWO_FACTOR_AUTH_STEPS.SUCCESS}
            title={translate('twoFactorAuth.headerTitle')}
            stepCounter={{step: 3, total: SETUP_STEPS, text: translate('twoFactorAuth.stepSuccess')}}
            onBackButtonPress={leave}
        >
            <ConfirmationPage
                animation={LottieAnimations.Fireworks}
                heading={translate('twoFactorAuth.enabled')}
                description={translate('twoFactorAuth.congrats')}
                buttonText={translate('common.buttonConfirm')}
                onButtonPress={() => {
                    leave();
                    if (forwardTo) {
                        openForwardLink(forwardTo, environmentURL);
                    }
                }}
                containerStyle={styles.flex1}
            />
        </TwoFactorAuthWrapper>
    );
}
