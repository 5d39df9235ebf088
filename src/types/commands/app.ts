import type {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import type {JSONText, None} from './texts';

/** What concerns the client as a whole: its start, its realtime line, its first steps, and travel. */
export interface AppCommands {
    [WRITE_COMMANDS.OPEN_APP]: None;
    [WRITE_COMMANDS.RECONNECT_APP]: {updateIDFrom?: number};
    [SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_LODEX_MESSAGES]: {updateIDFrom: number; updateIDTo?: number};
    [SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER]: {socket_id: string; channel_name: string};
    [WRITE_COMMANDS.PUSHER_PING]: {pingID: string; pingTimestamp: number};
    [READ_COMMANDS.SEND_PERFORMANCE_TIMING]: {name: string; value: number; platform: string; version: string};
    [READ_COMMANDS.GRAPHITE]: {type: string; statName: string; value: number};
    [SIDE_EFFECT_REQUEST_COMMANDS.OPEN_OLD_DECK_LINK]: None;
    [WRITE_COMMANDS.OPEN_SIDE_PANEL]: None;
    [WRITE_COMMANDS.CLOSE_SIDE_PANEL]: None;

    [WRITE_COMMANDS.COMPLETE_GUIDED_SETUP]: {
        engagementChoice: string;
        firstName: string;
        lastName: string;
        actorAccountID: number;
        guidedSetupData: JSONText;
        paymentSelected?: string;
        companySize?: string;
        userReportedIntegration?: string;
        policyID?: string;
        selfDMReportID?: string;
        selfDMCreatedReportActionID?: string;
    };
    [SIDE_EFFECT_REQUEST_COMMANDS.COMPLETE_HYBRID_APP_ONBOARDING]: None;
    [SIDE_EFFECT_REQUEST_COMMANDS.VERIFY_TEST_DRIVE_RECIPIENT]: {email: string};
    [WRITE_COMMANDS.SELF_TOUR_VIEWED]: None;
    [READ_COMMANDS.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE]: {reportID: string};
    [WRITE_COMMANDS.SEND_SCHEDULE_CALL_NUDGE]: {accountID: number; reportID: string};

    [WRITE_COMMANDS.TRAVEL_SIGNUP_REQUEST]: None;
    [SIDE_EFFECT_REQUEST_COMMANDS.ACCEPT_SPOTNANA_TERMS]: {domain: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.GENERATE_SPOTNANA_TOKEN]: {policyID: string};
}
