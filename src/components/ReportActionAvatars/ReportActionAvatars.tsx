/*
 * Draws the avatars of a report, of accounts or of icons handed in. The icons are gathered first:
 * given ones win over accounts, and accounts over the report. With horizontalStacking they form an
 * overlapping row; otherwise a single icon stands alone, and from two upwards the first two share
 * one square. Each layout draws its pictures through SingleAvatar, which adds the tooltip.
 */
import {UserDetailsTooltip} from '@src/components/UserDetailsTooltip';
import {View} from '@src/components/View';
import {useLodex} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/useTheme';
import {getDisplayNameForParticipant, getIcons, shouldReportShowSubscript} from '@src/libs/ReportUtils';
import type {Icon} from '@src/libs/ReportUtils';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {getAvatarSize} from '@src/styles/utils/records';
import type {AvatarSizeName} from '@src/styles/utils';
import type {PersonalDetailsList} from '@src/types/lodex/PersonalDetails';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {ProfileAvatar} from './ProfileAvatar';

interface HorizontalStacking {
    displayInRows?: boolean;
    /**
     * The list is cut off at this count or, with displayInRows, continues on a new line after it.
     */
    maxAvatarsInRow?: number;
    /** The part of an avatar that the next one covers: one divided by this. */
    overlapDivider?: number;
    isHovered?: boolean;
    isActive?: boolean;
    /**
     * NAME and REVERSE change the order; anything else leaves the icons as they were gathered.
     */
    sort?: ValueOf<typeof CONST.REPORT_ACTION_AVATARS.SORT_BY>;
}

interface ReportActionAvatarsProps {
    reportID?: string;
    accountIDs?: readonly number[];
    /** Takes the place of what a report or accounts would give. */
    icons?: readonly Icon[];
    size?: AvatarSizeName;
    isInReportAction?: boolean;
    horizontalStacking?: HorizontalStacking;
    shouldShowTooltip?: boolean;
    /** The second avatar sits small in the corner of the first. */
    shouldShowSubscript?: boolean;
    /** The colour beneath, for the gap between two avatars. */
    ringColor?: string;
}

const {DEFAULT, SMALL, SMALL_SUBSCRIPT, SUBSCRIPT} = CONST.AVATAR_SIZE;
const {SORT_BY} = CONST.REPORT_ACTION_AVATARS;

/**
 * Makes one icon for each account in the order given, leaving out the default ID. An account whose
 * details are not there still gets an icon, so the number of avatars does not depend on what has
 * loaded.
 */
function getPeopleIcons(accountIDs: readonly number[], people: PersonalDetailsList | undefined): Icon[] {
    return accountIDs
        .filter((accountID) => accountID !== CONST.DEFAULT_NUMBER_ID)
        .map((accountID) => {
            // The thumbnail is preferred to the full picture. The empty object keeps the
            // destructuring from throwing for an account without details.
            const {avatarThumbnail, avatar} = people?.[accountID] ?? {};
            return {
                source: avatarThumbnail || avatar || '',
                type: CONST.ICON_TYPE_AVATAR,
                name: getDisplayNameForParticipant({accountID, personalDetailsData: people}),
                id: accountID,
            };
        });
}

function SingleAvatar({
    icon,
    size,
    shouldShowTooltip,
    style,
}: {
    icon: Icon;
    size: AvatarSizeName;
    shouldShowTooltip: boolean;
    style?: StyleProp;
}) {
    // A room is recognised by having no picture and a name that starts with the room prefix. Its
    // tooltip is switched off below.
    const isRoom = !icon.source && icon.name.startsWith(CONST.POLICY.ROOM_PREFIX);
    // The icon's id is passed on as an account ID for a person only. Other types give the tooltip
    // just the icon and its name.
    const isPerson = icon.type === CONST.ICON_TYPE_AVATAR;
    return (
        <UserDetailsTooltip
            accountID={isPerson ? Number(icon.id) : undefined}
            icon={icon}
            fallbackDisplayName={icon.name}
            shouldRender={shouldShowTooltip && !isRoom}
        >
            <View style={style}>
                <ProfileAvatar
                    testID="ReportActionAvatars-SingleAvatar"
                    source={icon.source}
                    type={icon.type}
                    name={icon.name}
                    avatarID={icon.id}
                    size={size}
                />
            </View>
        </UserDetailsTooltip>
    );
}

