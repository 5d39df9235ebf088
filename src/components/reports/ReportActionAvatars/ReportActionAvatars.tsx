/*
 * Turns a report, a list of accounts or ready icons into pictures. The exported component is
 * entered twice when no icons are given: it hands over to a lookup, which reads the store and
 * renders the exported component again, now with icons. From there the stacking options decide
 * between a row and the place of a single picture. Both layouts draw through the same single
 * avatar, which adds the tooltip.
 */
import {Avatar} from '@src/components/media/Avatar';
import {UserDetailsTooltip} from '@src/components/people/UserDetailsTooltip';
import {View} from '@src/components/controls/View';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useTheme} from '@src/hooks/theme/useTheme';
import {getDisplayNameForParticipant, getIcons, shouldReportShowSubscript} from '@src/libs/reports/ReportUtils';
import type {Icon} from '@src/libs/reports/ReportUtils';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {getAvatarSize} from '@src/styles/utils/records';
import type {AvatarSizeName} from '@src/styles/utils';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import type {ValueOf} from '@src/types/utils/ValueOf';

interface HorizontalStacking {
    displayInRows?: boolean;
    /**
     * Has two roles: with displayInRows it is the length of a row before it wraps, without it the
     * number of icons after which the rest are dropped.
     */
    maxAvatarsInRow?: number;
    /** The part of an avatar that the next one covers: one divided by this. */
    overlapDivider?: number;
    isHovered?: boolean;
    isActive?: boolean;
    sort?: ValueOf<typeof CONST.REPORT_ACTION_AVATARS.SORT_BY>;
}

interface IconAvatarsProps {
    icons: readonly Icon[];
    size?: AvatarSizeName;
    horizontalStacking?: HorizontalStacking;
    shouldShowTooltip?: boolean;
    /** The second avatar sits small in the corner of the first. */
    shouldShowSubscript?: boolean;
    /** The colour beneath, for the gap between two avatars. */
    ringColor?: string;
}

interface ReportActionAvatarsProps extends Omit<IconAvatarsProps, 'icons'> {
    reportID?: string;
    /**
     * Wins over reportID when both are given. An empty list still counts as given, and then
     * nothing is drawn.
     */
    accountIDs?: readonly number[];
    /** Takes the place of what a report or accounts would give. */
    icons?: readonly Icon[];
    isInReportAction?: boolean;
}

const {DEFAULT, SMALL, SMALL_SUBSCRIPT, SUBSCRIPT} = CONST.AVATAR_SIZE;
const {SORT_BY} = CONST.REPORT_ACTION_AVATARS;

/**
 * The default ID stands for nobody and is dropped, so the result may be shorter than the list.
 * Accounts without stored details keep their place and still get a name.
 */
function getPeopleIcons(accountIDs: readonly number[], people: PersonalDetailsList | undefined): Icon[] {
    return accountIDs
        .filter((accountID) => accountID !== CONST.DEFAULT_NUMBER_ID)
        .map((accountID) => {
            // An empty thumbnail gives way to the full picture as a missing one does, which is why
            // this is not a nullish fallback.
            const {avatarThumbnail, avatar} = people?.[accountID] ?? {};
            return {
                source: avatarThumbnail || avatar || '',
                type: CONST.ICON_TYPE_AVATAR,
                name: getDisplayNameForParticipant({accountID, personalDetailsData: people}),
                id: accountID,
            };
        });
}

interface SingleAvatarProps {
    icon: Icon;
    size: AvatarSizeName;
    shouldShowTooltip: boolean;
    style?: StyleProp;
}

function SingleAvatar({icon, size, shouldShowTooltip, style}: SingleAvatarProps) {
    const isRoom = !icon.source && icon.name.startsWith(CONST.POLICY.ROOM_PREFIX);
    // The style must land on one element only: on the wrapping View if there is a tooltip, else on
    // the avatar's container. On both, the negative margin of a row would count twice.
    const isTold = shouldShowTooltip && !isRoom;
    const avatar = (
        <Avatar
            testID="ReportActionAvatars-SingleAvatar"
            source={icon.source}
            type={icon.type}
            name={icon.name}
            avatarID={icon.id}
            size={size}
            containerStyles={isTold ? undefined : style}
        />
    );
    if (!isTold) {
        return avatar;
    }
    return (
        <UserDetailsTooltip
            accountID={icon.type === CONST.ICON_TYPE_AVATAR ? Number(icon.id) : undefined}
            icon={icon}
            fallbackDisplayName={icon.name}
        >
            <View style={style}>{avatar}</View>
        </UserDetailsTooltip>
    );
}

