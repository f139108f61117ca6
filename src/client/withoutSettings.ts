import axios from 'axios';

/**
 * A failure as it may leave the client. A failed request carries its settings, and with them tokens, passwords and
 * addresses; reports get its message, code and reply only.
 */
export function withoutSettings(error: unknown) {
  if (!axios.isAxiosError(error)) return error;
  const { message, code, response } = error;
  return {
    message,
    code,
    response: response && { status: response.status, headers: { ...response.headers }, data: response.data },
  };
}
