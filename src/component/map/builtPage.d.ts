/** Made from the folder `page` each time the bundler starts: tools/mapPage.cjs. */
export const script: string;
export const styles: string;
