import CONST from '@src/constants/CONST';
import type {Icon} from '@src/libs/ReportUtils';
import type {StyleProp} from '@src/styles';
import {variables} from '@src/styles';
import {Avatar} from './Avatar';
import type {AvatarProps} from './Avatar';
import {View} from './View';

interface ReportIconsProps {
    icons: readonly Icon[];
    /** The second picture sits small in the corner of the first, rather than beside it. */
    shouldShowSubscript?: boolean;
    /** The whole fits into a row of a compact list. */
    isSmall?: boolean;
    /** The colour beneath, for the gap between two pictures. */
    ringColor: string;
}

const {DEFAULT, MID_SUBSCRIPT, SMALL, SMALL_SUBSCRIPT} = CONST.AVATAR_SIZE;

/** Two pictures that share the place of one. */
const PAIR_SIZES = {true: CONST.AVATAR_SIZE.MENTION_ICON, false: CONST.AVATAR_SIZE.SMALL} as const;

function ReportIcon({icon, ...props}: {icon: Icon} & Pick<AvatarProps, 'size' | 'containerStyles'>) {
    return <Avatar {...props} source={icon.source} type={icon.type} name={icon.name} avatarID={icon.id} />;
}

/** The pictures of a report in the place of one: whoever it is with, and the workspace or the second person. */
export function ReportIcons({icons, shouldShowSubscript = false, isSmall = false, ringColor}: ReportIconsProps) {
    const [first, second] = icons;
    if (!first) {
        return <Avatar size={isSmall ? SMALL : DEFAULT} />;
    }
    const ring: StyleProp = {boxShadow: `0 0 0 ${variables.avatarSubscriptGap}px ${ringColor}`};
    const size = isSmall ? variables.avatarSizeSmall : variables.avatarSizeNormal;
    if (!second) {
        return <ReportIcon icon={first} size={isSmall ? SMALL : DEFAULT} />;
    }
    const pairSize = PAIR_SIZES[isSmall ? 'true' : 'false'];
    const corner: StyleProp = {position: 'absolute', right: 0, bottom: 0};
    return (
        <View style={{position: 'relative', flexShrink: 0, width: size, height: size}}>
            <ReportIcon icon={first} size={shouldShowSubscript ? (isSmall ? SMALL : DEFAULT) : pairSize} />
            <ReportIcon
                icon={second}
                size={shouldShowSubscript ? (isSmall ? SMALL_SUBSCRIPT : MID_SUBSCRIPT) : pairSize}
                containerStyles={[corner, shouldShowSubscript && {right: -4, bottom: -4}, ring]}
            />
        </View>
    );
}
