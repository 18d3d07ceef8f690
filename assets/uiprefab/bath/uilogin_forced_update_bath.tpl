. | full align=center,middle back=#bfe9ff,#fff7e4
info_group | dialog align=center,middle
  - | img 120x120 = 🎁
  info | align=center
    info | align=center
      txt | text wrap = 有新版本啦，更新后继续经营。 A new version is here. Update to go on.
  Button | btn 300x80 = 更新 Update
