import appleLogo from '@phosphor-icons/core/assets/bold/apple-logo-bold.svg?raw';
import facebookLogo from '@phosphor-icons/core/assets/bold/facebook-logo-bold.svg?raw';
import googleLogo from '@phosphor-icons/core/assets/bold/google-logo-bold.svg?raw';
import instagramLogo from '@phosphor-icons/core/assets/bold/instagram-logo-bold.svg?raw';
import linkedinLogo from '@phosphor-icons/core/assets/bold/linkedin-logo-bold.svg?raw';
import microphone from '@phosphor-icons/core/assets/bold/microphone-bold.svg?raw';
import twitterLogo from '@phosphor-icons/core/assets/bold/twitter-logo-bold.svg?raw';
import {createImageFromText} from '@src/assets/createImage';

/** Pictures that only a visitor sees. */
export const pictures = {
    Apple: createImageFromText('Apple', appleLogo),
    Facebook: createImageFromText('Facebook', facebookLogo),
    Google: createImageFromText('Google', googleLogo),
    Instagram: createImageFromText('Instagram', instagramLogo),
    LinkedIn: createImageFromText('LinkedIn', linkedinLogo),
    Podcast: createImageFromText('Podcast', microphone),
    Twitter: createImageFromText('Twitter', twitterLogo),
};
