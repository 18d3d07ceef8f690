. | fx
