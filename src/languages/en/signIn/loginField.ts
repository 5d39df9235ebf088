export const loginField = {
    emailHasNotBeenValidated: "The email hasn't been validated. Click the button to resend the validation link via email.",
    numberHasNotBeenValidated: "The number hasn't been validated. Click the button to resend the validation link via text.",
};
