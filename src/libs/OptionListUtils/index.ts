/** Rows for lists of people and chats. */
export * from './lastMessage';
export type {OptionData} from './types';
