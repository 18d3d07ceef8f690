#pragma once

#include "tables/bath/bath_ad_red_diamond_formula.h"
#include "tables/bath/bath_buff.h"
#include "tables/bath/bath_buildinfo.h"
#include "tables/bath/bath_buildup.h"
#include "tables/bath/bath_casher.h"
#include "tables/bath/bath_chest.h"
#include "tables/bath/bath_decorate.h"
#include "tables/bath/bath_guide.h"
#include "tables/bath/bath_hongbao_cash_out.h"
#include "tables/bath/bath_house.h"
#include "tables/bath/bath_kx_network.h"
#include "tables/bath/bath_level.h"
#include "tables/bath/bath_notice.h"
#include "tables/bath/bath_passengers.h"
#include "tables/bath/bath_quickmoney.h"
#include "tables/bath/bath_recharge.h"
#include "tables/bath/bath_red_diamond.h"
#include "tables/bath/bath_scene.h"
#include "tables/bath/bath_scenebuild.h"
#include "tables/bath/bath_spin.h"
#include "tables/bath/bath_superupgrade.h"
#include "tables/bath/bath_task.h"
#include "tables/bath/bath_translate.h"
#include "tables/bath/changecloth.h"
#include "tables/common/TAEvent.h"
#include "tables/common/monitor.h"
#include "tables/common/path.h"
#include "tables/common/resource.h"
#include "tables/common/translate.h"
#include "tables/crossroad/crossroadroad.h"
#include "tables/crossroad/crossroadstage.h"
#include "tables/crossroad/gamechapter.h"
#include "tables/crossroad/gameranks.h"
#include "tables/zoo/Bubble.h"
#include "tables/zoo/animalatlas.h"
#include "tables/zoo/animalup.h"
#include "tables/zoo/buff.h"
#include "tables/zoo/buildup.h"
#include "tables/zoo/exitgate.h"
#include "tables/zoo/group.h"
#include "tables/zoo/guide.h"
#include "tables/zoo/item.h"
#include "tables/zoo/mission.h"
#include "tables/zoo/money.h"
#include "tables/zoo/npcaction.h"
#include "tables/zoo/parking.h"
#include "tables/zoo/scene.h"
#include "tables/zoo/sceneaddvisitor.h"
#include "tables/zoo/shop.h"
#include "tables/zoo/skill.h"
#include "tables/zoo/stagecoefficient.h"
#include "tables/zoo/study.h"
#include "tables/zoo/studyexplain.h"
#include "tables/zoo/task.h"
#include "tables/zoo/ticket.h"

// Every table of the game that has rows, with their number.
#define ALL_TABLES(TABLE)                 \
    TABLE(bath_ad_red_diamond_formula, 3) \
    TABLE(bath_buff, 4)                   \
    TABLE(bath_buildinfo, 264)            \
    TABLE(bath_buildup, 11)               \
    TABLE(bath_casher, 8)                 \
    TABLE(bath_chest, 6)                  \
    TABLE(bath_decorate, 44)              \
    TABLE(bath_guide, 51)                 \
    TABLE(bath_hongbao_cash_out, 6)       \
    TABLE(bath_house, 50)                 \
    TABLE(bath_kx_network, 59)            \
    TABLE(bath_level, 16)                 \
    TABLE(bath_notice, 8)                 \
    TABLE(bath_passengers, 1)             \
    TABLE(bath_quickmoney, 2)             \
    TABLE(bath_recharge, 7)               \
    TABLE(bath_red_diamond, 1)            \
    TABLE(bath_scene, 7)                  \
    TABLE(bath_scenebuild, 57)            \
    TABLE(bath_spin, 6)                   \
    TABLE(bath_superupgrade, 30)          \
    TABLE(bath_task, 65)                  \
    TABLE(bath_translate, 569)            \
    TABLE(changecloth, 24)                \
    TABLE(monitor, 38)                    \
    TABLE(path, 106)                      \
    TABLE(resource, 443)                  \
    TABLE(TAEvent, 18)                    \
    TABLE(translate, 1078)                \
    TABLE(crossroadroad, 6)               \
    TABLE(crossroadstage, 500)            \
    TABLE(gamechapter, 5)                 \
    TABLE(gameranks, 1)                   \
    TABLE(animalatlas, 38)                \
    TABLE(animalup, 95)                   \
    TABLE(Bubble, 6)                      \
    TABLE(buff, 15)                       \
    TABLE(buildup, 22)                    \
    TABLE(exitgate, 8)                    \
    TABLE(group, 8)                       \
    TABLE(guide, 10)                      \
    TABLE(item, 215)                      \
    TABLE(mission, 10)                    \
    TABLE(money, 5)                       \
    TABLE(npcaction, 4)                   \
    TABLE(parking, 20)                    \
    TABLE(scene, 25)                      \
    TABLE(sceneaddvisitor, 2)             \
    TABLE(shop, 5)                        \
    TABLE(skill, 20)                      \
    TABLE(stagecoefficient, 61)           \
    TABLE(study, 105)                     \
    TABLE(studyexplain, 10)               \
    TABLE(task, 537)                      \
    TABLE(ticket, 160)
