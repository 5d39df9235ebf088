import {drawToFile} from '@src/libs/files/FileUtils';
import {FontUtils} from '@src/styles/FontUtils';
import type {letterAvatars} from '@src/styles/letterAvatars';

export type LetterColors = (typeof letterAvatars)[number];

const SIDE = 512;

/** Names an avatar after its colours and its letter, as in "letter-avatar-#003C73-#B0D9FF-I". */
export const getLetterAvatarID = ({backgroundColor, fillColor}: LetterColors, letter: string) =>
    `letter-avatar-${backgroundColor.toUpperCase()}-${fillColor.toUpperCase()}-${letter}`;

/** A letter on a coloured circle as a picture, which every client can show. */
export async function drawLetterAvatar(colors: LetterColors, letter: string) {
    const canvas = document.createElement('canvas');
    canvas.width = SIDE;
    canvas.height = SIDE;
    const context = canvas.getContext('2d');
    if (!context) {
        throw new Error('Could not get canvas context');
    }
    const {fontFamily, fontWeight} = FontUtils.fontFamily.single.TLV_NEW_KANSAS_MEDIUM;
    context.font = `${fontWeight} ${Math.round(SIDE * 0.48)}px "${fontFamily}"`;
    await document.fonts.load(context.font, letter);

    context.fillStyle = colors.backgroundColor;
    context.beginPath();
    context.arc(SIDE / 2, SIDE / 2, SIDE / 2, 0, 2 * Math.PI);
    context.fill();
    context.fillStyle = colors.fillColor;
    context.textAlign = 'center';
    const {actualBoundingBoxAscent, actualBoundingBoxDescent} = context.measureText(letter);
    context.fillText(letter, SIDE / 2, (SIDE + actualBoundingBoxAscent - actualBoundingBoxDescent) / 2);
    return drawToFile(canvas, `${getLetterAvatarID(colors, letter)}.png`, 'image/png');
}
