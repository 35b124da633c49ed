namespace VEM.Events;

/// <summary>
/// The top of an event of any kind. A visit goes: <see cref="Load"/>, the scenarios, <see cref="Draw"/>, the key visual,
/// <see cref="BeforeGuide"/>, the guide's pages, the greeting, <see cref="Announce"/>, and the missions if they were left open.
/// </summary>
public abstract partial class EventTopPresenter<TModel, TView, TData>(TModel model, TView view, QuestRootModel root)
    : PresenterBase<TModel, TView>(model, view)
    where TModel : IModel
    where TView : EventTopView
    where TData : EventDataModel, new()
{
    /// <summary>Until the last announcement has been closed; the banners of missions would cover them all.</summary>
    bool isArriving;

    /// <summary>What the scenarios have brought, until it is announced.</summary>
    readonly Queue<StoryRewardListEntity> readingRewards = [];

    protected new QuestRootModel Root => root;

    /// <summary>The scene's data of the event where it has them; else new ones, on the tab that a battle has left from.</summary>
    protected TData Data { get; private set; } = new();

    /// <summary>The stage whose battle the player has just come from, or 0: only a battle leads here with a stage and without data.</summary>
    protected int FoughtStageId { get; private set; }

    /// <summary>It is first read after <see cref="Load"/>, so it may depend on the answer.</summary>
    protected abstract EventTopKind Kind { get; }

    /// <summary>The pages of the very first visit and of the help button.</summary>
    protected abstract SubTutorialSceneType Guide { get; }

    /// <summary>Fetches the top of <see cref="QuestRootModel.QuestId"/>, and fills <see cref="Data"/> and the model.</summary>
    protected abstract Task Load();

    /// <summary>Draws what only this kind shows. The common parts have been set, so it may hide or show their buttons.</summary>
    protected abstract Task Draw();

    protected virtual Task PlayMusic() => Data.BgmId == "" ? Task.CompletedTask : ScreenMusic.Play(Data.BgmId);

    /// <summary>For a lock that breaks, or a warning.</summary>
    protected virtual Task BeforeGuide() => Task.CompletedTask;

    /// <summary>The popups that tell what is new.</summary>
    protected virtual Task Announce() => OpenUnlockScenarioPopup();

    protected virtual Task Greet() => view.Common?.Greet() ?? Task.CompletedTask;

    protected sealed override async Task Setup()
    {
        root.UseChara.Value = root.UseCampaignBtn.Value = false;
        FoughtStageId = root.EventDataModel is null ? root.StageId : 0;
        Data = root.EventDataModel as TData ?? new TData { CurrentTab = root.StageCondition };
        await Load();
        Data.EventType = Kind.Type;
        (root.EventDataModel, root.RootQuestType, root.QuestCategory) = (Data, Kind.Family, Kind.Category);
        subTutorialType = Guide;
        Alive.Register(SoundManager.Instance.AllStopVoice);
        isArriving = true;
        GameManager.Instance.MissionNoticeManager.HoldBackWhile(() => isArriving, Alive);
        // Before the top's own pictures, so that both are never held at once.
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
        OnButton(common.ExchangeBtn, GoToExchange);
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

    /// <summary>All that is shown before the player can act.</summary>
    protected virtual async Task Arrive()
    {
        await BeforeGuide();
        await ShowSubTutorial(Guide);
        Greet().Forget();
        await Announce();
    }

    /// <summary>Who skips one is spared the rest. What has just been read is not announced as new.</summary>
    protected async Task PlayScenarios()
    {
        foreach (FirstScenarioData scenario in Data.Scenarios.TakeWhile(scenario => !scenario.IsEmpty))
        {
            var played = await TryFetch(ApiName.PlayStory, new PlayStoryRequestEntity { adv_id = scenario.AdvId });
            foreach (StoryRewardListEntity reward in played?.result.reward_list ?? [])
                readingRewards.Enqueue(reward);
            ScenarioEnd end = await PlayScenario(scenario);
            Data.UnlockScenarioList = [.. Data.UnlockScenarioList.Where(episode => episode.adv_id != scenario.AdvId)];
            if (end.IsSkip)
                return;
        }
    }
}
