/** "jabodetabek" and "JABODETABEK" are both shown as "Jabodetabek". */
export const capitalise = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
