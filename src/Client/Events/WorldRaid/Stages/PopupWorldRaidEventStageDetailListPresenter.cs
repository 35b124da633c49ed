namespace VEM.Events;

/// <summary>Lets the player choose one of a boss's stages, or give up the one that was unlocked.</summary>
public sealed class PopupWorldRaidEventStageDetailListPresenter()
    : PopupPresenterBase<PopupWorldRaidEventStageDetailListModel, PopupWorldRaidEventStageDetailListView>(
        "Assets/Prefabs/Popup/Quest/Event/WorldRaid/PopupWorldRaidStageDetailListView.prefab"
    )
{
    protected override Task Setup(PopupWorldRaidEventStageDetailListModel model, PopupWorldRaidEventStageDetailListView view)
    {
        On(view.OnClickPanel, touch => TapStage(model, view, model.Boss.stage_list[touch.Id]), Se.Select);
        On(view.OnClickReward, () => OpenRewardPopup(model.Boss), Se.Select);
        On(view.OnClickEffectChara, () => OpenEffectCharaPopup(model.Boss), Se.Select);
        return view.UpdateView(model);
    }

    async Task TapStage(
        PopupWorldRaidEventStageDetailListModel stages,
        PopupWorldRaidEventStageDetailListView shown,
        WorldRaidEventStageListDetailEntity stage
    )
    {
        if (stage.is_unlock.IsSet())
        {
            stages.Chosen = stage.stage_id;
            Answer(DialogButton.Yes);
        }
        else if (
            await CheckDialogPopup(
                "確認",
                $"現在解放中のボスをリタイアしますか？\n消費した【{stages.Boss.cost_item_data.item_name}】は返却されません"
            )
        )
        {
            var request = new WorldRaidEventStageRetireRequest { quest_id = stages.Boss.quest_id, world_raid_boss_id = stages.BossId };
            stages.InjectData((await Fetch(ApiName.WorldRaidEventStageRetire, request)).result);
            shown.UpdateStageDetaiList(stages.SubListModel);
        }
    }

    Task OpenRewardPopup(WorldRaidEventStageListEntity boss) =>
        Ask<PopupWorldRaidEventRewardListPresenter>(
            new PopupWorldRaidEventRewardListModel(boss.reward_list.Select(RewardDetail.Of), isReceived: boss.receive_reward_flg.IsSet())
        );

    Task OpenEffectCharaPopup(WorldRaidEventStageListEntity boss) =>
        Ask<PopupEventEffectCharaListPresenter>(
            new PopupEventEffectCharaListModel(
                QuestEventEffectUnitData.ListOf(boss.effect_unit_list),
                QuestEventEffectUnitData.ListOf(boss.effect_sister_unit_list),
                QuestEventType.WorldRaidEvent
            )
        );
}
