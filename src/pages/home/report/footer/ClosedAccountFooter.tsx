import {RenderHTML} from '@src/components/reports/RenderHTML';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {markup} from '@src/languages/Markup';
import {getDisplayNameForParticipant} from '@src/libs/reports/ReportUtils';
import {FooterBanner} from './FooterBanner';

/** Stands below the chat with somebody who has closed their account: nobody would read what is written there. */
export function ClosedAccountFooter({accountID}: {accountID: number}) {
    const {translateHTML} = useLocalize();
    const consult = useRule();
    const displayName = markup`<strong>${consult(() => getDisplayNameForParticipant({accountID}))}</strong>`;
    return (
        <FooterBanner>
            <RenderHTML html={translateHTML('reportArchiveReasons.accountClosed', {displayName})} />
        </FooterBanner>
    );
}
