/** Looks like the gateway's refusal of a call, for mock mappers to throw. */
export class MockHttpError extends Error {
  override name = '';
  config = {};
  isAxiosError = false;
  response;

  constructor(private code: string) {
    super(code);
    this.response = {
      data: { error_code: code },
      status: 400,
      statusText: 'Does not work',
      headers: {},
      config: {},
    };
  }

  toJSON() {
    return { errorCode: this.code };
  }
}
