/*
 * Edits a card's title in a shared text pane, supplying the current value, the check and the
 * update.
 */
import {TextPane} from '@src/components/workspaces/TextPane';
import {useLocalize} from '@src/hooks/useLocalize';
import {updateTallivoCardTitle} from '@src/libs/actions/cards/tallivoCards';
import {withOwnerOnly} from '../withOwnerOnly';
import {getCardNameError} from '@src/libs/cards/getCardNameError';
import {useWorkspaceCard} from './useWorkspaceCard';

function WorkspaceEditCardNamePage() {
    const {translate} = useLocalize();
    const {fundID, card, frame} = useWorkspaceCard();
    // Compared with the new name on saving, so an unchanged name sends no update. Nothing is sent
    // either while the card is missing, which also keeps card.cardID from being read on undefined.
    const current = card?.nameValuePairs?.cardTitle;
    return (
        <TextPane
            {...frame}
            testID="WorkspaceEditCardNamePage"
            title={translate('workspace.card.issueNewCard.cardName')}
            description={translate('workspace.card.issueNewCard.giveItNameInstruction')}
            value={current}
            getError={getCardNameError}
            onSave={(name) => card && name !== current && updateTallivoCardTitle(fundID, card.cardID, name)}
        />
    );
}

export default withOwnerOnly(WorkspaceEditCardNamePage);