/** A row of pictures, each of which covers a part of the one before. */
function AvatarRow({icons, size = DEFAULT, horizontalStacking, shouldShowTooltip = true, ringColor}: IconAvatarsProps) {
    const theme = useTheme();
    const {localeCompare} = useLocalize();
    const {displayInRows = false, maxAvatarsInRow = CONST.AVATAR_ROW_SIZE.DEFAULT, overlapDivider = 3, sort} = horizontalStacking ?? {};
    // Sorting and reversing work in place, so they get a copy and the caller's list keeps its
    // order.
    const sorted = [...icons];
    if (sort === SORT_BY.NAME) {
        sorted.sort((a, b) => localeCompare(a.name, b.name));
    } else if (sort === SORT_BY.REVERSE) {
        sorted.reverse();
    }
    // Cutting comes after sorting, so the order decides who is seen: eight icons in reverse with a
    // maximum of five show the last five, the very last one first.
    const shown = displayInRows ? sorted : sorted.slice(0, maxAvatarsInRow);
    const pixels = getAvatarSize(size);
    // In whole pixels: with parts of one the last avatar might not fit and fall into a row of its own.
    const overlap = Math.round(pixels / overlapDivider);
    // The width fits exactly one full row. With 40 pixel avatars and a divider of 3 the overlap is
    // 13, so five take 5 * 27 + 13 = 148 pixels. The first of a row gets neither ring nor negative
    // margin: with five to a row, index 5 starts the second row flush left. The key needs a
    // distinct type and ID within the row.
    return (
        <View style={{flexDirection: 'row', flexWrap: 'wrap', maxWidth: maxAvatarsInRow * (pixels - overlap) + overlap, rowGap: 4}}>
            {shown.map((icon, index) => (
                <SingleAvatar
                    key={`${icon.type}${icon.id}`}
                    icon={icon}
                    size={size}
                    shouldShowTooltip={shouldShowTooltip}
                    style={[getCorners(icon), index % maxAvatarsInRow > 0 && [getRing(ringColor ?? theme.appBG), {marginLeft: -overlap}]]}
                />
            ))}
        </View>
    );
}

/**
 * A shadow with spread and no blur takes no room in the layout, so the ring leaves the width
 * computed for a row untouched.
 */
const getRing = (color: string): StyleProp => ({boxShadow: `0 0 0 ${variables.avatarSubscriptGap}px ${color}`});
/**
 * The ring follows these corners, so they have to match the avatar's shape.
 */
const getCorners = ({type}: Icon): StyleProp => ({borderRadius: type === CONST.ICON_TYPE_WORKSPACE ? '25%' : '50%'});

/** In the place of one picture: that one, one with another in its corner, or two that share it. */
function IconAvatars({icons, size = DEFAULT, shouldShowTooltip = true, shouldShowSubscript = false, ringColor}: IconAvatarsProps) {
    const theme = useTheme();
    // Icons after the second are ignored here.
    const [first, second] = icons;
    if (!first) {
        return <Avatar size={size} />;
    }
    if (!second) {
        return <SingleAvatar icon={first} size={size} shouldShowTooltip={shouldShowTooltip} />;
    }
    const pixels = getAvatarSize(size);
    // Below the normal size the second picture takes the smallest size, with or without the
    // subscript layout.
    const isSmall = pixels < variables.avatarSizeNormal;
    const pairSize = isSmall ? SMALL_SUBSCRIPT : SMALL;
    // A subscript hangs 4 pixels out of the corner while the first picture keeps its full size. A
    // pair stays within the box: both shrink, the first at the top left and the second at the
    // bottom right.
    const offset = shouldShowSubscript ? -4 : 0;
    return (
        <View style={{position: 'relative', flexShrink: 0, width: pixels, height: pixels}}>
            <SingleAvatar icon={first} size={shouldShowSubscript ? size : pairSize} shouldShowTooltip={shouldShowTooltip} />
            <SingleAvatar
                icon={second}
                size={shouldShowSubscript ? (isSmall ? SMALL_SUBSCRIPT : SUBSCRIPT) : pairSize}
                shouldShowTooltip={shouldShowTooltip}
                style={[{position: 'absolute', right: offset, bottom: offset}, getCorners(second), getRing(ringColor ?? theme.appBG)]}
            />
        </View>
    );
}

/** Looks up whose pictures they are. */
function StoredAvatars({reportID, accountIDs, ...props}: Omit<ReportActionAvatarsProps, 'icons'>) {
    const [report] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined);
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    const consult = useRule();
    const icons = consult(() => (accountIDs ? getPeopleIcons(accountIDs, people) : getIcons(report, people)));
    // The caller's props are spread after the computed subscript flag and so override it. The
    // icons come last, which keeps the second pass from looking them up again.
    return icons.length > 0 ? (
        <ReportActionAvatars shouldShowSubscript={consult(() => shouldReportShowSubscript(report))} {...props} icons={icons} />
    ) : null;
}

/** The pictures of a report or of people: in the place of one, or in a row. Long lists give the icons, so that no row reads them. */
export function ReportActionAvatars({icons, ...props}: ReportActionAvatarsProps) {
    // An empty list counts as given: it leads to a default avatar or an empty row, not to the
    // lookup.
    if (!icons) {
        return <StoredAvatars {...props} />;
    }
    // Even an empty stacking object chooses the row, with its default settings.
    return props.horizontalStacking ? <AvatarRow {...props} icons={icons} /> : <IconAvatars {...props} icons={icons} />;
}
