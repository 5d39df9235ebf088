/*
 * Shows one of three things under a request for signer details: a note once it is completed,
 * nothing if it can't or needn't be answered here, or a button to the form. The choice rests on
 * the action's original message and on who is looking.
 */
import {Text} from '@src/components/controls/Text';
import type CONST from '@src/constants/CONST';
import {withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {getOriginalMessage} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {ActionableItemButtons} from './ActionableItemButtons';

/** Under the message that asks a director for their details: the way to the form, until they are no longer needed. */
export function SignerRequest({
    action,
}: {
    action: ReportAction<typeof CONST.REPORT.ACTIONS.TYPE.REIMBURSEMENT_DIRECTOR_INFORMATION_REQUIRED>;
}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {accountID} = useCurrentUserPersonalDetails();
    // An action without a message leaves all of these undefined and so ends in null below.
    const {policyID, bankAccountID, currency, country, completed} = getOriginalMessage(action) ?? {};
    // Tested first, so the note also appears for the person who sent the request.
    if (completed) {
        return <Text style={[styles.textLabelSupporting, styles.mt1]}>{translate('signerInfoStep.thisStep')}</Text>;
    }
    // The route can't be built without both IDs, and whoever sent the request isn't asked to
    // answer it.
    if (!policyID || !bankAccountID || action.actorAccountID === accountID) {
        return null;
    }
    const route = withQuery(ROUTES.BANK_ACCOUNT_ENTER_SIGNER_INFO.getRoute(policyID, bankAccountID), {currency, country});
    return (
        <ActionableItemButtons
            items={[{text: 'signerInfoStep.enterSignerInfo', isPrimary: true, onPress: () => Navigation.navigate(route)}]}
        />
    );
}
