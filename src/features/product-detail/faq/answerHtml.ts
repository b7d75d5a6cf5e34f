/** An answer is HTML or plain text. One that does not begin with the marker becomes a paragraph. */
export const answerHtml = (answer: string, marker: '<' | '<p>') =>
  answer.startsWith(marker) ? answer : `<p>${answer}</p>`;
