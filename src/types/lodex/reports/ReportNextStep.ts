import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export interface NextStepFragment {
    text: string;
    /** The HTML tag to wrap the text in. */
    type?: string;
    /** The whole value that the text stands for, such as an e-mail address. */
    clickToCopyText?: string;
}

/** Who has to do what before a money report gets on. */
export interface ReportNextStep {
    type?: string;
    icon?: ValueOf<typeof CONST.NEXT_STEP.ICONS>;
    /** The sentence in pieces, or else the key of one that the client words in its own language. */
    message?: NextStepFragment[];
    messageKey?: ValueOf<typeof CONST.NEXT_STEP.MESSAGE_KEY>;
    /** Whom the keyed sentence is about; absent for whichever admin gets to it. */
    actorAccountID?: number | null;
    eta?: {etaKey?: ValueOf<typeof CONST.NEXT_STEP.ETA_KEY> | null; dateTime?: string | null} | null;
}
