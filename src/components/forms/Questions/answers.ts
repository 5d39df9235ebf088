import type {Answers, Question} from './types';

/** An answer as text; the empty one where there is none. */
export function textOf(values: Answers, field: string): string {
    const value = values[field];
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

const describeAnswer = ({describe, fields}: Question, values: Answers) =>
    describe?.(values) ?? fields.map((field) => textOf(values, field)).join(' ');

export const getRows = (question: Question, values: Answers) =>
    question.getRows?.(values) ?? (question.label ? [{description: question.label, title: describeAnswer(question, values)}] : []);

/** The place of the first question that is still open, or else that of the summary. */
export function findOpenQuestion(questions: readonly Question[], values: Answers): number {
    const place = questions.findIndex(
        ({isSkipped, isAnswered, fields}) => !isSkipped && !(isAnswered?.(values) ?? fields.every((field) => !!values[field])),
    );
    return place < 0 ? questions.length : place;
}
