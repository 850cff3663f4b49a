export const AccessKey = () => null;
