/*
 * Provides the Spanish texts for the profile, split into a public and a private section. Each
 * section's subtitle tells the user who can see the data. The private subtitle has the same
 * wording as privateDataMessage in privatePersonalDetails, so a change to that promise belongs in
 * both places.
 */
import type {TranslationTable} from '@src/languages/types';

export const profilePage = {
    avatarUploadFailureMessage: 'Se ha producido un error al subir el avatar. Por favor, inténtalo de nuevo.',
    changePicture: 'Cambiar foto',
    emailAddress: 'Dirección de correo electrónico',
    invalidFileMessage: 'Archivo inválido. Pruebe con una imagen diferente.',
    offline: 'Desconectado',
    online: 'En línea',
    preferredPronouns: 'Pronombres preferidos',
    privateSection: {
        subtitle: 'Estos datos se usan para viajes y pagos. Nunca se muestran en tu perfil público.',
        title: 'Privado',
    },
    profile: 'Perfil',
    profileAvatar: 'Avatar del perfil',
    publicSection: {
        subtitle: 'Estos datos se muestran en tu perfil público. Cualquier persona puede verlos.',
        title: 'Público',
    },
    selectYourPronouns: 'Selecciona tus pronombres',
    selfSelectYourPronoun: 'Escribe tu propio pronombre',
    setMyTimezoneAutomatically: 'Establecer mi zona horaria automáticamente',
    syncing: 'Sincronizando',
    timezone: 'Zona horaria',
} satisfies TranslationTable['profilePage'];
