/**
 * Supplies the document screens' English text, reached as common.myDocuments once merged, with
 * nested groups separating each dialog, toast and form. Slots in double braces are filled by name
 * at lookup, so a renamed slot must change at its callers too; the dash in {{- documentType}} is
 * i18next syntax for inserting the value without HTML escaping. In editFolder.deleteDialog,
 * contentFromMyLoadDetails opens with two line breaks because it reads as a continuation of
 * content, while loadFolderContent is a full message by itself. The 10Mb limit and the 'Unsorted'
 * folder name are plain text and don't follow any setting.
 */
export const myDocuments = {
  addNewDocument: 'Add new document',
  select: 'Select',
  editFolderName: 'Edit folder name',
  deleteFolder: 'Delete folder',
  title: 'My documents',
  viewLoadDetails: 'View load details',
  noDocuments: 'No documents',
  tryAgain: 'Try again',
  sortBy: 'Sort by',
  uploaded: 'Uploaded',
  folder: 'Folder',
  type: 'Type',
  date: 'Date',
  filterByFolder: 'Filter by folder',
  addDocument: 'Add document',
  attachToSendDocument: 'Attach to send',
  byDate: 'By date',
  alphabetical: 'Alphabetical',
  byFolder: 'By folder',
  byType: 'By type',
  downloading: 'Downloading',
  removeAttachment: 'Remove attachment',
  sent: 'Sent',
  viewDocument: 'View document',
  emptyDocument: {
    title: 'Documents',
    subTitle: 'Start adding documents to see files here',
  },
  selectFolder: {
    title: 'Folders',
    sort: {
      title: 'Sort by',
      name: 'Alphabetical',
      lastAccessedOn: 'Date',
      hasLoad: 'Source',
    },
  },
  createFolder: {
    title: 'Create new folder',
    description: 'Use common naming convention when creating folders to easily browse.',
    placeholder: 'Folder name',
    response: {
      alreadyExists: {
        title: 'Folder already exists',
        message: 'A folder with this name already exists. Please enter another name.',
      },
      success: 'New folder created',
      genericError: 'Error creating new folder',
    },
  },
  editFolder: {
    title: 'Edit folder',
    toast: {
      success: 'Folder name was updated successfully',
      error: 'Error updating folder name',
      successDelete: 'Folder was deleted successfully',
      errorDelete: 'Error deleting folder',
    },
    deleteDialog: {
      title: 'Delete folder',
      content:
        "Are you sure you want to delete this folder?\n\nAny documents in this folder will be moved to the 'Unsorted' folder.",
      contentFromMyLoadDetails:
        '\n\nIf this folder is deleted, you may no longer be able to view Load details.',
      loadFolderContent:
        "Are you sure you want to delete this load folder?\n\nAny documents in this folder will be moved to the 'Unsorted' folder.",
    },
    error: {
      title: 'Unable to edit folder',
      message: 'There was an error editing this folder. Please try again.',
    },
  },
  renameDoc: {
    rename: 'Rename',
    description: 'Use common naming conventions when renaming files to easily browse.',
    accessibilityButton: 'Rename file button',
    newName: 'New name',
    toast: {
      success: 'File name successfully changed',
      error: 'Error renaming file',
    },
  },
  updateFolder: {
    updating: 'Updating...',
    success: 'Document folder updated',
    fail: 'Updating folder was not successful',
  },
  download: {
    success: 'Download document success',
    failure: 'Download document error',
  },
  fileNotSupported: {
    title: 'Preview not available',
    subTitle:
      'The file type ({{extension}}) you are trying to view is no longer supported. \n\n To send, download, or delete this file, click on the ‘more actions’ icon.',
    subTitleDownloadOnly:
      'The file type ({{extension}}) you are trying to view is not supported. Download it to view it in another app.',
  },
  documentError: {
    title: 'Document error',
    subTitle:
      'Preview is not available, the document is corrupted. \n\n To send, download, or delete this file, click on the ‘more actions’ icon.',
  },
  documentTypes: {
    certificateOfInsurance: 'Certificate of insurance',
    w9: 'W9',
  },
  addBottomSheet: {
    newDocument: 'New document',
    scanDocument: 'Scan document',
    uploadPhoto: 'Upload photo',
    uploadFile: 'Upload file',
  },
  documentActionSheet: {
    title: 'Document type: {{- documentType}}',
    send: 'Send',
    select: 'Select',
    view: 'View',
    rename: 'Rename',
    changeFolder: 'Change folder',
    changeType: 'Change type',
    download: 'Download',
    delete: 'Delete',
  },
  documentCapture: {
    title: 'New document',
    errorOnSave: 'The file could not be saved. Please try again.',
    saveInProgress: 'Generating your document, please wait.',
    backPopup: {
      title: 'Save',
      message: 'Your document is not saved. Would you like to save this document?',
    },
    deletePopup: {
      title: 'Delete',
      message: 'Are you sure you want to delete the selected files?',
    },
  },
  toast: {
    deleteSuccess: 'Document deleted',
    deleteError: 'Error in deleting document',
    filePickerError: 'Something went wrong with the file picker',
    fileTooBigError: 'File must be less than 10Mb',
  },
  deleteDialog: {
    title: 'Delete document',
    content: 'Are you sure you want to delete this document?',
  },
  viewTypeOptions: {
    folders: 'Folders',
    dates: 'Dates',
    types: 'Types',
  },
  error: {
    sendDocuments: 'Unable to send documents',
    sendDocumentSubtitle: 'There was an error sending your documents. Please try again.',
    createDocument: 'Unable to create document',
    createDocumentSubtitle: 'There was an error creating your document. Please try again.',
    invalidCharactersDocumentSubtitle:
      'The name contains characters that are not accepted. Please use letters and numbers only.',
    renameDocument: 'Unable to rename document',
    renameDocumentSubtitle: 'There was an error renaming your document. Please try again.',
    downloadDocument: 'Unable to download document',
    downloadDocumentSubtitle: 'There was an error downloading your document. Please try again.',
    invalidImageTypePopUpTitle: 'Invalid file type',
    invalidImageTypePopUpContent:
      'The file you have selected failed to upload. Please try again or choose another file.',
    couldNotRetrievePhoto: 'Sorry, there was an error receiving your selected photo.',
  },
  createDocument: {
    newDocument: 'New document',
    title: 'To create a document, enter a name, choose a desired folder, and file type.',
    buttonTitle: 'Create document',
    types: 'Types',
    form: {
      name: 'Enter document name',
      nameSelected: 'Document name',
      folderName: 'Folder name',
      folder: 'Select folder',
      folderSelected: 'Folder',
      type: 'Select type',
      typeSelected: 'Type',
    },
    toast: {
      success: 'Upload was successful',
      error: 'Error uploading',
      successUpdate: 'Update was successful',
      errorUpdate: 'Error updating',
      invalid: 'Invalid file type selected ',
    },
    cancelUpload: {
      title: 'Are you sure you want to cancel?',
      content: 'Leaving this page while the upload is in progress will cancel it',
      confirm: 'Leave',
      dismiss: 'Stay',
    },
    fileTypeError: {
      title: 'File type error',
      subTitle:
        'The file uploader only accepts the following file types: {{fileTypes}}. \n\n Please select a valid file and try again.',
    },
    mimeTypeError: {
      title: 'Upload failed',
      subTitle:
        'We weren’t able to process this file. Please select a different file or use our document scanner to upload another copy of this document.',
      buttonTitle: 'Go back',
      screenTitle: 'Error',
    },
  },
  sendDocuments: {
    send: 'Send',
    title: 'Send documents',
    disclaimer: 'Documents are sent from your Trelvix account.',
    documentsTitle: 'Documents',
    documentsSelected_plural: '{{count}} documents selected',
    sendTo: 'Send to:',
    recipient: 'Recipient',
    recipientPlaceholder: 'Enter recipient name',
    accountManager: 'Account Manager',
    company: 'Company name',
    companyPlaceholder: 'Enter company name',
    sendByEmail: 'Send by email',
    emailTitle: 'Email',
    emailPlaceholder: 'Enter email address',
    sendByFax: 'Send by fax',
    faxTitle: 'Fax',
    faxPlaceholder: 'Enter fax number',
    fax: 'Fax',
    vavoravFunding: 'Vavorav Funding',
    getPaidFaster: 'Get paid faster',
    other: 'Other',
    sentDocumentsMessage: 'Your documents have been successfully sent',
    attachFiles: 'Attach files',
    toast: {
      updateError: 'There was an error sending your documents',
      updateSuccess: 'Your documents have been sent',
    },
    error: {
      emailFaxEmpty: 'An email address or fax number is required',
    },
    accessibility: {
      continueToMainPage: 'Go back to My Documents Page',
    },
    button: {
      continue: 'Continue',
    },
    banner: {
      noDocuments: {
        title: 'No documents attached',
        content: 'Please attach 1 or more documents you would like to send.',
      },
      limitExceeded: {
        title: 'Attachment limit exceeded',
        content: 'Too many files selected. Please remove some of these files and send them separately.',
      },
    },
  },
};
