. | full
- | title by=0,-20 = ⚠️
ExceptionInfo | small wrap
