/*
 * Draws an avatar either plain or as a button that leads to its picture. On a press the avatar's
 * type picks the route: a person goes to the profile route, a workspace to the report's route if a
 * report ID was given and to the workspace's own route otherwise.
 */
import {Avatar} from '@src/components/media/Avatar';
import type {AvatarProps} from '@src/components/media/Avatar';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import Navigation from '@src/libs/Navigation/Navigation';
import {withQuery} from '@src/constants/navigation/route';

interface ProfileAvatarProps extends AvatarProps {
    /** Whether a press shows the picture in full. */
    useProfileNavigationWrapper?: boolean;
    /**
     * Counts for workspaces alone; a person's avatar takes the profile route with or without it.
     */
    reportID?: string;
}

/** An avatar that may open its picture. */
export function ProfileAvatar({useProfileNavigationWrapper = false, reportID, ...avatar}: ProfileAvatarProps) {
    const {translate} = useLocalize();
    if (!useProfileNavigationWrapper) {
        return <Avatar {...avatar} />;
    }
    const isWorkspace = avatar.type === CONST.ICON_TYPE_WORKSPACE;
    const open = () => {
        const id = String(avatar.avatarID ?? '');
        if (!isWorkspace) {
            Navigation.navigate(ROUTES.PROFILE_AVATAR.getRoute(Number(id), Navigation.getActiveRoute()));
            return;
        }
        // Destructuring a string takes its first character, so "acme" gives "A" and "zoo" gives
        // "Z". A missing or empty name gives "A".
        const [letter = 'A'] = avatar.name?.toUpperCase() ?? '';
        Navigation.navigate(
            reportID
                ? withQuery(ROUTES.REPORT_AVATAR.getRoute(reportID), {policyID: id})
                : withQuery(ROUTES.WORKSPACE_AVATAR.getRoute(id), {letter}),
        );
    };
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate(isWorkspace ? 'common.workspaces' : 'common.profile')}
            onPress={open}
        >
            <Avatar {...avatar} />
        </PressableWithoutFeedback>
    );
}
