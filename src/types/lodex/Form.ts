import type LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ValueOf} from '@src/types/utils/ValueOf';
import type {ErrorFields, Errors} from './OfflineFeedback';

type FormKey = ValueOf<typeof LODEXKEYS.FORMS>;

export type FormDraftID = Extract<FormKey, `${string}Draft`>;
export type FormID = Exclude<FormKey, FormDraftID>;

/** What the server said to a form, and whether it is being asked. */
export interface FormState {
    isLoading?: boolean;
    /** Of the form as a whole; the newest one shows. */
    errors?: Errors | null;
    /** What the server says when all went well. */
    success?: string;
    /** By input. */
    errorFields?: ErrorFields | null;
}

/** What has been typed into a form, by input. */
export type FormValues = Record<string, unknown>;
