namespace VEM.Events;

/// <summary>
/// The base class for the main screens of all events. They open in this order: <see cref="Load"/>, the scenarios, <see cref="Draw"/>, the
/// key visual, <see cref="BeforeGuide"/>, the tutorial pages, the greeting, <see cref="Announce"/>, and the missions if they were open when
/// the player left.
/// </summary>
public abstract partial class EventTopPresenter<TModel, TView, TData>(TModel model, TView view, QuestRootModel root)
    : PresenterBase<TModel, TView>(model, view)
    where TModel : IModel
    where TView : EventTopView
    where TData : EventDataModel, new()
{
    /// <summary>
    /// Whether news is still being shown to the player. Meanwhile, the banners of achieved missions are held back, because they would cover
    /// the news.
    /// </summary>
    bool isArriving;

    /// <summary>The rewards for reading the scenarios, which are announced later.</summary>
    readonly Queue<StoryRewardListEntity> readingRewards = [];

    protected new QuestRootModel Root => root;

    /// <summary>The event's data. A battle clears it: afterwards, only the open tab is restored, and the rest is fetched again.</summary>
    protected TData Data { get; private set; } = new();

    /// <summary>The id of the stage that the player has just fought; 0 for none.</summary>
    protected int FoughtStageId { get; private set; }

    /// <summary>
    /// The values in which this kind of event differs. They are first read after <see cref="Load"/>, so they can depend on the server's
    /// answer.
    /// </summary>
    protected abstract EventTopKind Kind { get; }

    /// <summary>The tutorial pages, which open the first time, and when the player presses the help button.</summary>
    protected abstract SubTutorialSceneType Guide { get; }

    /// <summary>
    /// Fetches the data of the event with <see cref="QuestRootModel.QuestId"/>, and fills <see cref="Data"/> and the model.
    /// </summary>
    protected abstract Task Load();

    /// <summary>
    /// Shows the parts that only this kind of event has. The common parts were updated before, so this method can hide or show their
    /// buttons.
    /// </summary>
    protected abstract Task Draw();

    protected virtual Task PlayMusic() => Data.BgmId == "" ? Task.CompletedTask : ScreenMusic.Play(Data.BgmId);

    /// <summary>Runs before the tutorial pages. Override it for animations, such as a lock that breaks.</summary>
    protected virtual Task BeforeGuide() => Task.CompletedTask;

    /// <summary>Shows the popups with news.</summary>
    protected virtual Task Announce() => OpenUnlockScenarioPopup();

    protected virtual Task Greet() => view.Common?.Greet() ?? Task.CompletedTask;

    protected sealed override async Task Setup()
    {
        root.UseChara.Value = root.UseCampaignBtn.Value = false;
        FoughtStageId = root.EventDataModel is null ? root.StageId : 0;
        Data = root.EventDataModel as TData ?? new TData { CurrentTab = root.StageCondition };
        await Load();
        Data.EventType = Kind.Type;
        root.EventDataModel = Data;
        root.RootQuestType = Kind.Family;
        root.QuestCategory = Kind.Category;
        subTutorialType = Guide;
        Gone.Register(SoundManager.Instance.AllStopVoice);
        isArriving = true;
        GameManager.Instance.MissionNoticeManager.HoldBackWhile(() => isArriving, Gone);
        // Play the scenarios before the pictures of this screen are loaded, so that both are never in memory together.
        await PlayScenarios();
        UserEntity user = RepositoryClient.Envelope!.user_data;
        HeaderController.InjectData(user, useBackBtn: true, Kind.Title, useHeaderElements: true, isHelpButton: true);
        await Task.WhenAll(view.ShowEvent(Data), Draw(), QuestScenery.Of(Data).Show(), FooterController.Hide(), PlayMusic());
    }

    protected override void SubscribeTriggers()
    {
        if (view.Common is not { } common)
            return;
        On(common.OnClickChara, () => common.Poke().Forget());
        OnButton(common.GachaBtn, GoToGacha);
        OnButton(common.StoryBtn, () => GoToStory(Data.QuestId));
        OnButton(common.ExchangeBtn, () => GoToExchange(Data.ShopId));
        OnButton(common.MissionBtn, OpenMissionPopup);
        OnButton(common.EffectCharaBtn, OpenEffectCharaPopup);
    }

    void OnButton(ButtonWrapper? button, Func<Task> action) => On(button?.OnClick ?? Observable.Never<Unit>(), action, Kind.ButtonSe);

    protected override async Task Open()
    {
        if (Data.StillIllustId != "")
            await Ask<PopupEventKeyVisualPresenter>(new PopupEventKeyVisualModel(Data), immediately: true);
        await OpenScene(isFooter: false);
    }

    protected sealed override async Task AfterOpen()
    {
        bool reopensMissions = Data.IsOpenMission;
        (Data.IsOpenMission, isArriving) = (false, true);
        try
        {
            await Arrive();
            while (readingRewards.TryDequeue(out StoryRewardListEntity? reward))
                OpenSimplePopup($"初回報酬　{reward.reward_name} ×{reward.reward_count}");
        }
        finally
        {
            isArriving = false;
        }
        if (reopensMissions)
            await OpenMissionPopup();
    }

    /// <summary>Shows everything that comes before the player can act.</summary>
    protected virtual async Task Arrive()
    {
        await BeforeGuide();
        await ShowSubTutorial(Guide);
        Greet().Forget();
        await Announce();
    }

    /// <summary>
    /// Plays the scenarios that the server has sent for the player's arrival. If the player skips one, the rest are left out. Episodes that
    /// were played are not announced as new.
    /// </summary>
    protected async Task PlayScenarios()
    {
        foreach (FirstScenarioData scenario in Data.Scenarios.TakeWhile(scenario => !scenario.IsEmpty))
        {
            var played = await TryFetch(ApiName.PlayStory, new PlayStoryRequestEntity { adv_id = scenario.AdvId });
            ScenarioEnd end = await new ScenarioPlayback(this).Play(scenario);
            foreach (StoryRewardListEntity reward in end.IsReported ? played?.result.reward_list ?? [] : [])
                readingRewards.Enqueue(reward);
            Data.UnlockScenarioList = [.. Data.UnlockScenarioList.Where(episode => episode.adv_id != scenario.AdvId)];
            if (end.IsSkip)
                return;
        }
    }
}
