/*
 * Edits the default title of a workspace's reports in a single text field, with a few translated
 * examples below it. The stored title is read from the title entry of the policy's field list, and
 * the constant default stands in when there is none. Saving passes the text with the policy ID to
 * setPolicyDefaultReportTitle.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import {TextPane} from '@src/components/workspaces/TextPane';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import {setPolicyDefaultReportTitle} from '@src/libs/actions/workspaces';
import {getNameLengthError} from '@src/libs/workspaces/PolicyUtils';

/**
 * Each name is the middle of a translation key: 'Total' becomes
 * 'workspace.reports.customNameTotalExample'. The const assertion keeps the names literal, so the
 * built keys have exact types too. A new name needs its translation as well.
 */
const EXAMPLES = ['EmailPhone', 'StartDate', 'WorkspaceName', 'ReportID', 'Total'] as const;

/** The formula that names the new reports of a workspace. */
export default function ReportsDefaultTitlePage() {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {policyID, policy} = useWorkspace();
    // An empty title is refused as a required field before its length is looked at. Other text is
    // held to the limit for title formulas.
    return (
        <TextPane
            testID="ReportsDefaultTitlePage"
            title={translate('workspace.reports.customNameTitle')}
            accessVariants={['admin', 'paid']}
            description={<RenderHTML html={translateHTML('workspace.reports.customNameDescription')} />}
            label={translate('workspace.reports.customNameInputLabel')}
            value={policy?.fieldList?.[CONST.POLICY.FIELDS.FIELD_LIST_TITLE]?.defaultValue ?? CONST.POLICY.DEFAULT_TITLE_FIELD.defaultValue}
            getError={(text) => (text ? getNameLengthError(text, CONST.REPORT_TITLE_FORMULA_LIMIT) : 'common.error.fieldRequired')}
            onSave={(text) => setPolicyDefaultReportTitle(policyID, text)}
        >
            <View style={[styles.mt4, styles.gap1]}>
                <Text style={[styles.textLabelSupporting, styles.textStrong]}>
                    {translate('workspace.reports.reportsCustomTitleExamples')}
                </Text>
                {EXAMPLES.map((example) => (
                    <Text key={example} style={styles.textLabelSupporting}>
                        {translate(`workspace.reports.customName${example}Example`)}
                    </Text>
                ))}
            </View>
        </TextPane>
    );
}
