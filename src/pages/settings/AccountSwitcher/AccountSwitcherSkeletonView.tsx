/*
 * Draws a circle of the avatar's size with two bars to its right, where the name and the line
 * below it will come.
 */
import {SkeletonViewContentLoader} from '@src/components/feedback/SkeletonViewContentLoader';
import CONST from '@src/constants/CONST';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {AvatarSizeName} from '@src/styles/utils';

/**
 * An rx of half the height makes the ends fully round.
 */
const BAR = {height: 8, rx: 4};

/** Stands in for the account until its name is there. */
export function AccountSwitcherSkeletonView({
    shouldAnimate = true,
    avatarSize = CONST.AVATAR_SIZE.DEFAULT,
}: {
    shouldAnimate?: boolean;
    avatarSize?: AvatarSizeName;
}) {
    const styles = useThemeStyles();
    const size = useStyleUtils().getAvatarSize(avatarSize);
    // The bars start one gap after the circle: a size of 40 and a gap of 12 would give 52.
    const left = size + Number(styles.gap3.gap);
    return (
        <SkeletonViewContentLoader animate={shouldAnimate} height={size}>
            <circle cx={size / 2} cy={size / 2} r={size / 2} />
            <rect {...BAR} x={left} y={6} width="45%" />
            <rect {...BAR} x={left} y={26} width="55%" />
        </SkeletonViewContentLoader>
    );
}
