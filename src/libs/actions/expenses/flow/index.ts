/** Leads a new expense from step to step, and makes it at the end. */
export * from './createFromDrafts';
export * from './goToNextStep';
export {goToStepBefore} from './goToStepBefore';
export * from './chooseParticipants';
export * from './createAndOpenReport';
export {startTestDriveExpense} from './startTestDriveExpense';
