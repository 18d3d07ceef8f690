# Shows at the counter when the first icons arrive.
. | free 90x90 fx=✨
