let isStopped = false;

/** Until the page reloads: cleared stores stay empty, whatever still runs. */
export const stopStoring = () => {
  isStopped = true;
};

export const isStoringStopped = () => isStopped;
