/*
 * Draws the current user's avatar for the account tab, with layers around it: a ring when
 * selected, a small corner picture or emoji, and a status dot. The corner reads its own data and
 * picks between a delegate and the user's status, while the outer component handles loading,
 * pending changes and the dot. Until there is something to show for the user, a round placeholder
 * stands in for the avatar.
 */
import {useLodex} from '@src/hooks/useLodex';
import {Avatar} from '@src/components/media/Avatar';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useOwnStatus} from '@src/hooks/people/useCustomStatus';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {getSmallSizeAvatar} from '@src/libs/people/UserAvatarUtils';
import {variables} from '@src/styles';
import {useAccountIndicatorStatus} from './useIndicatorStatus';

/**
 * Width and height of the placeholder; half of it as the radius makes the square a circle.
 */
const SIZE = variables.avatarSizeSmall;

/** Who acts in the account in place of its owner, or else the status that the owner has set. */
function Corner() {
    const styles = useThemeStyles();
    const theme = useTheme();
    const status = useOwnStatus();
    // Lower-cased here, and the logins below are lower-cased too, so a difference in case can't
    // hide the delegate.
    const [delegateEmail] = useLodex(LODEXKEYS.ACCOUNT, {selector: (account) => account?.delegatedAccess?.delegate?.toLowerCase()});
    // The selector uses `delegateEmail`, so that value is listed as a dependency. The
    // `!!delegateEmail` check matters as well: without it, an undefined email would equal the
    // missing login of some person and select them.
    const [delegate] = useLodex(
        LODEXKEYS.PERSONAL_DETAILS_LIST,
        {selector: (list) => Object.values(list ?? {}).find((person) => !!delegateEmail && person?.login?.toLowerCase() === delegateEmail)},
        [delegateEmail],
    );
    // A delegate takes precedence over the status emoji, so the two never share the corner. If the
    // delegate's details aren't found, the email serves as the name.
    if (delegateEmail) {
        return (
            <View testID="delegate-avatar" style={styles.sidebarStatusAvatar}>
                <Avatar
                    size={CONST.AVATAR_SIZE.SMALL_SUBSCRIPT}
                    source={getSmallSizeAvatar({avatarSource: delegate?.avatar, accountID: delegate?.accountID})}
                    avatarID={delegate?.accountID}
                    name={delegate?.displayName ?? delegateEmail}
                    containerStyles={{boxShadow: `0 0 0 2px ${theme.sidebar}`}}
                />
            </View>
        );
    }
    return status?.emojiCode ? (
        <View style={styles.sidebarStatusAvatar}>
            <Text style={styles.emojiStatusLHN} numberOfLines={1}>
                {status.emojiCode}
            </Text>
        </View>
    ) : null;
}

/** The user's own picture, with a dot when the account needs something. */
export function ProfileAvatarWithIndicator({isSelected = false}: {isSelected?: boolean}) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {formatPhoneNumber} = useLocalize();
    const {accountID, avatar, displayName, email, pendingFields} = useCurrentUserPersonalDetails();
    // A value that isn't there yet counts as loading, so the placeholder can appear from the first
    // render.
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const {status, indicatorColor} = useAccountIndicatorStatus();
    // `||` rather than `??`, so that an empty display name also gives way to the email.
    const name = formatPhoneNumber(displayName || email);
    // The placeholder needs all three conditions: still loading, no avatar and no name. One known
    // detail is enough for the real avatar, and once loading ends the avatar is drawn even if both
    // are missing.
    return (
        <OfflineWithFeedback pendingAction={pendingFields?.avatar}>
            <View style={styles.sidebarAvatar}>
                {isSelected && <View testID="avatar-ring" style={styles.selectedAvatarBorder} />}
                {isLoadingApp && !avatar && !name ? (
                    <View
                        testID="avatar-skeleton"
                        style={{width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: theme.skeletonLHNIn}}
                    />
                ) : (
                    <Avatar
                        size={CONST.AVATAR_SIZE.SMALL}
                        source={getSmallSizeAvatar({avatarSource: avatar, accountID})}
                        avatarID={accountID}
                        name={name}
                    />
                )}
                <Corner />
                {!!status && (
                    <View
                        testID="account-status"
                        style={[styles.navigationTabBarStatusIndicator, styles.statusIndicatorColor(indicatorColor)]}
                    />
                )}
            </View>
        </OfflineWithFeedback>
    );
}
