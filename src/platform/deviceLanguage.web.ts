/** The language that the browser's user prefers, such as "cs". */
export const getDeviceLanguage = () => navigator.language?.split('-', 1)[0];
