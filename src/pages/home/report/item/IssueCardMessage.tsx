import {useLodex} from '@lodex';
import {RenderHTML} from '@src/components/RenderHTML';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getCardIssuedMessage} from '@src/libs/ReportActionsUtils';
import type {OriginalMessageCard} from '@src/types/lodex/OriginalMessage';
import type {ReportAction} from '@src/types/lodex/ReportAction';

interface IssueCardMessageProps {
    action: ReportAction & {originalMessage?: OriginalMessageCard};
    policyID?: string;
}

/** Who was given a card. */
export function IssueCardMessage({action, policyID}: IssueCardMessageProps) {
    const cardID = action.originalMessage?.cardID ?? 0;
    const [card] = useLodex(LODEXKEYS.CARD_LIST, {selector: (cards) => cards?.[cardID]}, [cardID]);
    const message = getCardIssuedMessage({reportAction: action, shouldRenderHTML: true, policyID, tallivoCard: card, companyCard: card});
    return <RenderHTML html={`<muted-text>${message}</muted-text>`} />;
}
