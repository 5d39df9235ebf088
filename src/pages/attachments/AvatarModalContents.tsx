/*
 * Shows the avatar of a person, a workspace or a chat in full. Each exported component reads its
 * records by the ids in the route, then gives AvatarModal an address, a title, a file name and two
 * flags for loading and missing. AvatarModal alone decides between the zoomable picture and the
 * drawn avatar. An empty address is the shared sign for "no picture", so the helpers return an
 * empty string rather than null.
 */
import {useEffect, useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {AttachmentModalContainer, useDownloadAttachment} from '@src/components/media/AttachmentModal';
import {Avatar} from '@src/components/media/Avatar';
import type {AvatarProps} from '@src/components/media/Avatar';
import {ImageView} from '@src/components/media/ImageView';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {openPublicProfilePage} from '@src/libs/actions/people/PersonalDetailsActions';
import {getAvatarURL, getFullSizeAvatar} from '@src/libs/people/UserAvatarUtils';
import {parseURL} from '@src/libs/basics/parseURL';
import {getLiveAddress} from '@src/libs/files/FileUtils/keptFiles';
import {getValidatedImageSource} from '@src/libs/files/getValidatedImageSource';
import {getApiRoot} from '@src/libs/server/Network/apiRoot';
import {isValidAccountIDForRoute} from '@src/libs/people/isValidAccountIDForRoute';
import {getDisplayNameForParticipant, getIcons, getReportName} from '@src/libs/reports/ReportUtils';
import {useRule} from '@src/hooks/useRule';
import type {AttachmentRouteParams} from './types';

interface AvatarModalProps extends Pick<AvatarProps, 'avatarID' | 'type'> {
    source: string;
    headerTitle: string;
    originalFileName?: string;
    isLoading: boolean;
    isMissing: boolean;
}

/** The viewer zooms and downloads, so it needs an address also for the pictures that come with the client. */
function getFullSizeAddress(address: string | null | undefined, accountID?: number) {
    const avatar = {avatarSource: address ?? '', accountID};
    const source = getFullSizeAvatar(avatar);
    // A string is passed on through getLiveAddress. Any other source can't be zoomed or downloaded
    // as it is, so getAvatarURL is asked for an address instead, and null or undefined from it
    // becomes an empty string.
    return typeof source === 'string' ? getLiveAddress(source) : (getAvatarURL(avatar) ?? '');
}

/** An avatar in full; a letter stands for those who have no picture. */
function AvatarModal({source, headerTitle, originalFileName, isLoading, isMissing, ...avatar}: AvatarModalProps) {
    const styles = useThemeStyles();
    const download = useDownloadAttachment();
    // Turned on by the viewer's onError. From then on the picture counts as absent: the drawn
    // avatar takes the viewer's place and the download handler goes away with it.
    const [hasFailed, setHasFailed] = useState(false);
    const hasPicture = !!source && !hasFailed;
    // Loading is passed on only while the record is missing, so a refresh of details that are
    // already here doesn't put the modal back into its loading state.
    return (
        <AttachmentModalContainer
            headerTitle={headerTitle}
            isLoading={isLoading && isMissing}
            shouldShowNotFoundPage={isMissing}
            onDownloadAttachment={hasPicture ? () => download({source, file: {name: originalFileName}}) : undefined}
        >
            {(close) =>
                hasPicture ? (
                    <ImageView url={source} fileName={headerTitle} onError={() => setHasFailed(true)} onSwipeDown={close} />
                ) : (
                    <View style={[styles.flex1, styles.alignItemsCenter, styles.justifyContentCenter]}>
                        <Avatar {...avatar} source={source} name={headerTitle} size={CONST.AVATAR_SIZE.X_LARGE} />
                    </View>
                )
            }
        </AttachmentModalContainer>
    );
}

/** The picture that an address names. Anybody can write one, so those from elsewhere don't pass for the person's. */
function getOwnPicture(source: string | undefined): string {
    const picture = String(getValidatedImageSource(source) ?? '');
    // The page's address is the base for both comparisons. An API root written as a bare path
    // therefore resolves to the page's own origin, and the list then holds the same origin twice,
    // which does no harm.
    const here = window.location.href;
    const ownOrigins = [window.location.origin, new URL(getApiRoot(), here).origin];
    // An address that can't be parsed yields an empty origin, which matches neither entry. The
    // caller then gets an empty string and falls back to the stored avatar.
    return picture && ownOrigins.includes(parseURL(picture, here)?.origin ?? '') ? picture : '';
}

export function ProfileAvatarModalContent({params}: {params: AttachmentRouteParams}) {
    // Route values are text. A missing one takes the default id, and text that is no number
    // becomes NaN, so the effect below checks the id before it asks for the profile.
    const accountID = Number(params.accountID ?? CONST.DEFAULT_NUMBER_ID);
    const [details] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST, {selector: (list) => list?.[accountID]}, [accountID]);
    // Undefined until there is metadata for this person, and then isLoadingApp decides. A stored
    // false wins over isLoadingApp, because ?? passes over only null and undefined.
    const [isLoading] = useLodex(LODEXKEYS.PERSONAL_DETAILS_METADATA, {selector: (all) => all?.[accountID]?.isLoading}, [accountID]);
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    useEffect(() => {
        if (isValidAccountIDForRoute(accountID)) {
            openPublicProfilePage(accountID);
        }
    }, [accountID]);
    const consult = useRule();
    // The route's picture goes first if getOwnPicture accepts it, otherwise the stored avatar is
    // used. Whether the page counts as missing depends on the details alone, even when the route
    // brought a picture.
    return (
        <AvatarModal
            source={getOwnPicture(params.source) || consult(() => getFullSizeAddress(details?.avatar, accountID))}
            headerTitle={details ? consult(() => getDisplayNameForParticipant({accountID})) : ''}
            originalFileName={params.originalFileName || details?.originalFileName}
            isLoading={isLoading ?? isLoadingApp}
            isMissing={!details}
            avatarID={accountID}
        />
    );
}

