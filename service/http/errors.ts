/** A refusal in the service's own form: the code is the status times 10,000 plus a number. */
export class ServiceError extends Error {
  readonly body: Record<string, unknown>;

  constructor(
    readonly status: number,
    number: number,
    message: string,
    more: Record<string, unknown> = {},
  ) {
    super(message);
    // A 404 with number 1 gives 4040001. Numbers must stay below 10,000, or they run into the next
    // status. `more` comes last and can replace the members above it.
    this.body = {
      code: status * 10_000 + number,
      title: titles[status] ?? 'Request failed',
      message,
      ...more,
    };
  }
}

/**
 * Read only when an error is constructed, so it may stand below the class.
 */
const titles: Record<number, string> = {
  400: 'Invalid request',
  401: 'Not signed in',
  403: 'Not allowed',
  404: 'Not found',
  409: 'Conflict',
  429: 'Too many requests',
  503: 'Service unavailable',
};

export const badRequest = (message: string, number = 1) => new ServiceError(400, number, message);
export const notFound = (message: string, number = 1) => new ServiceError(404, number, message);
