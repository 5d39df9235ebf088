/*
 * Asks for the magic code, sends the fraud report with it and moves on to the confirmation once a
 * replacement card is there. Nothing is awaited on submit: the outcome shows in the report in
 * Lodex and in what useOwnCard returns, isReplaced sums it up, and an effect navigates on it.
 */
import {useEffect} from 'react';
import {ValidateCodeActionContent} from '@src/components/people/ValidateCodeAction';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {clearCardRecordErrors, reportVirtualTallivoCardFraud} from '@src/libs/actions/cards/ownCards';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {useCardMagicCode} from '../useCardMagicCode';
import {withOwnerOnly} from '../withOwnerOnly';
import {NoSuchCard} from './NoSuchCard';
import {useOwnCard} from './useOwnCard';

/** The magic code that sends a fraud report. It has gone through when the card has given way to a newer one. */
function ReportVirtualCardFraudVerifyAccountPage({route}: PageProps) {
    const {translate} = useLocalize();
    const {cardID, card, newestCardID, isLoading, cardRoute} = useOwnCard(route);
    const code = {...useCardMagicCode('reportVirtualCard', 'contacts.enterMagicCode'), title: translate('reportFraudPage.deactivateCard')};
    const [report] = useLodex(LODEXKEYS.FORMS.REPORT_VIRTUAL_CARD_FRAUD);
    const isReported = report?.cardID === Number(cardID);
    // For card 100, this needs a report on 100 that has stopped loading, card 100 no longer found,
    // and a newest ID above it, such as 101.
    const isReplaced = isReported && !report.isLoading && !card && newestCardID > Number(cardID);
    useEffect(() => {
        if (!isReplaced) {
            return;
        }
        // None of the old card's pages may be gone back to
        Navigation.closeRHPFlow();
        Navigation.goOn(ROUTES.SETTINGS_REPORT_FRAUD_CONFIRMATION.getRoute(newestCardID));
    }, [isReplaced, newestCardID]);

    // isReported keeps the code entry up when the old card is already gone but the effect has not
    // yet moved on. Without it the not-found view would show in between.
    if (!card?.nameValuePairs?.isVirtual && !isReported) {
        return <NoSuchCard {...{isLoading, cardRoute}} title={code.title} />;
    }
    return (
        <ValidateCodeActionContent
            {...code}
            validateError={card?.errors}
            clearError={() => clearCardRecordErrors(Number(cardID))}
            handleSubmitForm={(validateCode) => card && reportVirtualTallivoCardFraud(card, validateCode)}
            onClose={() => Navigation.goBack(ROUTES.SETTINGS_REPORT_FRAUD.getRoute(cardID))}
        />
    );
}

export default withOwnerOnly(ReportVirtualCardFraudVerifyAccountPage);
