/*
 * Tells the user, in a training dialog with a cover and two points, what to check once a report
 * has changed workspace. No onClose is passed; the dismissal is recorded when the screen is
 * removed.
 */
import {icons} from '@src/assets/icons';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useBeforeRemove} from '@src/hooks/navigation/useBeforeRemove';
import {useLocalize} from '@src/hooks/useLocalize';
import {dismissChangePolicyModal} from '@src/libs/actions/reports/changeReportWorkspace';
import {TrainingPoint} from './TrainingPoint';
import {useCover} from './useCover';

/**
 * The text serves as both translation key and React key, so an entry must not repeat another's.
 */
const POINTS = [
    {icon: icons.folder, text: 'iou.changePolicyEducational.reCategorize'},
    {icon: icons.workflow, text: 'iou.changePolicyEducational.workflows'},
] as const;

/** What to look at after a report has gone to another workspace. However it is left, it does not come again. */
export default function ChangePolicyEducationalModal() {
    const {translate} = useLocalize();
    const cover = useCover('ChangeWorkspace');
    // Tied to the removal of the screen and not to the dialog's buttons, so that leaving by
    // navigation is covered too.
    useBeforeRemove(dismissChangePolicyModal);
    return (
        <FeatureTrainingModal
            {...cover}
            title={translate('iou.changePolicyEducational.title')}
            description={translate('iou.changePolicyEducational.description')}
            confirmText={translate('common.buttonConfirm')}
        >
            {POINTS.map(({icon, text}) => (
                <TrainingPoint key={text} icon={icon}>
                    <RenderHTML html={`<comment>${translate(text)}</comment>`} />
                </TrainingPoint>
            ))}
        </FeatureTrainingModal>
    );
}
