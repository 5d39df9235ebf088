/*
 * Renders the rules page of a workspace as two sections of fixed rules followed by one for the
 * rules written in words. Nothing is edited here directly in the last section: its row shows the
 * stored text and leads to the pane that changes it. The workspace and the feature name of the
 * page come from `useRules`, so this page and the panes behind it agree on both.
 */
import {useEffect} from 'react';
import {SettingRow} from '@src/components/lists/SettingRow';
import {Section} from '@src/components/screen/Section';
import {WorkspacePage} from '@src/components/workspaces/WorkspacePage';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {openPolicyRulesPage} from '@src/libs/actions/workspaces';
import {Parser} from '@src/libs/text/Parser';
import {useFieldMarks} from '../entries/useFieldMarks';
import {ExpenseReportRulesSection} from './ExpenseReportRulesSection';
import {IndividualExpenseRulesSection} from './IndividualExpenseRulesSection';
import {useRules} from './useRules';
import {useRule} from '@src/hooks/useRule';

/** What every expense and every report of a workspace is held to. */
export default function PolicyRulesPage() {
    const {translate} = useLocalize();
    const consult = useRule();
    const {policyID, policy, frame} = useRules();
    // The marks are spread onto the row before its own props, so a label, value or route set there
    // wins over a mark of the same name.
    const marksOf = useFieldMarks(policy);
    // Runs on mount and again when another workspace is opened. The arrow hands the action's
    // result to React, so the action must return nothing or a cleanup function.
    useEffect(() => openPolicyRulesPage(policyID), [policyID]);
    return (
        <WorkspacePage
            testID="PolicyRulesPage"
            title={translate('workspace.common.rules')}
            featureName={frame.featureName}
            shouldUseScrollView
        >
            <IndividualExpenseRulesSection />
            <ExpenseReportRulesSection />
            <Section
                title={translate('workspace.rules.customRules.title')}
                subtitle={translate('workspace.rules.customRules.cardSubtitle')}
                hasLine
            >
                <SettingRow
                    {...marksOf('customRules')}
                    label={translate('workspace.rules.customRules.title')}
                    value={consult(() => Parser.htmlToText(policy?.customRules ?? ''))}
                    numberOfLinesTitle={5}
                    route={ROUTES.RULES_CUSTOM.getRoute(policyID)}
                />
            </Section>
        </WorkspacePage>
    );
}
