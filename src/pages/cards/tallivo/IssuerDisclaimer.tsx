/*
 * Shows one small centred line of legal text, picking its wording by whether the workspace's cards
 * are supported as UK or EU ones.
 */
import {Text} from '@src/components/controls/Text';
import {useTallivoCardUkEuSupported} from '@src/hooks/cards/useTallivoCardFund';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';

/** Names the bank behind the cards. */
export function IssuerDisclaimer({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Any falsy answer picks the general wording, so that is also what shows while support isn't
    // established.
    const isUkEu = useTallivoCardUkEuSupported(policyID);
    return (
        <Text style={[styles.textMicroSupporting, styles.textAlignCenter, styles.mt5]}>
            {translate(isUkEu ? 'workspace.tallivoCard.euUkDisclaimer' : 'workspace.tallivoCard.disclaimer')}
        </Text>
    );
}
