/*
 * Renders what a workspace sees while it has no company card feed: a feature list whose button
 * starts adding a feed, and below it, under one condition, a promotion banner. The exported
 * component takes the policy from its caller and reads the workspace's cards to decide on the
 * banner. The banner needs just the policy ID, which it passes on when its button is pressed.
 */
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {Banner} from '@src/components/feedback/Banner';
import {FeatureList} from '@src/components/lists/FeatureList';
import {useWorkspaceCards} from '@src/hooks/cards/useWorkspaceCards';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {variables} from '@src/styles';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {openTallivoCard} from '../openTallivoCard';
import {openAddFeed} from './openAddFeed';

/**
 * Shared prefix of the translation keys here; the full key is formed by appending a suffix, so
 * changing it moves all the texts built from it at once.
 */
const TEXTS = 'workspace.moreFeatures.companyCards';
/**
 * Upper bound in layout units: the block takes the full width of a narrower parent and stops
 * growing at 640, where alignSelfCenter keeps it in the middle.
 */
const WIDTH = 640;

/**
 * The content is allowed to wrap, and on a narrow layout the button takes the full width, which
 * pushes it onto a row of its own under the icon and text.
 */
function TallivoCardPromotionBanner({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {CreditCardsNewGreen} = useMemoizedLazyIllustrations(['CreditCardsNewGreen']);
    return (
        <Banner
            containerStyles={styles.flexWrap}
            content={
                <>
                    <Icon src={CreditCardsNewGreen} width={variables.menuIconSize} height={variables.menuIconSize} />
                    <View style={styles.flex1}>
                        <Text style={styles.textStrong}>{translate(`${TEXTS}.tallivoCardBannerTitle`)}</Text>
                        <Text style={styles.textLabelSupporting}>{translate(`${TEXTS}.tallivoCardBannerSubtitle`)}</Text>
                    </View>
                    <Button
                        text={translate(`${TEXTS}.tallivoCardBannerLearnMoreButton`)}
                        style={shouldUseNarrowLayout && styles.w100}
                        onPress={() => openTallivoCard(policyID)}
                    />
                </>
            }
        />
    );
}

/** What company cards are good for, before the first feed. */
export function WorkspaceCompanyCardPageEmptyState({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The names requested here must match the properties read from the result below, so a new
    // picture has to be added in both places.
    const pictures = useMemoizedLazyIllustrations(['CompanyCardsEmptyState', 'CreditCardsNew', 'HandCard', 'RealtimeReport']);
    // The banner depends on this list being empty: with one card or more it is left out, while the
    // feature list above it is shown either way.
    const {tallivoCards} = useWorkspaceCards(policy.id);
    return (
        <View style={[styles.p5, styles.gap5, styles.w100, styles.alignSelfCenter, {maxWidth: WIDTH}]}>
            <FeatureList
                title={translate(`${TEXTS}.feed.title`)}
                subtitle={translate(`${TEXTS}.subtitle`)}
                illustration={pictures.CompanyCardsEmptyState}
                menuItems={[
                    {icon: pictures.CreditCardsNew, translationKey: `${TEXTS}.feed.features.support`},
                    {icon: pictures.HandCard, translationKey: `${TEXTS}.feed.features.assignCards`},
                    {icon: pictures.RealtimeReport, translationKey: `${TEXTS}.feed.features.automaticImport`},
                ]}
                ctaText={translate('workspace.companyCards.addCards')}
                onCtaPress={() => openAddFeed(policy.id)}
            />
            {tallivoCards.length === 0 && <TallivoCardPromotionBanner policyID={policy.id} />}
        </View>
    );
}
