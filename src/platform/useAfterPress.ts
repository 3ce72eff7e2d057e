/**
 * Gives a way to do something once the tap that is under way has reached its target; a phone's controls keep theirs
 * anyway. A hook, since it has to be there before the tap: modules run when they are first used.
 */
export const useAfterPress = () => (act: () => void) => act();
