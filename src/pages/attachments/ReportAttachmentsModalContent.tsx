/*
 * Shows one attachment and lets the user leaf through the others from the same place. The route
 * alone supplies the first one, so there is something to show before the list has it. On each
 * render Viewer looks up the shown attachment in the list gathered from the store. It keeps the
 * attachment itself in state and not an index, so the list may grow, shrink or change its order
 * around it.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {AttachmentCarousel, useCarouselArrows} from '@src/components/media/AttachmentCarousel';
import {AttachmentModalContainer, useDownloadAttachment} from '@src/components/media/AttachmentModal';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {SearchHashContext, SearchScopeProvider} from '@src/hooks/search/SearchScope';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {extractAttachments} from '@src/libs/files/extractAttachments';
import type {Attachment} from '@src/libs/files/extractAttachments';
import {isLocalFileSource} from '@src/libs/files/FileUtils';
import {isArchivedReport} from '@src/libs/reports/ReportUtils';
import {useRule} from '@src/hooks/useRule';
import type {AttachmentRouteParams} from './types';

const {REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const TYPES = Object.values(CONST.ATTACHMENT_TYPE);

/** Everything that can be looked at in the same place as the file that the address names. */
function useAttachments({reportID = '', accountID, type}: AttachmentRouteParams): Attachment[] {
    const [report] = useLodex(`${REPORT}${reportID}`);
    const {parentReportID = '', parentReportActionID = ''} = report ?? {};
    const [reportActions] = useLodex(`${REPORT_ACTIONS}${reportID}`, {canEvict: false});
    // The selector picks the single action that this report hangs from. Its id is listed as a
    // dependency because it is known only after the report has been read.
    const [parentReportAction] = useLodex(
        `${REPORT_ACTIONS}${parentReportID}`,
        {selector: (actions) => actions?.[parentReportActionID], canEvict: false, allowDynamicKey: true},
        [parentReportActionID],
    );
    const [isReportArchived = false] = useLodex(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {selector: isArchivedReport});
    const consult = useRule();
    // Comes after the hooks because React needs the same hooks to run in the same order on every
    // render.
    if (!reportID) {
        return [];
    }
    // The route can hold any text here. A missing or unknown type is treated as that of a report.
    const place = TYPES.find((known) => known === type) ?? CONST.ATTACHMENT_TYPE.REPORT;
    const {privateNotes} = report ?? {};
    return consult(() => extractAttachments(place, {privateNotes, accountID, parentReportAction, reportActions, report, isReportArchived}));
}

/**
 * Route values are text, so the flag is compared with 'true'. A missing value and 'false' both
 * give false.
 */
function fromParams({source = '', attachmentID, isAuthTokenRequired, originalFileName, attachmentLink}: AttachmentRouteParams): Attachment {
    return {
        source,
        attachmentID,
        isAuthTokenRequired: isAuthTokenRequired === 'true',
        file: {name: originalFileName},
        attachmentLink,
    };
}

function Viewer({params}: {params: AttachmentRouteParams}) {
    const styles = useThemeStyles();
    const arrows = useCarouselArrows();
    const found = useAttachments(params);
    const [shown, setShown] = useState<Attachment>(() => fromParams(params));

    // The place of a file changes when others come in, and its address when it has been uploaded
    const byID = shown.attachmentID ? found.findIndex(({attachmentID}) => attachmentID === shown.attachmentID) : -1;
    // The id is tried first. The address helps when there is no id, or when no entry in the list
    // has it.
    const foundAt = byID === -1 ? found.findIndex(({source}) => source === shown.source) : byID;
    // The index at which the shown attachment was last found. Undefined means that the list has
    // never held it.
    const [lastPlace, setLastPlace] = useState<number>();
    // React allows setting state during render and renders again at once. The comparison with
    // lastPlace ends this after one more pass, because by then the two are equal.
    if (foundAt !== -1 && foundAt !== lastPlace) {
        setLastPlace(foundAt);
    }
    // One that was deleted meanwhile stays between its neighbours until the user goes on
    const isGone = foundAt === -1;
    // Suppose the list is A, B, C and B is shown at index 1. When B is deleted the list is A, C,
    // so page stays 1 and B is put back between them. Moving on to index 2 shows C, and B drops
    // out. The minimum matters when the end of the list goes: the highest index allowed is the
    // slot just after the last entry.
    const page = isGone ? Math.min(lastPlace ?? 0, found.length) : foundAt;
    // An attachment that was never in the list stands alone, with page at 0. toSpliced returns a
    // copy, so found itself stays as it was.
    const withShown = lastPlace === undefined ? [shown] : found.toSpliced(page, 0, shown);
    const attachments = isGone ? withShown : found;
    const attachment = attachments[page];
    const {source = '', file, isAuthTokenRequired, attachmentLink} = attachment ?? {};
    const download = useDownloadAttachment({isAuthTokenRequired, type: params.type});

    // Files with a local source get no download handler. An index outside the list leaves the
    // shown attachment as it is.
    return (
        <AttachmentModalContainer
            headerTitle={file?.name ?? ''}
            subtitle={attachments.length > 1 ? `${page + 1} / ${attachments.length}` : undefined}
            shouldShowNotFoundPage={!source}
            onDownloadAttachment={isLocalFileSource(source) ? undefined : () => download({source, file})}
        >
            {(close) => (
                <>
                    <AttachmentCarousel
                        attachments={attachments}
                        page={page}
                        setPage={(next) => setShown(attachments[next] ?? shown)}
                        shouldShowArrows={arrows.shouldShowArrows}
                        setShouldShowArrows={arrows.setShouldShowArrows}
                        autoHideArrows={arrows.autoHideArrows}
                        cancelAutoHideArrow={arrows.cancelAutoHideArrows}
                        onSwipeDown={close}
                    />
                    {!!attachmentLink && (
                        <View style={[styles.alignItemsCenter, styles.ph5, styles.pv3]}>
                            <TextLink href={attachmentLink} numberOfLines={1}>
                                {attachmentLink}
                            </TextLink>
                        </View>
                    )}
                </>
            )}
        </AttachmentModalContainer>
    );
}

/** The pictures and films of a chat, beginning with the one that was pressed. From a search, those among its results. */
export function ReportAttachmentsModalContent({params}: {params: AttachmentRouteParams}) {
    // A missing hashKey becomes NaN, which the fallback turns into undefined. The text '0' ends as
    // undefined too.
    return (
        <SearchHashContext value={{currentSearchHash: Number(params.hashKey) || undefined}}>
            <SearchScopeProvider isOnSearch={params.type === CONST.ATTACHMENT_TYPE.SEARCH}>
                <Viewer params={params} />
            </SearchScopeProvider>
        </SearchHashContext>
    );
}
