export function getGeneralUrl(baseUrl: string) {
  return {
    preOrder: `${baseUrl}/pre-order`,
    help: `${baseUrl}/help`,
    about: `${baseUrl}/about`,
    contact: `${baseUrl}/contact`,
    terms: `${baseUrl}/terms`,
    whatsNew: `${baseUrl}/whats-new`,
    justArrived: `${baseUrl}/just-arrived`,
  };
}
