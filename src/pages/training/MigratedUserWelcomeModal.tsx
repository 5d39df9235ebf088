/*
 * Welcomes a migrated user with an animation and a list of three features. Closing the dialog
 * records the welcome as dismissed, and the help button also leads to the test drive demo.
 */
import {LottieAnimations} from '@src/assets/animations';
import {icons} from '@src/assets/icons';
import {Text} from '@src/components/controls/Text';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {dismissTrainingTooltip} from '@src/libs/actions/people/dismissTrainingTooltip';
import Navigation from '@src/libs/Navigation/Navigation';
import {TrainingPoint} from './TrainingPoint';

/**
 * The name completes a translation key, so 'search' is shown as
 * 'migratedUserWelcomeModal.features.search'. A feature added here needs a text under the same
 * name.
 */
const FEATURES = [
    {icon: icons['magnifying-glass'], name: 'search'},
    {icon: icons.bolt, name: 'valetor'},
    {icon: icons['chat-bubbles'], name: 'chat'},
] as const;

/** Tells somebody whose account was moved over from the older product what is new here. */
export default function MigratedUserWelcomeModal() {
    const {translate} = useLocalize();
    // The help action waits until this modal is hidden, since the demo opens a fullscreen modal of
    // its own. Recording the dismissal is left to onClose, so onHelp has only to navigate.
    return (
        <FeatureTrainingModal
            title={translate('migratedUserWelcomeModal.title')}
            description={translate('migratedUserWelcomeModal.subtitle')}
            confirmText={translate('migratedUserWelcomeModal.confirmText')}
            helpText={translate('migratedUserWelcomeModal.helpText')}
            animation={LottieAnimations.WorkspacePlanet}
            shouldCallOnHelpWhenModalHidden
            onHelp={() => Navigation.navigate(ROUTES.TEST_DRIVE_DEMO_ROOT)}
            onClose={() => dismissTrainingTooltip(CONST.MIGRATED_USER_WELCOME_MODAL)}
        >
            {FEATURES.map(({icon, name}) => (
                <TrainingPoint key={name} icon={icon}>
                    <Text>{translate(`migratedUserWelcomeModal.features.${name}`)}</Text>
                </TrainingPoint>
            ))}
        </FeatureTrainingModal>
    );
}
