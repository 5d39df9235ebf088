/*
 * Draws the tooltip of one reaction: the emoji, the names of the people below it, and a line
 * naming the emoji they reacted with. The names are looked up from the account IDs while
 * rendering.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getDetailsOfAccounts, readDisplayName} from '@src/libs/people/PersonalDetailsUtils';
import {FontUtils} from '@src/styles';

interface ReactionTooltipContentProps {
    accountIDs: readonly number[];
    currentUserAccountID: number;
    /**
     * Joined without a separator, so several skin tones stand side by side.
     */
    emojiCodes: readonly string[];
    /** In the user's language. */
    emojiName: string;
}

/** Who answered with an emoji, the first one first. */
export function ReactionTooltipContent({accountIDs, currentUserAccountID, emojiCodes, emojiName}: ReactionTooltipContentProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // Empty names are dropped before joining, so "A", "" and "B" become "A, B" without a stray
    // comma. Somebody whose name comes out empty is therefore missing from the text, though still
    // part of the bubble's count.
    const names = consult(() =>
        getDetailsOfAccounts({accountIDs, currentUserAccountID, shouldChangeUserDisplayName: true}).map(({displayName}) =>
            readDisplayName(displayName),
        ),
    )
        .filter(Boolean)
        .join(', ');
    return (
        <View style={[styles.alignItemsCenter, styles.ph1, styles.pv1]}>
            <Text style={[styles.onlyEmojisText, FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT]}>{emojiCodes.join('')}</Text>
            <Text style={[styles.textMicroBold, styles.textReversed, styles.textAlignCenter]}>{names}</Text>
            <Text style={[styles.textMicro, styles.textReversed, styles.textAlignCenter]}>
                {`${translate('emojiReactions.reactedWith')} :${emojiName}:`}
            </Text>
        </View>
    );
}
