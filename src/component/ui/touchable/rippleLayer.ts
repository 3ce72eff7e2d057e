// On the phone the ripple is part of the background already.
export {};
