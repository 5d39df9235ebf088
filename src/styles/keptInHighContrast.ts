/** For what can only be seen by its fill, such as a switch or a dot: where the system sets its own colours, it drops all others. */
export const keptInHighContrast = {forcedColorAdjust: 'none'} as const;
