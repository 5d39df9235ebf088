/** What a report waits for, and for whom: predicted before the service says it, and worded for the reader. */
export * from './buildNextStep';
export * from './fixedSteps';
export * from './getNextStepHtml';
export * from './getSubmitObstacle';
export * from './parseMessage';
