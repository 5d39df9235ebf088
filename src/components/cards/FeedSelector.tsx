/*
 * Renders one pressable row with a card picture, the feed's name beside a caret, an optional red
 * dot and an optional second line. It holds no state: what it shows comes from its props, and a
 * press is handed to the caller.
 */
import type {ImageAsset} from '@src/assets/icons';
import {CaretWrapper} from '@src/components/controls/CaretWrapper';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithDimming} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {PlaidCardFeedIcon} from './PlaidCardFeedIcon';

interface FeedSelectorProps {
    /**
     * Called without the press event, so a handler with optional parameters isn't given one by
     * accident.
     */
    onFeedSelect: () => void;
    /**
     * Required even if a logo is given, as it is drawn whenever `plaidUrl` is null, undefined or
     * empty.
     */
    cardIcon: ImageAsset;
    /** The bank's logo, which stands in for `cardIcon`. */
    plaidUrl?: string | null;
    /**
     * Also serves as the button's accessible name, so leaving it out gives a button without one.
     */
    feedName?: string;
    /** Something needs a look. */
    shouldShowRBR?: boolean;
    /**
     * An empty text leaves out the whole second line, not just its words.
     */
    supportingText?: string;
    /** Something stands below the row. */
    shouldChangeLayout?: boolean;
}

/** The feed whose cards a page shows. A press leads to the others. */
export function FeedSelector({
    onFeedSelect,
    cardIcon,
    plaidUrl,
    feedName = '',
    shouldShowRBR,
    supportingText,
    shouldChangeLayout,
}: FeedSelectorProps) {
    const styles = useThemeStyles();
    // The boxes around the name may shrink and the name is held to one line, so a long one is cut
    // off instead of widening the row. The dot stands outside the caret's wrapper, which keeps it
    // apart from the text that gets cut.
    return (
        <PressableWithDimming
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={feedName}
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap3,
                styles.flexShrink1,
                styles.borderRadiusNormal,
                shouldChangeLayout && styles.mb3,
            ]}
            onPress={() => onFeedSelect()}
        >
            {plaidUrl ? (
                <PlaidCardFeedIcon plaidUrl={plaidUrl} />
            ) : (
                <Icon src={cardIcon} width={variables.cardIconWidth} height={variables.cardIconHeight} />
            )}
            <View style={[styles.flexShrink1, styles.mnw0]}>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
                    <CaretWrapper style={styles.flexShrink1}>
                        <Text numberOfLines={1} style={[styles.textStrong, styles.flexShrink1]}>
                            {feedName}
                        </Text>
                    </CaretWrapper>
                    {shouldShowRBR && <View style={[styles.dotIndicator, styles.dotIndicatorDanger]} />}
                </View>
                {!!supportingText && <Text style={styles.textLabelSupporting}>{supportingText}</Text>}
            </View>
        </PressableWithDimming>
    );
}
