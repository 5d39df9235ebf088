/*
 * Draws a room mention as a link, as styled text or as bare text, depending on the workspace and
 * on whether a report id is found. The id comes from the reportid attribute or else from a search
 * by name among the reports of the current chat's workspace. If neither gives one, an effect asks
 * the server through findMentionedRoom.
 */
import {use, useEffect} from 'react';
import type {MouseEvent} from 'react';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {findMentionedRoom} from '@src/libs/actions/reports/ReportChatActions/searchInServer';
import {useCurrentReportID} from '@src/hooks/reports/useCurrentReportID';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {isSearchTopmostFullScreenRoute} from '@src/libs/Navigation/helpers/routeNames';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReportsOfPolicy, isChatRoom} from '@src/libs/reports/ReportUtils';
import {toCSS} from '@src/styles';
import {useRule} from '@src/hooks/useRule';
import {MentionReportContext} from '../context';
import {getNodeText} from '../parse';
import type {TagProps} from '../types';
import {useMentionStyle} from '../useMentionStyle';

const {REPORT} = LODEXKEYS.DARUZUZION;

/**
 * The mark has to go first, because ^# matches only a # at the very start. A single # is removed,
 * so "##team" becomes "#team".
 */
const removeLeadingLTRAndHash = (text: string) => text.replace(CONST.UNICODE.LTR, '').replace(/^#/, '');

/** A room's name in a message. It leads there from the chats of the same workspace. */
export function MentionReportRenderer({node}: TagProps) {
    const styles = useThemeStyles();
    const context = use(MentionReportContext);
    const openReportID = useCurrentReportID();
    // An empty id from the context also falls back to the open report, which ?? would not do.
    const currentReportID = context.currentReportID || openReportID;
    const [policyID] = useLodex(`${REPORT}${currentReportID}`, {selector: (report) => report?.policyID});
    const isInWorkspace = !!policyID && policyID !== CONST.POLICY.ID_FAKE;

    const {reportid: namedReportID} = node.attribs;
    const writtenName = removeLeadingLTRAndHash(getNodeText(node));
    const consult = useRule();
    // Both names are trimmed the same way before they are compared, so a room stored as "#team"
    // matches a written "team". Letter case counts, and of several rooms with one name the last in
    // the list is taken.
    const namedRoom = (name: string) =>
        isInWorkspace
            ? consult(() => getReportsOfPolicy(policyID)).findLast(
                  (room) => isChatRoom(room) && removeLeadingLTRAndHash(room.reportName ?? '') === name,
              )
            : undefined;
    const reportID = namedReportID || namedRoom(writtenName)?.reportID;
    const {isOffline} = useNetwork();
    // As a dependency of the effect, this starts the search when the network returns or the
    // workspace becomes known, and a room that has been found prevents another one.
    const canBeFound = isInWorkspace && !!writtenName && !reportID && !isOffline;
    useEffect(() => {
        if (canBeFound) {
            findMentionedRoom(writtenName, policyID);
        }
    }, [canBeFound, writtenName, policyID]);
    // Without an id the key is undefined rather than a bare prefix that names no report.
    const [reportName] = useLodex(reportID ? `${REPORT}${reportID}` : undefined, {selector: (report) => report?.reportName});
    const mentionStyle = useMentionStyle(!!reportID && reportID === currentReportID);
    if (!namedReportID && !writtenName) {
        return null;
    }

    // With an id the stored name replaces the written one, so a renamed room shows its present
    // name. Until that name is known the id stands in: reportid 123 reads #123.
    const name = namedReportID ? removeLeadingLTRAndHash(reportName ?? namedReportID) : writtenName;
    // Outside a workspace the mention is bare text even if its id is known. Inside one,
    // exactlyMatch decides whether an unresolved name is bare too or gets the mention style
    // without a link.
    if (!isInWorkspace || (context.exactlyMatch && !reportID)) {
        return `#${name}`;
    }
    if (!reportID) {
        return <span style={toCSS(mentionStyle)}>{`#${name}`}</span>;
    }
    const open = (event: MouseEvent<HTMLElement>) => {
        event.preventDefault();
        event.stopPropagation();
        // From the search screen the report opens on the search route, with the present route as
        // backTo, so that the way back leads there.
        Navigation.navigate(
            isSearchTopmostFullScreenRoute()
                ? ROUTES.SEARCH_REPORT.getRoute({reportID, backTo: Navigation.getActiveRoute()})
                : ROUTES.REPORT_WITH_ID.getRoute(reportID),
        );
    };
    return (
        <a
            data-testid="mention-report"
            href={`/${ROUTES.REPORT_WITH_ID.getRoute(reportID)}`}
            style={toCSS([styles.link, styles.breakWord, mentionStyle])}
            onClick={open}
        >
            {`#${name}`}
        </a>
    );
}
