/*
 * Explains automatic submission in a training dialog with a cover and two points. The stored
 * dismissal flag decides whether the dialog offers an option not to be shown again, and closing
 * the dialog may set that flag.
 */
import {icons} from '@src/assets/icons';
import {Text} from '@src/components/controls/Text';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {saveNameValuePair} from '@src/libs/actions/people/saveNameValuePair';
import {TrainingPoint} from './TrainingPoint';
import {useCover} from './useCover';

/**
 * Read for the option and written on close, so both must use the same key.
 */
const KEY = LODEXKEYS.NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION;

/**
 * Each name is the stem of two translation keys: 'submittedExpenses' gives
 * 'autoSubmitModal.submittedExpensesTitle' and 'autoSubmitModal.submittedExpensesDescription'. The
 * const assertion keeps the names literal, so the built keys can be type-checked.
 */
const POINTS = [
    {icon: icons.send, name: 'submittedExpenses'},
    {icon: icons['credit-card-hourglass'], name: 'pendingExpenses'},
] as const;

/** What has happened when a report went to its approver by itself. */
export default function AutoSubmitModal() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const cover = useCover('AutoSubmit');
    // Compared with false exactly further down, so an undefined value hides the option just as
    // true does.
    const [isDismissed] = useLodex(KEY);
    return (
        <FeatureTrainingModal
            {...cover}
            title={translate('autoSubmitModal.title')}
            description={translate('autoSubmitModal.description')}
            confirmText={translate('common.buttonConfirm')}
            shouldShowDismissModalOption={isDismissed === false}
            onClose={(willShowAgain) => !willShowAgain && saveNameValuePair(KEY, true, false)}
        >
            {POINTS.map(({icon, name}) => (
                <TrainingPoint key={name} icon={icon}>
                    <Text style={styles.textStrong}>{translate(`autoSubmitModal.${name}Title`)}</Text>
                    <Text style={styles.textLabelSupporting}>{translate(`autoSubmitModal.${name}Description`)}</Text>
                </TrainingPoint>
            ))}
        </FeatureTrainingModal>
    );
}
