namespace VEM.Events;

/// <summary>
/// The main screen of the camp quest. The player can fight or skip the day's bosses, and give up an unlocked one. An insurance pays rewards
/// for bosses that have escaped.
/// </summary>
[SubScreen(QuestSubPresenterType.Camp, "Assets/Prefabs/View/Quest/Camp/QuestCampTopView.prefab")]
public sealed class QuestCampTopPresenter(QuestCampTopModel model, QuestCampTopView view, QuestRootModel root, QuestRootView rootView)
    : EventTopPresenter<QuestCampTopModel, QuestCampTopView, QuestCampDataModel>(model, view, root)
{
    QuestContentEntity family = new();

    protected override EventTopKind Kind =>
        new(QuestEventType.None, QuestCategory.Camp, TextType.CAMP_TOP)
        {
            Family = QuestType.Camp,
            Missions = EventMissionType.Camp,
            ButtonSe = Se.Decide,
        };

    protected override SubTutorialSceneType Guide =>
        Data.QuestType == CampQuestType.All ? SubTutorialSceneType.CampQuestAllType : SubTutorialSceneType.CanpQuest;

    protected override QuestSubPresenterType ListScreen => QuestSubPresenterType.Top;

    protected override async Task Load()
    {
        family = (await new QuestKinds(this).Get()).camp;
        await FetchTop(ApiName.CampTop);
        if (model.SubList.Length == 0)
            Root.SetSubPresenterType(QuestSubPresenterType.Top);
        else if (Root.BeforeSubPresenterType != QuestSubPresenterType.TeamTop && Array.Exists(model.SubList, GoesOn))
            GotoSortie(Root.StageId);
        StopIfOver();
    }

    /// <summary>Returns whether the player comes from a battle against this boss and can try again.</summary>
    bool GoesOn(QuestCampSubListItemModel row) => row.Stage.stage_id == Root.StageId && row.IsUnLock && row.Stage.challenge_count > 0;

    async Task FetchTop(ApiName endpoint)
    {
        QuestCampTopEntity top = (await Fetch<QuestCampTopRepository>(endpoint)).result;
        Data.InjectData(top);
        model.InjectModel(top, Data.EventId);
    }

    protected override Task Draw()
    {
        // Leave the event's data empty: otherwise the other screens of the scene would take the camp quest for an event.
        Root.EventDataModel = null;
        Root.CreateCampaingList(family);
        Root.UseChara.Value = true;
        rootView.Guide.Say("手配モンスターを倒して、\n討伐の証を獲得しましょう");
        view.UpdateView(model);
        view.Center(model.SelectStageId(Root.StageId), model.SubList.Length);
        return Preload<Sprite>(model.SubList.SelectMany(row => new[] { row.StageSpritePath, row.BossSpritePath }).Distinct());
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickList, place => Choose(model.SubList[place]), Se.Go);
        On(view.OnClickRetire, Retire, Se.Decide);
    }

    async Task Choose(QuestCampSubListItemModel row)
    {
        if (!row.IsUnLock)
        {
            OpenSimplePopup(row.Stage.unlock_condition);
            return;
        }
        var price = SkipPrice.OfCampItem(model.CostItem.HaveCount, model.Top.cost_item_data.illust_id);
        if (row.IsSkip && await new StageSkip(this).AskCount(price, row.Stage.stage_name) is > 0 and var runs)
        {
            await ExecSkip(row.Stage.stage_id, runs);
            return;
        }
        await FadeOut();
        GotoSortie(row.Stage.stage_id);
    }

    void GotoSortie(int stageId)
    {
        Root.QuestId = Data.QuestId;
        Root.StageId = stageId;
        Root.QuestCategory = Kind.Category;
        Root.RootQuestType = Kind.Family;
        (Root.SelectDifficultyType, Root.SelectSearchType) = (1, 0);
        Root.SetSubPresenterType(QuestSubPresenterType.TeamTop);
    }

    async Task ExecSkip(int stageId, int runs)
    {
        await ShowLoading(isSimple: true);
        int team = GameManager.Instance.SaveManager.GetValue(SaveManager.Key.CampSelectTeamId, 1);
        var skip = new StageSkip(this);
        await skip.Show(await skip.Skip(stageId, runs, team));
        await Refresh(ApiName.CampTop);
    }

    async Task Retire()
    {
        if (
            await CheckDialogPopup(
                "確認",
                $"現在解放中のボスをリタイアしますか？\n消費した【{model.Top.cost_item_data.item_name}】は返却されません"
            )
        )
            await Refresh(ApiName.CampStageRetire);
    }

    /// <summary>Fetches and shows everything again, because the camp quest can be of another type after midnight.</summary>
    async Task Refresh(ApiName endpoint)
    {
        await FetchTop(endpoint);
        view.UpdateView(model);
        await Task.WhenAll(view.ShowEvent(Data), QuestScenery.Of(Data).Show());
        StopIfOver();
        await Announce();
    }

    /// <summary>
    /// Tells the player which boss has escaped, overnight or after the last challenge, and which rewards the insurance has paid.
    /// </summary>
    protected override async Task Announce()
    {
        if (model.Top.escaped_boss_name is { Length: > 0 } escaped)
            await OpenDialogPopup(
                "確認",
                $"解放中だった「{escaped}」は、\n逃げてしまいました。{(model.Top.max_insurance_count >= 0 ? "\n保険が1つたまりました。" : "")}"
            );
        var (firstOnly, drops) = (model.Top.get_reward_list?.first_only ?? [], model.Top.get_reward_list?.drop ?? []);
        if (firstOnly.Length + drops.Length == 0)
            return;
        await OpenDialogPopup("確認", "保険機能を使用し報酬を獲得しました");
        HeaderController.Refresh();
        await new StageSkip(this).ShowRewards(firstOnly, drops);
    }

    protected override Task<EventQuestMissionListRepository> FetchMissions() =>
        FetchMissions<QuestCampMissionListRequest>(ApiName.CampMissionList);

    protected override void OnReceived(RewardItemEntity[] rewards)
    {
        model.CostItem.Receive(rewards);
        view.UpdateView(model);
    }

    /// <summary>
    /// Returns the history entry for this screen. It contains no stage, because with a stage the player would return to the sortie screen.
    /// </summary>
    protected internal override HistoryModel CreateHeaderHistoryModel() =>
        new(Presenter.Quest, Root.WayBack() with { QuestId = Data.QuestId, StageId = 0 });
}
