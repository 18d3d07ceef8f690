. | full
- | title = ⚠️
ExceptionInfo | small wrap grow
