/*
 * Chooses the picture for a feed: the bank's logo if a Plaid address is found for it, otherwise
 * the illustration that `getCardFeedIcon` picks from the theme.
 */
import {Icon} from '@src/components/controls/Icon';
import {useThemeIllustrations} from '@src/hooks/theme/useThemeIllustrations';
import {getCardFeedIcon, getFeedPlaidLogoUrl} from '@src/libs/cards/CardUtils';
import {variables} from '@src/styles';
import {PlaidCardFeedIcon} from './PlaidCardFeedIcon';

/** The face of a feed's cards. */
export function CardFeedIcon({feed, isLarge = false}: {feed: string | undefined; isLarge?: boolean}) {
    const illustrations = useThemeIllustrations();
    const plaidUrl = getFeedPlaidLogoUrl(feed);
    // The logo goes first. `isLarge` is passed on, so both branches switch between the same pairs
    // of sizes.
    if (plaidUrl) {
        return <PlaidCardFeedIcon plaidUrl={plaidUrl} isLarge={isLarge} />;
    }
    return (
        <Icon
            src={getCardFeedIcon(feed, illustrations)}
            width={isLarge ? variables.cardPreviewWidth : variables.cardIconWidth}
            height={isLarge ? variables.cardPreviewHeight : variables.cardIconHeight}
        />
    );
}
