import type {ReactNode} from 'react';
import type {FormInputs, OpenFormValues} from '@src/types/lodex/FormInputs';
import type {KnownFormID} from '../Form';

/** The forms that take inputs of any name. */
export type OpenFormID = {[ID in KnownFormID]: OpenFormValues extends FormInputs[ID] ? ID : never}[KnownFormID];

/** What is known so far, by input. */
export type Answers = Readonly<Record<string, unknown>>;

/** What the form of a question gets from its flow. */
export interface QuestionProps {
    formID: OpenFormID;
    values: Answers;
    /** It was opened from the summary: its inputs must not write the draft. */
    isEditing: boolean;
    /** Keeps the question's fields in the draft, and goes on. */
    onSubmit: (answers: Answers) => void;
}

/** One screen of a long flow. */
export interface Question {
    fields: readonly string[];
    /** Names its row in the summary; without it there is none. */
    label?: string;
    /** The answer as the summary shows it; the fields with blanks between them unless it is said. */
    describe?: (values: Answers) => string;
    /** In place of its one row in the summary. */
    getRows?: (values: Answers) => Array<{description: string; title: string}>;
    /** The place of a question that an edit has opened again, and that therefore comes before the summary. */
    getPlaceAfterEdit?: (values: Answers) => number | undefined;
    /** No field is empty, unless it is said. */
    isAnswered?: (values: Answers) => boolean;
    isSkipped?: boolean;
    /** Called, not mounted: hooks belong in the component that it returns. */
    render: (props: QuestionProps) => ReactNode;
}
