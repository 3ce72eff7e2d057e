export interface TokenRefresher {}
