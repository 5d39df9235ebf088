/*
 * Renders a training modal that explains what to check once a report has moved to another
 * workspace. The fixed list of points supplies an icon and a translation key for each row, and the
 * component turns those into themed rows inside the modal. Closing the modal runs
 * dismissChangePolicyModal, the one action started from here.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {View} from '@src/components/controls/View';
import {FeatureTrainingModal} from '@src/components/layers/FeatureTrainingModal';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {dismissChangePolicyModal} from '@src/libs/actions/reports/changeReportWorkspace';

/**
 * With `as const` each text stays a literal translation key instead of widening to string. The
 * text also serves as the React key of its row, so no two points may share one.
 */
const POINTS = [
    {icon: icons.folder, text: 'iou.changePolicyEducational.reCategorize'},
    {icon: icons.workflow, text: 'iou.changePolicyEducational.workflows'},
] as const;

/** What to look at after a report has gone to another workspace. */
export default function ChangePolicyEducationalPage() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The name requested here must match the property read for the modal's image below.
    const illustrations = useMemoizedLazyIllustrations(['Workflows']);
    return (
        <FeatureTrainingModal
            title={translate('iou.changePolicyEducational.title')}
            description={translate('iou.changePolicyEducational.description')}
            confirmText={translate('common.buttonConfirm')}
            image={illustrations.Workflows}
            contentFitImage="contain"
            onClose={dismissChangePolicyModal}
        >
            {POINTS.map(({icon, text}) => (
                <View key={text} style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.mt4]}>
                    <Icon src={icon} fill={theme.icon} />
                    <View style={styles.flex1}>
                        <RenderHTML html={`<comment>${translate(text)}</comment>`} />
                    </View>
                </View>
            ))}
        </FeatureTrainingModal>
    );
}
