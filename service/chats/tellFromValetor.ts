import CONST from '@src/constants/CONST';
import type {Books} from '../books';
import type {Fields} from '../store/records';
import {addAction, comment} from './chats';
import {letHear} from './letHear';
import {openValetorChat} from './newcomers';

/** The support agent tells somebody something, also where their inbox has not shown that chat so far. */
export function tellFromValetor(books: Books, accountID: number, html: string, more: Fields = {}) {
    const {world} = books.service;
    const chatID = openValetorChat(world, books.change, accountID);
    letHear(books, chatID, accountID);
    addAction(world, books.change, chatID, comment(world, CONST.ACCOUNT_ID.VALETOR, html, more));
}
