/*
 * Edits the title of one company card in a one-field pane, with the card and its identifiers taken
 * from the shared card hook.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateCompanyCardName} from '@src/libs/actions/cards/companyCards';
import {getCardNameError} from '@src/libs/cards/getCardNameError';
import {useCompanyCard} from './useCompanyCard';

export default function WorkspaceCompanyCardNamePage() {
    const {translate} = useLocalize();
    const {card, cardID, feed, fundID, detailsRoute, frame} = useCompanyCard();
    // Undefined while the card or its title is missing, in which case an entered text counts as a
    // change. A text equal to the stored title is not sent when saving.
    const name = card?.nameValuePairs?.cardTitle;
    return (
        <TextPane
            {...frame}
            testID="WorkspaceCompanyCardNamePage"
            title={translate('workspace.moreFeatures.companyCards.cardName')}
            description={translate('workspace.moreFeatures.companyCards.giveItNameInstruction')}
            backButtonRoute={detailsRoute}
            value={name}
            getError={getCardNameError}
            onSave={(text) => text !== name && updateCompanyCardName(fundID, cardID, text, feed)}
        />
    );
}
