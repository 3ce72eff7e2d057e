export interface ApiFacade {}
