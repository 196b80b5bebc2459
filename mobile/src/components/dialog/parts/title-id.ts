/** The modal layer is named after its dialog's title. There is only one of both. */
export const dialogTitleId = 'dialog-title'