/**
 * The letter in the route lets a workspace be shown whose record isn't in the store: with both
 * policyID and letter given it doesn't count as missing, and the letter serves as its title. With
 * only one of them, the record is required.
 */
export function WorkspaceAvatarModalContent({params: {policyID = '', letter = ''}}: {params: AttachmentRouteParams}) {
    const [policy] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`);
    const [isLoadingApp = false] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const consult = useRule();
    return (
        <AvatarModal
            source={consult(() => getFullSizeAddress(policy?.avatarURL))}
            headerTitle={policy?.name ?? letter}
            originalFileName={policy?.originalFileName ?? policyID}
            isLoading={isLoadingApp}
            isMissing={!policy && !(policyID && letter)}
            avatarID={policyID}
            type={CONST.ICON_TYPE_WORKSPACE}
        />
    );
}

export function ReportAvatarModalContent({params: {reportID = '', policyID}}: {params: AttachmentRouteParams}) {
    const [report] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`);
    // A policyID in the route goes before the one that the report names.
    const [policy] = useLodex(`${LODEXKEYS.DARUZUZION.POLICY}${policyID ?? report?.policyID ?? ''}`);
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const consult = useRule();
    // Only the first icon is used. Without a report the list is empty and icon is undefined, so
    // the id falls back to reportID.
    const [icon] = report ? consult(() => getIcons(report, undefined, policy)) : [];
    // True only if there is an icon, which is why icon.name and icon.source are read below without
    // a check. The report's own avatarUrl still goes before the workspace's picture, and an icon
    // source that isn't a string counts as none.
    const isWorkspace = icon?.type === CONST.ICON_TYPE_WORKSPACE;
    return (
        <AvatarModal
            source={consult(() =>
                getFullSizeAddress(report?.avatarUrl || (isWorkspace && typeof icon.source === 'string' ? icon.source : '')),
            )}
            headerTitle={isWorkspace ? icon.name : report ? consult(() => getReportName(report)) : ''}
            // A picture of its own is not the workspace's, and is called as its address says
            originalFileName={report?.avatarUrl ? undefined : (policy?.originalFileName ?? policy?.id ?? reportID)}
            isLoading={isLoadingApp}
            isMissing={!report}
            avatarID={icon?.id ?? reportID}
            type={icon?.type}
        />
    );
}
