import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {StepHeading} from '@src/components/forms/StepForms/StepHeading';
import {WorkspacePane} from '@src/components/workspaces/WorkspacePane';
import type {WorkspacePaneProps} from '@src/components/workspaces/WorkspacePane';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {StepCircles} from '../StepCircles';

/** Who may see a page of company cards. */
export const CARDS_ACCESS = {featureName: CONST.POLICY.MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED} as const;

export interface CardsPaneProps extends Omit<WorkspacePaneProps, 'title'> {
    /** "Add cards" unless it is said. */
    title?: string;
    /** The question of a step. */
    heading?: string;
    /** The place of a step in the assigning of a card. */
    stepIndex?: number;
}

/** The frame of the panes and steps of company cards. */
export function CardsPane({title, heading, description, stepIndex, children, ...pane}: CardsPaneProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const usualTitle = translate(stepIndex === undefined ? 'workspace.companyCards.addCards' : 'workspace.companyCards.assignCard');
    return (
        <WorkspacePane {...CARDS_ACCESS} {...pane} title={title ?? usualTitle}>
            {stepIndex !== undefined && <StepCircles stepNames={CONST.COMPANY_CARD.STEP_NAMES} current={stepIndex} />}
            <View style={styles.ph5}>
                {!!heading && <StepHeading>{heading}</StepHeading>}
                {!!description && (
                    <View style={styles.pb4}>
                        {typeof description === 'string' ? <Text style={styles.textSupporting}>{description}</Text> : description}
                    </View>
                )}
            </View>
            {children}
        </WorkspacePane>
    );
}
