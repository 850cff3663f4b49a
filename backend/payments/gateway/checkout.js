// The checkout's own page: what is paid to whom, and a button for each way in which it can end.
(() => {
  const address = new URL('/jssdk/v1/order', document.querySelector('script[src*="/jssdk/"]').src);

  const endings = [
    ['Failed', 'The bank refuses it'],
    ['Refunded', 'The money comes back'],
    ['WaitingWithBiller', 'The biller has not answered yet'],
    ['Pending', 'The bank takes a minute'],
  ];

  function element(name, text, properties = {}) {
    return Object.assign(document.createElement(name), { textContent: text, ...properties });
  }

  window.loadBillDeskSdk = async ({ flowConfig, merchantLogo, responseHandler }) => {
    const { bdOrderId, authToken } = flowConfig;
    const page = element('main', '');
    const message = element('p', 'Connecting to the bank…', { role: 'status' });
    const close = (status) => responseHandler({ status, response: { orderid: bdOrderId } });
    const leave = element('button', 'Cancel payment', { className: 'plain', onclick: () => close(401) });
    page.append(message, leave);
    document.body.replaceChildren(page);

    const ask = async (outcome) => {
      // Sent as plain text, so that the browser doesn't ask for leave first.
      const reply = await fetch(address, { method: 'POST', body: JSON.stringify({ bdOrderId, authToken, outcome }) });
      if (!reply.ok) throw new Error(String(reply.status));
      return reply.json();
    };

    const finish = async (outcome) => {
      for (const button of page.querySelectorAll('button')) button.disabled = true;
      try {
        await ask(outcome);
        close(200);
      } catch {
        // It may have been paid all the same. The bank takes an order only once, so a second press does no harm.
        for (const button of page.querySelectorAll('button')) button.disabled = false;
        message.textContent = 'The bank does not answer. Please press again.';
        page.prepend(message);
      }
    };

    try {
      const { payee, number, amount, isDone } = await ask();
      if (isDone) return close(200);
      const rupees = `₹${amount.toLocaleString('en-IN')}`;
      page.replaceChildren(
        ...(merchantLogo ? [element('img', '', { src: merchantLogo, alt: 'Vantiro' })] : []),
        element('h1', rupees),
        element('p', payee, { className: 'payee' }),
        element('p', number),
        element('button', `Pay ${rupees}`, { onclick: () => finish('Success') }),
        element('h2', 'This is a test bank. It can also end like this:'),
        ...endings.map(([outcome, text]) =>
          element('button', text, { className: 'other', onclick: () => finish(outcome) }),
        ),
        leave,
      );
    } catch {
      message.textContent = 'The bank can’t be reached. Nothing was paid.';
    }
  };
})();
