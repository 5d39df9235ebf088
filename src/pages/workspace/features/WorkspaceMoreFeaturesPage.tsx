/*
 * Draws one section for each key of SECTIONS and in it one switch row for each feature. A row
 * takes its texts and its lock by the feature's name, but its state, pending mark and action by
 * the field. Turning a switch calls the action in FEATURE_SWITCHES for that field; where
 * useFeatureLocks gives a function for the name, the row gets it as its lock reason. The page
 * keeps no state of its own, so what a switch shows comes from the stored policy.
 */
import type {IllustrationName} from '@src/assets/illustrations';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {Section} from '@src/components/screen/Section';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {FEATURE_SWITCHES} from '@src/libs/actions/workspaces';
import {isPolicyFeatureEnabled} from '@src/libs/workspaces/PolicyUtils';
import {SECTIONS} from './sections';
import type {Feature} from './sections';
import {useFeatureLocks} from './useFeatureLocks';

const {ADMIN, PAID} = CONST.POLICY.ACCESS_VARIANTS;
/**
 * Object.keys gives plain strings, so the cast restores the literal names that the translation
 * paths below are built from. The order of the keys in SECTIONS is the order on the page.
 */
const SECTION_NAMES = Object.keys(SECTIONS) as Array<keyof typeof SECTIONS>;
/**
 * Gathered once when the module loads, so each render hands the illustration hook the same array.
 */
const PICTURES = SECTION_NAMES.flatMap((section) => SECTIONS[section].map(({picture}) => picture));

/** Two features to a line where each gets 300, and never more. */
const GRID = {
    display: 'grid',
    gridTemplateColumns: 'repeat(auto-fill, minmax(max(300px, 34%), 1fr))',
    marginTop: -8,
    marginBottom: -8,
} as const;
const INTRO_WIDTH = 640;

/** The switches of everything that a workspace can do. */
export default function WorkspaceMoreFeaturesPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID, policy} = useWorkspace();
    const pictures = useMemoizedLazyIllustrations<IllustrationName>(PICTURES);
    const {isLargeScreenWidth} = useResponsiveLayout();
    const locks = useFeatureLocks(policy);

    // A lock can be false or absent as well as a function, and || turns both into undefined. With
    // name 'taxes' and field 'tax', for example, the title comes from
    // workspace.moreFeatures.taxes.title and the pending mark from pendingFields.tax.
    const renderFeature = ({name, field, picture}: Feature) => (
        <SwitchRow
            key={name}
            icon={pictures[picture]}
            label={translate(`workspace.moreFeatures.${name}.title`)}
            explanation={translate(`workspace.moreFeatures.${name}.subtitle`)}
            isOn={isPolicyFeatureEnabled(policy, field)}
            lockReason={locks[name] || undefined}
            pendingAction={policy?.pendingFields?.[field]}
            style={styles.alignItemsStart}
            onToggle={(isOn) => FEATURE_SWITCHES[field](policyID, isOn)}
        />
    );

    return (
        <WorkspacePage
            testID="WorkspaceMoreFeaturesPage"
            title={translate('workspace.common.moreFeatures')}
            accessVariants={[ADMIN, PAID]}
            shouldUseScrollView
        >
            <Text style={[styles.textSupporting, styles.ph5, styles.pv4, {maxWidth: INTRO_WIDTH}]}>
                {translate('workspace.moreFeatures.subtitle')}
            </Text>
            {SECTION_NAMES.map((section) => (
                <Section
                    key={section}
                    hasLine
                    title={translate(`workspace.moreFeatures.${section}.title`)}
                    subtitle={translate(`workspace.moreFeatures.${section}.subtitle`)}
                >
                    <View style={[GRID, !isLargeScreenWidth && styles.mt0]}>{SECTIONS[section].map(renderFeature)}</View>
                </Section>
            ))}
        </WorkspacePage>
    );
}
