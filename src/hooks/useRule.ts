import {isEqual} from 'es-toolkit';
import {useState, useSyncExternalStore} from 'react';
import {addReads, haveChanged, noteReads} from '@commonkit/Sources';
import type {Reader, Reads, Source} from '@commonkit/Sources';

type Consult = <Answer>(rule: () => Answer) => Answer;

interface Question {
    rule: () => unknown;
    answer: unknown;
    reads: Reads;
}

/** Older questions, most of which nobody asks any more, are not asked again: any change of what they read counts as another answer. */
const MOST_QUESTIONS = 50;

/** What one part of a screen has asked. `consult` stays the same function as long as all answers do. */
class Questions implements Reader {
    isOutdated = false;
    onChange: (() => void) | undefined;
    private consult = this.createConsult();
    private questions: Question[] = [];
    private readonly olderReads: Reads = new Map();
    private readonly watched = new Set<Source>();

    readonly subscribe = (onChange: () => void) => {
        this.onChange = onChange;
        this.watch(this.olderReads);
        this.questions.forEach(({reads}) => this.watch(reads));
        // Something may have changed since it was drawn; React looks again after this.
        this.isOutdated = true;
        return () => {
            this.onChange = undefined;
            this.unwatch();
        };
    };

    readonly getConsult = (): Consult => {
        if (this.isOutdated || !this.onChange) {
            this.isOutdated = false;
            if (haveChanged(this.olderReads) || !this.questions.every((question) => this.isAnswerSame(question))) {
                this.questions = [];
                this.olderReads.clear();
                this.unwatch();
                this.consult = this.createConsult();
            }
        }
        return this.consult;
    };

    /** Another function each time, so that the compiler has everything asked anew that was asked with the one before. */
    private createConsult(): Consult {
        return (rule) => {
            const {result, reads} = noteReads(rule);
            if (reads.size > 0) {
                this.watch(reads);
                this.questions.push({rule, answer: result, reads});
            }
            const oldest = this.questions.length > MOST_QUESTIONS && this.questions.shift();
            if (oldest) {
                addReads(this.olderReads, oldest.reads);
            }
            return result;
        };
    }

    private isAnswerSame(question: Question): boolean {
        if (!haveChanged(question.reads)) {
            return true;
        }
        try {
            const {result, reads} = noteReads(question.rule);
            question.reads = reads;
            this.watch(reads);
            return isEqual(result, question.answer);
        } catch {
            // It may be about a record that is gone, and not asked any more.
            return false;
        }
    }

    private watch(reads: Reads) {
        if (this.onChange) {
            for (const source of reads.keys()) {
                source.readers.add(this);
                this.watched.add(source);
            }
        }
    }

    private unwatch() {
        this.watched.forEach(({readers}) => readers.delete(this));
        this.watched.clear();
    }
}

/**
 * Asks rules while a screen is drawn. Rules look up people, workspaces or the language by themselves, and the caller is redrawn when that
 * changes an answer:
 *
 *     const consult = useRule();
 *     const name = consult(() => getReportName(report));
 *
 * Unlike hooks, `consult` may be called after a return, in a condition, and for each row. What is no rule, such as a handler, needs none.
 */
export function useRule(): Consult {
    'use no memo';
    const [questions] = useState(() => new Questions());
    return useSyncExternalStore(questions.subscribe, questions.getConsult);
}
