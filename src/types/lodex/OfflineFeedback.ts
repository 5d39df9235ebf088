/** Which change of a record or field the server has not confirmed yet. */
export type PendingAction = 'add' | 'update' | 'delete';

/** Failures by the microsecond timestamp at which they happened; a value is a translation key or a ready text. */
export type Errors = Record<string, string>;

/** Failures of single fields or inputs. */
export type ErrorFields<Field extends string = string> = {[Name in Field]?: Errors | null};

/** Fields whose change the server has not confirmed yet. */
export type PendingFields<Field extends string = string> = {[Name in Field]?: PendingAction | null};

/** The marks that any record may carry while a change of it is on its way, or after it failed. */
export interface OfflineFeedback<Field extends string = string> {
    pendingAction?: PendingAction | null;
    pendingFields?: PendingFields<Field> | null;
    errors?: Errors | null;
    errorFields?: ErrorFields<Field> | null;
}

/** An entry that is kept under its name or code. */
export interface NamedEntry extends OfflineFeedback {
    /** What it was kept under before, the last at the end, while the service has not confirmed the new name. */
    formerKeys?: readonly string[];
}
