import CONST from '@src/constants/CONST';
import type {Books} from '../books';
import type {Fields} from '../store/records';
import {addAction, comment} from './chats';
import {letHear} from './letHear';
import {valetorChatOf} from './newcomers';

/** The support agent tells somebody what they wait for, also where their inbox has not shown that chat so far. Gives the chat, if there is one. */
export function tellFromValetor(books: Books, accountID: number, html: string, more: Fields = {}): string | undefined {
    const {world} = books.service;
    const chatID = valetorChatOf(world, accountID);
    if (chatID) {
        letHear(books, chatID, accountID);
        addAction(world, books.change, chatID, comment(world, CONST.ACCOUNT_ID.VALETOR, html, more));
    }
    return chatID;
}
