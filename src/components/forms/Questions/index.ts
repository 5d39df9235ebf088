export {textOf} from './answers';
export {askAddress, askBirthday, askChoice, askName, askText} from './ask';
export {QuestionFlow} from './QuestionFlow';
export type {QuestionFlowProps} from './QuestionFlow';
export {SecureNote} from './SecureNote';
export type {Answers, OpenFormID, Question, QuestionProps} from './types';
export {YesNoStep} from './YesNoStep';
