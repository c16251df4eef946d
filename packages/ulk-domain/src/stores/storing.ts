let isStopped = false;

/** Until the page is loaded anew: what was emptied stays empty, whatever still runs. */
export const stopStoring = () => {
  isStopped = true;
};

export const isStoringStopped = () => isStopped;
