/** The same request with its response brought into another form. */
export const mapAnswer = <From, To, Handle>(
  [answer, handle]: [Promise<From>, Handle],
  change: (answer: From) => To | Promise<To>,
): [Promise<To>, Handle] => [answer.then(change), handle];
