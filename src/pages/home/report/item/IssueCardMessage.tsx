/*
 * Tells who was given a card and offers the person who got it a button for details that are still
 * missing. The card is looked up from the action, and both the sentence and the condition for the
 * button are worked out with it. The button only leads to the page for these details.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Button} from '@src/components/controls/Button';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCardFromReportAction} from '@src/hooks/reports/useCardFromReportAction';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {isActiveCard} from '@src/libs/cards/CardUtils';
import {getCardIssuedMessage, shouldShowAddMissingDetails} from '@src/libs/reports/ReportActionsUtils';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import type {OriginalMessageCard} from '@src/types/lodex/reports/OriginalMessage';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

interface IssueCardMessageProps {
    /**
     * Narrowed to the message of a card action, because the assignee's account ID is read from it
     * below.
     */
    action: ReportAction & {originalMessage?: OriginalMessageCard};
    policyID?: string;
}

/** Who was given a card. */
export function IssueCardMessage({action, policyID}: IssueCardMessageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const card = useCardFromReportAction({reportAction: action, policyID});
    const [privateDetails] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    // The one card that was found goes in under both names. The message is asked for as HTML,
    // which is why it can be wrapped in a tag and rendered below.
    const message = consult(() =>
        getCardIssuedMessage({reportAction: action, shouldRenderHTML: true, policyID, tallivoCard: card, companyCard: card}),
    );
    // A card that was deactivated meanwhile goes nowhere
    const isMissingDetails = consult(
        () =>
            !!card &&
            isActiveCard(card) &&
            action.originalMessage?.assigneeAccountID === getCurrentUserAccountID() &&
            shouldShowAddMissingDetails(action.actionName, card, privateDetails),
    );
    // The sentence does not depend on who is reading. The button needs more: a card that was found
    // and is active, the current user as its assignee, and details that are still lacking.
    return (
        <>
            <RenderHTML html={`<muted-text>${message}</muted-text>`} />
            {isMissingDetails && (
                <Button
                    success
                    medium
                    style={[styles.alignSelfStart, styles.mt2]}
                    text={translate('workspace.tallivoCard.addShippingDetails')}
                    onPress={() => Navigation.navigate(ROUTES.MISSING_PERSONAL_DETAILS)}
                />
            )}
        </>
    );
}
