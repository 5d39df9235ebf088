/*
 * Shows the selected company card feed with its errors, and leads to the other feeds, the settings
 * and the repair of a broken connection. Trouble is shown in two places: that of the selected feed
 * is spelled out in the header, while that of another feed only puts a mark on the selector. Both
 * use the same test for a broken feed, which weighs a feed's cards together with its sign-in.
 */
import {icons} from '@src/assets/icons';
import {FeedSelector} from '@src/components/cards/FeedSelector';
import {Button} from '@src/components/controls/Button';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import ROUTES from '@src/constants/ROUTES';
import {useFeed} from '@src/hooks/cards/useFeed';
import {useWorkspaceCards} from '@src/hooks/cards/useWorkspaceCards';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeIllustrations} from '@src/hooks/theme/useThemeIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {clearErrorField} from '@src/libs/actions/cards/companyCardFeeds';
import {getCardFeedIcon, getFeedPlaidLogoUrl, isFileBasedFeed, selectCompanyFeeds} from '@src/libs/cards/CardUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import type {CompanyCardFeedData} from '@src/types/lodex/cards/CardFeeds';
import {isFeedBroken} from '@src/libs/cards/isFeedBroken';

/**
 * Cuts the translated sentence at its link tags to make the middle part pressable. If "Log in" is
 * the link in "Broken. Log in again", the parts are "Broken. ", "Log in" and " again". A
 * translation must hold just one link, since only the first three parts are used and text after a
 * second link would be lost.
 */
function BrokenConnectionNotice({onRepair}: {onRepair: () => void}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The text's link has no address: it stands for the press.
    const [before, link, after] = translate('workspace.companyCards.brokenConnectionError')
        .replaceAll(/<\/?rbr>/g, '')
        .split(/<\/?a\b[^>]*>/);
    return (
        <View role="alert" style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            <Icon src={icons['dot-indicator']} extraSmall fill={theme.danger} />
            <Text style={[styles.flex1, {color: theme.danger}]}>
                {before}
                <TextLink style={styles.textUnderline} onPress={onRepair}>
                    {link}
                </TextLink>
                {after}
            </Text>
        </View>
    );
}

/** The selected feed, the way to the others and to its settings, and what is wrong with it. */
export function FeedHeader({policyID}: {policyID: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useThemeIllustrations();
    const {feeds, feed, entry, signIn, fundID, name, cards} = useFeed(policyID);
    // The cards from useFeed belong to the selected feed, so judging the others takes the cards of
    // the whole workspace.
    const {companyCards} = useWorkspaceCards(policyID);
    // A feed is wrong if its errors hold at least one key, or if its own cards and sign-in show it
    // as broken. Missing errors count as none, and so does an empty object.
    const isWrong = ([other, {errors}]: [string, CompanyCardFeedData]) =>
        Object.keys(errors ?? {}).length > 0 ||
        isFeedBroken(
            companyCards.filter(({bank}) => bank === other),
            feeds?.settings?.oAuthAccountDetails?.[other],
        );
    // The selected feed is left out because its trouble is shown below. With A selected and broken
    // and B in order, the selector has no mark; with errors on B it gets one.
    const isAnotherWrong = Object.entries(selectCompanyFeeds(feeds)).some((other) => other[0] !== feed && isWrong(other));
    // Closing the error row clears the errors of the selected feed only. The notice of a broken
    // connection also requires a sign-in, in line with ReconnectFeedPage, which blocks a feed that
    // has none.
    return (
        <View style={[styles.flexGrow1, styles.gap3]}>
            <OfflineWithFeedback
                pendingAction={entry?.pendingAction}
                errors={entry?.errors}
                errorRowStyles={styles.pt2}
                onClose={() => clearErrorField(feed, fundID)}
            >
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap3]}>
                    <FeedSelector
                        feedName={name}
                        cardIcon={getCardFeedIcon(feed, illustrations)}
                        plaidUrl={getFeedPlaidLogoUrl(feed)}
                        supportingText={translate(
                            isFileBasedFeed(feed) ? 'workspace.companyCards.commercialFeed' : 'workspace.companyCards.directFeed',
                        )}
                        shouldShowRBR={isAnotherWrong}
                        onFeedSelect={() => Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_SELECT_FEED.getRoute(policyID))}
                    />
                    <Button
                        text={translate('common.settings')}
                        onPress={() => Navigation.navigate(ROUTES.WORKSPACE_COMPANY_CARDS_SETTINGS.getRoute(policyID))}
                    />
                </View>
            </OfflineWithFeedback>
            {!!signIn && isFeedBroken(cards, signIn) && (
                <BrokenConnectionNotice
                    onRepair={() => Navigation.goOn(ROUTES.WORKSPACE_COMPANY_CARDS_BANK_CONNECTION.getRoute(policyID, feed))}
                />
            )}
        </View>
    );
}
