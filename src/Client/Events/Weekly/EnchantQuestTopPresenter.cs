namespace VEM.Events;

/// <summary>The main screen of the weekly damage challenge.</summary>
[SubScreen(QuestSubPresenterType.DamageChallenge, "Assets/Prefabs/View/Quest/Event/Weekly/EnchantQuestTopView.prefab")]
public sealed class EnchantQuestTopPresenter(EnchantQuestTopModel model, EnchantQuestTopView view, QuestRootModel root)
    : EventTopPresenter<EnchantQuestTopModel, EnchantQuestTopView, EnchantQuestDataModel>(model, view, root)
{
    protected override EventTopKind Kind =>
        new(QuestEventType.DamageChallenge, QuestCategory.DamageChallenge, TextType.DAMAGE_CHALLENGE)
        {
            Family = QuestType.Weekly,
            Missions = EventMissionType.EnchantQuest,
        };

    protected override SubTutorialSceneType Guide => SubTutorialSceneType.DamageChallenge;

    protected override async Task Load()
    {
        var top = await Fetch(ApiName.EnchantQuestTop, new QuestEventRequest { quest_id = Root.QuestId });
        Data.InjectData(top.result);
        model.InjectData(top.result);
    }

    protected override Task Draw()
    {
        view.UpdateList(model);
        return Preload<Sprite>(model.Stages.SelectMany(stage => new[] { stage.BgPath, stage.BossPath }));
    }

    protected override Task BeforeGuide()
    {
        view.PlayAdvance(FoughtStageId);
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers()
    {
        On(view.Common!.OnClickChara, () => view.Common.Poke().Forget(), Se.Select);
        On(view.OnClickList, touch => GotoTeam(model.Stages[touch.Id].StageId, difficulty: 1), Se.Select);
        On(view.OnClickMission, OpenMissionPopup, Se.Select);
        On(
            view.OnClickRewardList,
            () => Ask<PopupEnchantQuestRewardListPresenter>(new PopupEnchantQuestRewardListModel(model.RewardList)),
            Se.Select
        );
        On(view.OnClickPlus, TestMessage, Se.Select);
    }

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<QuestCampMissionListRequest>(ApiName.EnchantQuestMissionList);
}
