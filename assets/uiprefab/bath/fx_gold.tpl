coins | fx=🪙
