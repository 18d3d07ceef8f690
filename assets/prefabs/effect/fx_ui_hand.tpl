# Points at a button.
. | hand
