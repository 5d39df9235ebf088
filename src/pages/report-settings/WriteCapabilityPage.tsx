/*
 * Lets the user choose who may write in a room, with one choice for each value of the write
 * capability constant. The rule that makes the row on the settings page pressable also guards this
 * page, so opening it directly without that right shows the not-found view. A choice is saved
 * first, then the page goes back to the report's settings.
 */
import {withExistingReport} from '@src/components/reports/withExistingReport';
import type {ReportPageProps} from '@src/components/reports/withExistingReport';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {updateWriteCapability} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {mayChangeWriteCapability} from '@src/libs/reports/ReportUtils';
import {ChoicePage} from './ChoicePage';

/**
 * A value added to this constant becomes a choice here by itself, and needs a text under the
 * writeCapabilityPage.writeCapability keys.
 */
const {WRITE_CAPABILITIES} = CONST.REPORT;

/** Who may post in a room. */
function WriteCapabilityPage({report, policy, isArchived, backTo}: ReportPageProps) {
    const {translate} = useLocalize();
    const consult = useRule();
    const goBack = () => Navigation.goBack(ROUTES.REPORT_SETTINGS.getRoute(report.reportID, backTo));
    return (
        <ChoicePage
            testID="WriteCapabilityPage"
            title={translate('writeCapabilityPage.label')}
            choices={Object.values(WRITE_CAPABILITIES).map((value) => ({
                value,
                text: translate(`writeCapabilityPage.writeCapability.${value}`),
            }))}
            value={report.writeCapability ?? WRITE_CAPABILITIES.ALL}
            isNotFound={!consult(() => mayChangeWriteCapability(report, policy, isArchived))}
            onChoose={(writeCapability) => {
                updateWriteCapability(report, writeCapability);
                goBack();
            }}
            onBackButtonPress={goBack}
        />
    );
}

export default withExistingReport(WriteCapabilityPage);
