import {isEqual} from 'es-toolkit';
import {useState, useSyncExternalStore} from 'react';
import {haveChanged, noteReads, repeatReads} from '@commonkit/Sources';
import type {Reader, Reads, Source} from '@commonkit/Sources';

type Rule = () => unknown;
type Consult = <Answer>(rule: () => Answer) => Answer;

interface Question {
    answer: unknown;
    reads: Reads;
}

/** What one component or hook asks while it is drawn. `consult` stays the same function as long as all answers do. */
class Questions implements Reader {
    isOutdated = false;
    onChange: (() => void) | undefined;
    private consult = this.createConsult();
    private questions = new Map<Rule, Question>();
    /** Those of the `consult` before. Whoever asks the same again is given the same answer. */
    private earlier = new Map<Rule, Question>();
    /** How many questions one drawing asks. */
    private usual = 0;
    private readonly watched = new Set<Source>();

    readonly subscribe = (onChange: () => void) => {
        this.onChange = onChange;
        this.questions.forEach(({reads}) => this.watch(reads));
        // Something may have changed since it was drawn; React looks again after this.
        this.isOutdated = true;
        return () => {
            this.onChange = undefined;
            this.unwatch();
        };
    };

    readonly getConsult = (): Consult => {
        this.usual ||= this.questions.size;
        // With each change of its arguments a rule is another question, and the old ones would gather.
        let mustAskAnew = this.questions.size > 2 * this.usual + 50;
        if (this.isOutdated || !this.onChange) {
            this.isOutdated = false;
            for (const [rule, question] of this.questions) {
                mustAskAnew = !this.keepsAnswer(rule, question) || mustAskAnew;
            }
        }
        if (mustAskAnew) {
            this.earlier = this.questions;
            this.questions = new Map();
            this.usual = 0;
            this.unwatch();
            this.consult = this.createConsult();
        }
        return this.consult;
    };

    /** Another function each time, so that the compiler has everything asked anew that was asked with the one before. */
    private createConsult(): Consult {
        return <Answer>(rule: () => Answer) => {
            const known = this.questions.get(rule) ?? this.earlier.get(rule);
            const isCurrent = !!known && !haveChanged(known.reads);
            const question = isCurrent ? known : this.ask(rule);
            if (isCurrent) {
                repeatReads(known.reads);
            }
            this.questions.set(rule, question);
            this.watch(question.reads);
            return question.answer as Answer;
        };
    }

    private ask(rule: Rule): Question {
        const {result, reads} = noteReads(rule);
        return {answer: result, reads};
    }

    /** Asks again where something has changed. An equal answer stays the same object. */
    private keepsAnswer(rule: Rule, question: Question): boolean {
        if (!haveChanged(question.reads)) {
            return true;
        }
        try {
            const {answer, reads} = this.ask(rule);
            question.reads = reads;
            this.watch(reads);
            if (isEqual(answer, question.answer)) {
                return true;
            }
            question.answer = answer;
        } catch {
            // It may be about a record that is gone, and not asked any more. If it is, it fails where React sees it.
        }
        return false;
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
 * Unlike hooks, `consult` may be called after a return, in a condition, and for each row. Handlers and effects call rules directly.
 */
export function useRule(): Consult {
    'use no memo';
    const [questions] = useState(() => new Questions());
    return useSyncExternalStore(questions.subscribe, questions.getConsult);
}
