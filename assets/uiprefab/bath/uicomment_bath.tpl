info_group | dialog align=center,middle
  close | close
  - | img 120x120 = 🥰
  - | huge font=40 = #comment_title
  - | soft = #comment_tips
  - | row space=20 align=center
    Button | btn blue 230x80 = #comment_no
    2xButton | btn 250x80 = #comment_btn
diamondreward | dialog align=center,middle off
  close | close
  - | img 120x120 = 🎁
  - | huge font=40 = #comment_rewardtitle
  - | soft = #comment_rewardtips
  diamond | row align=center
    - | img 56x56 = 💎
    number | huge font=44
  2xButton | btn 280x80 = #comment_rewardbtn
