namespace VEM.Events;

/// <summary>The main screen of a theme event. Its title and its tutorial depend on the event's pattern.</summary>
[SubScreen(QuestSubPresenterType.ThemeEventTop, "Assets/Prefabs/View/Quest/Event/Theme/QuestThemeEventTopView.prefab")]
public sealed class QuestThemeEventTopPresenter(QuestThemeEventTopModel model, QuestThemeEventTopView view, QuestRootModel root)
    : EventTopPresenter<QuestThemeEventTopModel, QuestThemeEventTopView, ThemeEventDataModel>(model, view, root)
{
    protected override EventTopKind Kind =>
        new(QuestEventType.ThemeEvent, QuestCategory.ThemeEvent, Wording.Title) { Missions = EventMissionType.ThemeEvent };

    protected override SubTutorialSceneType Guide => Wording.Guide;

    (TextType Title, SubTutorialSceneType Guide) Wording =>
        Data.EventPattern switch
        {
            ThemeEventPattern.Hero => (TextType.EVENT_QUEST_HERO_TRAINING, SubTutorialSceneType.HeroTrainingEvent),
            ThemeEventPattern.DamageChallenge => (TextType.SECOND_ANNIVERSARY_EVENT_THEME, SubTutorialSceneType.DamageChallengeThemeEvent),
            _ => (TextType.EVENT_THEME, SubTutorialSceneType.ThemeEvent),
        };

    protected override async Task Load()
    {
        var top = await Fetch<ThemeEventTopRepository>(ApiName.ThemeEventTop, new ThemeEventRequest { quest_id = Root.QuestId });
        Data.InjectData(top.result);
        model.InjectModel(top.result, Data.CurrentTab);
    }

    protected override async Task Draw()
    {
        await Preload<Sprite>(model.BossPaths);
        view.UpdateButtons(Data, hasRewards: model.RewardListItemModels.Length > 0);
        view.UpdateBattleList(model, model.FirstRow(Root.StageId));
        ShowTab((int)model.Shown);
    }

    protected override Task BeforeGuide()
    {
        view.PlayAdvance(FoughtStageId);
        return Task.CompletedTask;
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickChara, () => Ask<PopupEventThemeCharaListPresenter>(new PopupEventThemeCharaListModel(Data)), Se.Select);
        On(view.OnClickTrophy, () => Ask<PopupTrophyListPresenter>(new PopupTrophyListModel(Data.TrophyDataList)), Se.Select);
        On(view.OnClickReward, OpenRewardList, Se.Select);
        On(view.StageWindow!.OnClickTab, ShowTab, Se.Select);
        On(
            view.OnClickList.Select(touch => model.NormalRows[touch.Id]),
            row => Choose(row.StageId, row.IsUnLock, row.UnlockCondition),
            Se.Select
        );
        On(
            view.OnClickChallengeList.Select(touch => model.ChallengeRows[touch.Id]),
            row => Choose(row.StageId, row.IsUnLock, row.UnlockCondition),
            Se.Select
        );
    }

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<ThemeEventRequest>(ApiName.ThemeEventMissionList);

    void ShowTab(int tab)
    {
        model.TabModel.SetSelectedTabValue(Data.CurrentTab = tab);
        view.UpdateTab(model);
    }

    Task OpenRewardList() => Ask<PopupEnchantQuestRewardListPresenter>(new PopupEnchantQuestRewardListModel(model.RewardListItemModels));

    async Task Choose(int stageId, bool isUnlocked, string condition)
    {
        if (isUnlocked)
        {
            Data.IsDamageChallenge = model.Shown == ThemeEventSubListType.Challenge;
            await GotoTeam(stageId);
        }
        else if (condition != "")
        {
            OpenSimplePopup(condition);
        }
    }
}