/** The pictures of a report or of people: one, one with another in its corner, two that share a place, or a row. */
export function ReportActionAvatars({
    reportID,
    accountIDs,
    icons: givenIcons,
    size = DEFAULT,
    horizontalStacking,
    shouldShowTooltip = true,
    shouldShowSubscript,
    ringColor,
}: ReportActionAvatarsProps) {
    const theme = useTheme();
    const {localeCompare} = useLocalize();
    const [report] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined);
    // The details serve only to build icons, so no key is asked for when the icons are given.
    const [people] = useLodex(givenIcons ? undefined : LODEXKEYS.PERSONAL_DETAILS_LIST);
    // Copied into a new array because the sort and reverse below work in place, and givenIcons
    // belongs to the caller.
    const icons = [...(givenIcons ?? (accountIDs ? getPeopleIcons(accountIDs, people) : getIcons(report, people)))];
    const [first, second] = icons;
    if (!first) {
        return null;
    }
    const pixels = getAvatarSize(size);
    // A shadow with spread but no blur is a solid band. In the colour of the surface it looks like
    // a gap, and it takes up no room in the layout.
    const ring: StyleProp = {boxShadow: `0 0 0 ${variables.avatarSubscriptGap}px ${ringColor ?? theme.appBG}`};

    if (horizontalStacking) {
        const {displayInRows = false, maxAvatarsInRow = CONST.AVATAR_ROW_SIZE.DEFAULT, overlapDivider = 3, sort} = horizontalStacking;
        if (sort === SORT_BY.NAME) {
            icons.sort((a, b) => localeCompare(a.name, b.name));
        } else if (sort === SORT_BY.REVERSE) {
            icons.reverse();
        }
        // The cut comes after the sorting, so a limit of 2 by name shows the first two names
        // rather than the first two gathered.
        const shown = displayInRows ? icons : icons.slice(0, maxAvatarsInRow);
        const overlap = pixels / overlapDivider;
        // The width fits exactly maxAvatarsInRow overlapping avatars. With 30 pixels, a divider of
        // 3 and a limit of 4, the overlap is 10 and the width 4 * 20 + 10 = 90, which is 30 for
        // the first and 20 for each of the other three; a fifth would need 110 and wraps. Indexes
        // 0, 4 and 8 start a line and so get no negative margin, which would pull them out to the
        // left.
        return (
            <View style={{flexDirection: 'row', flexWrap: 'wrap', maxWidth: maxAvatarsInRow * (pixels - overlap) + overlap, rowGap: 4}}>
                {shown.map((icon, index) => (
                    <SingleAvatar
                        key={`${icon.type}${icon.id}`}
                        icon={icon}
                        size={size}
                        shouldShowTooltip={shouldShowTooltip}
                        style={[
                            {borderRadius: icon.type === CONST.ICON_TYPE_WORKSPACE ? '25%' : '50%'},
                            index % maxAvatarsInRow > 0 && [ring, {marginLeft: -overlap}],
                        ]}
                    />
                ))}
            </View>
        );
    }
    if (!second) {
        return <SingleAvatar icon={first} size={size} shouldShowTooltip={shouldShowTooltip} />;
    }
    // An explicit false from the caller also wins; the report is consulted only when the prop is
    // undefined.
    const hasSubscript = shouldShowSubscript ?? shouldReportShowSubscript(report);
    const isSmall = pixels < variables.avatarSizeNormal;
    // A subscript sticks out 4 pixels past the corner, while the second avatar of a pair ends
    // flush with the square. The position counts from the outer View, which is why that one is
    // relative.
    const corner: StyleProp = [
        {position: 'absolute', right: hasSubscript ? -4 : 0, bottom: hasSubscript ? -4 : 0},
        {borderRadius: second.type === CONST.ICON_TYPE_WORKSPACE ? '25%' : '50%'},
        ring,
    ];
    // Used for both avatars when there is no subscript: the first keeps to the top left and the
    // second to the bottom right. With a subscript the first keeps the full size.
    const pairSize = isSmall ? SMALL_SUBSCRIPT : SMALL;
    return (
        <View style={{position: 'relative', flexShrink: 0, width: pixels, height: pixels}}>
            <SingleAvatar icon={first} size={hasSubscript ? size : pairSize} shouldShowTooltip={shouldShowTooltip} />
            <SingleAvatar
                icon={second}
                size={hasSubscript ? (isSmall ? SMALL_SUBSCRIPT : SUBSCRIPT) : pairSize}
                shouldShowTooltip={shouldShowTooltip}
                style={corner}
            />
        </View>
    );
}
