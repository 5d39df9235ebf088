/** The way of an expense report from its submitter through its approvers, and back. */
export * from './approving';
export * from './submitting';
