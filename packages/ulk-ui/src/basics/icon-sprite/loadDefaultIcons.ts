/** The built-in set, which an app without icons of its own never loads. */
export const loadDefaultIcons = async () => (await import("./defaultIcons.ts")).defaultIcons;
