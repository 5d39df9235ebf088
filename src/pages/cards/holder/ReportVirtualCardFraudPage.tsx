/*
 * Explains what reporting a virtual card does and passes its holder on to the page that asks for
 * the magic code. The button here only navigates, with the same cardID. Errors are read from the
 * card record, so those that a report leaves there show up above the button.
 */
import {useEffect} from 'react';
import {Text} from '@src/components/controls/Text';
import {FormSubmitWithAlert} from '@src/components/forms/FormSubmitWithAlert';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {prepareVirtualCardFraudReport} from '@src/libs/actions/cards/ownCards';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {withOwnerOnly} from '../withOwnerOnly';
import {HolderPane} from './HolderPane';
import {useOwnCard} from './useOwnCard';

/** Says what a report does to a virtual card. Nothing is sent before the magic code. */
function ReportVirtualCardFraudPage({route}: PageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {cardID, card, isLoading, cardRoute} = useOwnCard(route);
    const [report] = useLodex(LODEXKEYS.FORMS.REPORT_VIRTUAL_CARD_FRAUD);
    // The empty dependency list ties this to mounting, so it does not run again when the card or
    // the report changes.
    useEffect(() => prepareVirtualCardFraudReport(), []);
    const error = getLatestErrorMessage(card?.errors);
    // A card that is found has to be virtual. When none is found, a cardID in the report still
    // keeps the page up, so a reported card's leaving the record does not bring in the not-found
    // view.
    return (
        <HolderPane
            testID="ReportVirtualCardFraudPage"
            title={translate('reportFraudPage.title')}
            isLoading={isLoading}
            isMissing={card ? !card.nameValuePairs?.isVirtual : !report?.cardID}
            onBack={() => Navigation.goBack(cardRoute)}
        >
            <Text style={[styles.flex1, styles.ph5]}>{translate('reportFraudPage.description')}</Text>
            <FormSubmitWithAlert
                containerStyles={styles.p5}
                buttonText={translate('reportFraudPage.deactivateCard')}
                isSubmitActionDangerous
                isAlertVisible={!!error}
                message={error}
                onSubmit={() => Navigation.goOn(ROUTES.SETTINGS_REPORT_FRAUD_VERIFY_ACCOUNT.getRoute(cardID))}
            />
        </HolderPane>
    );
}

export default withOwnerOnly(ReportVirtualCardFraudPage);
