/** Rows for lists of people and chats. */
export * from './alternateText';
export * from './createOption';
export * from './filtering';
export * from './findRowsByName';
export * from './heap';
export * from './inviteOptions';
export * from './lastMessage';
export * from './latestActions';
export * from './lists';
export * from './matching';
export * from './ordering';
export * from './participantOptions';
export * from './toPersonRow';
export type {OptionData, OptionList, OptionSet} from './types';
export * from './validOptions';
export * from './getManagerQuillbyParticipant';
