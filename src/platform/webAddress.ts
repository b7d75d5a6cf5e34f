export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);
