import {expensesOf, type Books} from '../../../books';
import type {World} from '../../../store/World';

/** What is not approved by itself any more, since somebody objected to it or an audit has picked it. No client can read these notes. */

const noteOf = (id: string) => `review_${id}`;
const isKept = (world: World, id: string) => world.vault.read('service', noteOf(id)) === true;

/** Wherever the expense goes from here, somebody looks at it. */
export const keepExpenseForReview = ({change}: Books, transactionID: string) => change.note(noteOf(transactionID), true);

/** Also for what comes onto the report later. */
export function keepReportForReview(books: Books, reportID: string) {
    books.change.note(noteOf(reportID), true);
    for (const {transactionID} of expensesOf(books.service.world, reportID)) {
        keepExpenseForReview(books, transactionID);
    }
}

/** An expense that takes the place of another, or is a part of it, is looked at like that one. */
export function inheritReview(books: Books, fromTransactionID: string, toTransactionID: string) {
    if (isKept(books.service.world, fromTransactionID)) {
        keepExpenseForReview(books, toTransactionID);
    }
}

export const needsReview = (world: World, reportID: string) =>
    isKept(world, reportID) || expensesOf(world, reportID).some(({transactionID}) => isKept(world, transactionID));
