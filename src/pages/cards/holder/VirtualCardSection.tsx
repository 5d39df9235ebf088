/*
 * Shows either a virtual card's details or a masked row with a button that starts the reveal. The
 * details are not fetched here: the button only navigates, and the page it opens puts the result
 * into the card details context under the card's ID. This section reads the same context, so it
 * switches from the row to the details, or adds an error below, when that entry changes.
 */
import {use} from 'react';
import {useCardDetailsContext} from '@src/components/cards/CardDetailsContext';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {SettingRow} from '@src/components/lists/SettingRow';
import {DelegateNoAccessContext} from '@src/components/people/DelegateNoAccessModalProvider';
import {LockedAccountContext} from '@src/components/people/LockedAccountModalProvider';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useMessageText} from '@src/hooks/reports/useMessageText';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {lacksCardHolderDetails} from '@src/libs/cards/cardHolder';
import {maskLastFour} from '@src/libs/cards/tallivoCard';
import Navigation from '@src/libs/Navigation/Navigation';
import type {Card} from '@src/types/lodex/cards/Card';
import {CardDetails} from './CardDetails';

/** A virtual card's number, hidden until its holder asks for it. Of a travel card only the code is ever shown. */
export function VirtualCardSection({card, isFromDomain}: {card: Card; isFromDomain: boolean}) {
    const styles = useThemeStyles();
    const {translate, translateHTML} = useLocalize();
    const {isOffline} = useNetwork();
    const {environmentURL} = useEnvironment();
    const getMessageText = useMessageText();
    const {isAccountLocked, showLockedAccountModal} = use(LockedAccountContext);
    const {isActingAsDelegate, showDelegateNoAccessModal} = use(DelegateNoAccessContext);
    const {cardsDetails, isCardDetailsLoading, cardsDetailsErrors} = useCardDetailsContext();
    const [holder] = useLodex(LODEXKEYS.PRIVATE_PERSONAL_DETAILS);
    // The default keeps a card without nameValuePairs from breaking the nested destructuring; it
    // then counts as neither a travel card nor a British one.
    const {cardID, nameValuePairs: {isTravelCard, feedCountry} = {}} = card;
    // The context holds the entries of several cards by ID, so one card's details, error and
    // loading state do not show on another's page.
    const details = cardsDetails[cardID];
    const error = cardsDetailsErrors[cardID];
    // This one error is rendered as HTML with a link to the form for the missing details. Others
    // go through getMessageText, and the empty string that a successful reveal leaves shows
    // nothing.
    const needsDetails = error === 'cardPage.missingPrivateDetails';

    // The order of the checks decides what the holder sees: a locked account comes before acting
    // as a delegate, and both stop the reveal before anything is navigated to.
    const reveal = () => {
        if (isAccountLocked) {
            showLockedAccountModal();
        } else if (isActingAsDelegate) {
            showDelegateNoAccessModal();
        } else if (feedCountry === CONST.COUNTRY.GB && lacksCardHolderDetails(holder)) {
            // The page for missing details asks for a magic code itself and reveals the card in
            // the same command, so this path skips the usual code page.
            Navigation.navigate(ROUTES.SETTINGS_WALLET_CARD_MISSING_DETAILS.getRoute(cardID));
        } else {
            // Both routes open the same page. The choice matters for the way back, since
            // useOwnCard derives the card's route from the screen's name.
            const route = isFromDomain
                ? ROUTES.SETTINGS_DOMAIN_CARD_CONFIRM_MAGIC_CODE
                : ROUTES.SETTINGS_WALLET_DOMAIN_CARD_CONFIRM_MAGIC_CODE;
            Navigation.navigate(route.getRoute(cardID));
        }
    };
    return (
        <>
            {details ? (
                <CardDetails
                    {...(isTravelCard ? {cvv: details.cvv} : details)}
                    onUpdateAddressPress={() => Navigation.navigate(ROUTES.SETTINGS_ADDRESS)}
                />
            ) : (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.pr5]}>
                    <View style={styles.flex1}>
                        <SettingRow
                            label={translate(isTravelCard ? 'cardPage.travelCardCvv' : 'cardPage.virtualCardNumber')}
                            value={isTravelCard ? '•••' : maskLastFour(card.lastFourPAN)}
                        />
                    </View>
                    <Button
                        text={translate(isTravelCard ? 'cardPage.cardDetails.revealCvv' : 'cardPage.cardDetails.revealDetails')}
                        isLoading={isCardDetailsLoading[cardID]}
                        isDisabled={isOffline}
                        onPress={reveal}
                    />
                </View>
            )}
            {needsDetails && (
                <RenderHTML
                    style={[styles.ph5, styles.pb3]}
                    html={translateHTML(error, {missingDetailsLink: `${environmentURL}/${ROUTES.MISSING_PERSONAL_DETAILS}`})}
                />
            )}
            {!!error && !needsDetails && <FormHelpMessage isAnswer message={getMessageText(error)} style={[styles.mh5, styles.mb3]} />}
        </>
    );
}
