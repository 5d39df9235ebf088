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
    message?: NextStepFragment[];
}
