/*
 * Confirms a fraud report and leads on to the card that the address names. The header's back
 * button and the confirm button share one handler. The frame gets neither a loading nor a missing
 * flag, so the message shows without waiting for the card.
 */
import {ConfirmationPage} from '@src/components/screen/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {HolderPane} from './HolderPane';
import {useOwnCard} from './useOwnCard';

/** The address names the new card, to which every way from here leads. */
export default function ReportVirtualCardFraudConfirmationPage({route}: PageProps) {
    const {translate} = useLocalize();
    const {cardRoute} = useOwnCard(route);
    const {VirtualCardFraud} = useMemoizedLazyIllustrations(['VirtualCardFraud']);
    const title = translate('reportFraudConfirmationPage.title');
    // forceReplace puts the card's page in place of this one, so that going back from there does
    // not return to the confirmation.
    const openCard = () => Navigation.navigate(cardRoute, {forceReplace: true});
    return (
        <HolderPane testID="ReportVirtualCardFraudConfirmationPage" title={title} onBack={openCard}>
            <ConfirmationPage
                illustration={VirtualCardFraud}
                heading={title}
                description={translate('reportFraudConfirmationPage.description')}
                buttonText={translate('reportFraudConfirmationPage.buttonText')}
                onButtonPress={openCard}
            />
        </HolderPane>
    );
}
