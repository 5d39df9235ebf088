/*
 * Introduces the card with a list of its benefits, a button that leads to the choice of a bank
 * account, and the issuer's disclaimer beneath. It changes no data itself: the button only
 * navigates, and the page around it swaps this view for the card list once the settings hold a
 * payment account.
 */
import {View} from '@src/components/controls/View';
import {FeatureList} from '@src/components/lists/FeatureList';
import ROUTES from '@src/constants/ROUTES';
import {useTallivoCardUkEuSupported} from '@src/hooks/cards/useTallivoCardFund';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import {IssuerDisclaimer} from './IssuerDisclaimer';

const TEXTS = 'workspace.moreFeatures.tallivoCard.feed';

/** Presents the card to a workspace that has no settlement account yet. */
export function WorkspaceTallivoCardPageEmptyState() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {policyID} = useWorkspace();
    // Takes the cash back line out of the list below, so a workspace with UK or EU support sees
    // two benefits and others see three.
    const isUkEu = useTallivoCardUkEuSupported(policyID);
    const pictures = useMemoizedLazyIllustrations(['MoneyWings', 'CreditCardsNew', 'HandCard', 'TallivoCardImage']);
    // `as const` keeps the translation key a literal type inside the conditional spread, where it
    // would otherwise widen to a plain string.
    return (
        <View style={[styles.p5, styles.w100, styles.alignSelfCenter, {maxWidth: variables.modalWidthCenteredSmall}]}>
            <FeatureList
                title={translate(`${TEXTS}.title`)}
                subtitle={translate(`${TEXTS}.subTitle`)}
                illustration={pictures.TallivoCardImage}
                menuItems={[
                    ...(isUkEu ? [] : [{icon: pictures.MoneyWings, translationKey: `${TEXTS}.features.cashBack`} as const]),
                    {icon: pictures.CreditCardsNew, translationKey: `${TEXTS}.features.unlimited`},
                    {icon: pictures.HandCard, translationKey: `${TEXTS}.features.spend`},
                ]}
                ctaText={translate(`${TEXTS}.ctaTitle`)}
                onCtaPress={() => Navigation.navigate(ROUTES.WORKSPACE_TALLIVO_CARD_BANK_ACCOUNT.getRoute(policyID))}
            />
            <IssuerDisclaimer policyID={policyID} />
        </View>
    );
}
