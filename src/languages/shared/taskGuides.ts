import CONST from '@src/constants/CONST';

/** A task description: why, what to do step by step, and where to go next. */
export function guide(lead: string, steps: string[], closing: string) {
    return [lead, '', ...steps.map((step, index) => `${index + 1}. ${step}`), '', closing].join('\n');
}

export function video(title: string, fileName: string) {
    return `![${title}](${CONST.CLOUDFRONT_URL}/videos/${fileName})`;
}

export function accountingVideoPath(integrationName: string) {
    const paths: Partial<Record<string, string>> = CONST.connectionsVideoPaths;
    return paths[integrationName];
}
