namespace VEM.Events;

/// <summary>The main screen of a box gacha. The player can look into each box, draw prizes, and move on to the next box.</summary>
[SubScreen(QuestSubPresenterType.BoxGacha, "Assets/Prefabs/View/Quest/Event/Box/BoxGachaView.prefab")]
public sealed class BoxGachaPresenter(BoxGachaModel model, BoxGachaView view, QuestRootModel root)
    : EventTopPresenter<BoxGachaModel, BoxGachaView, BoxGachaDataModel>(model, view, root)
{
    const float WhiteOutSeconds = 0.1f;
    const string NextBoxQuestion =
        "次のボックスへ更新しますがよろしいですか？\n<color=#ff0000>更新した場合、現在のボックスは引くことが出来なくなります。</color>";

    /// <summary>
    /// Holds back the banners of achieved missions, from a pull until the player returns to this screen. A banner could reveal a prize too
    /// early, or cover other prizes.
    /// </summary>
    readonly SerialDisposable quiet = new();

    protected override EventTopKind Kind => new(QuestEventType.BoxGachaEvent, QuestCategory.BoxGacha, TextType.BOX_GACHA);

    protected override SubTutorialSceneType Guide =>
        Data.EventPattern switch
        {
            BoxGachaType.Oracle => SubTutorialSceneType.OracleGacha,
            BoxGachaType.Anniversary => SubTutorialSceneType.AnniversaryBoxGacha,
            _ => SubTutorialSceneType.BoxGacha,
        };

    protected override async Task Load()
    {
        quiet.Disposable = null;
        InjectData((await Fetch(ApiName.BoxGachaEventTop, Request)).result);
        model.Pulls.ChooseLargestPayable(Data.PullCount);
    }

    BoxGachaEventRequestEntity Request => new() { quest_id = Root.QuestId };

    void InjectData(BoxGachaEventTopEntity top)
    {
        Data.InjectData(top);
        model.InjectListData(top);
    }

    /// <summary>Loads the boxes again after a refusal: the event may have begun anew, with full boxes.</summary>
    async Task Renew()
    {
        // Keep the count that the player has just seen: a full box would offer a much larger pull in the same place.
        Data.PullCount = model.Pulls.Multiple.Count;
        await Load();
        await view.ShowEvent(Data);
        view.ShowWays(Data);
        view.ShowBox(model);
    }

    protected override Task Draw()
    {
        view.ShowWays(Data);
        view.ShowBox(model);
        return view.Opening.Prepare(Data.EventPattern);
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickPull, GachaExec, Se.Select);
        On(view.Pulls.OnClickStep, Step, Se.Select);
        On(view.OnClickPage, UpdateBoxPage, Se.Select);
        On(view.OnClickNextBox, UpdateBox, Se.Select);
        On(view.OnClickPrize, touch => OpenRewardDetail(model.Prizes[touch.Id].Reward), Se.Select);
        On(view.OnClickQuest, () => FollowLink(MoveType.Quest), Se.Select);
        On(view.OnClickBossRush, GoToBossRush, Se.Select);
    }

    Task GoToBossRush() => FollowLink(MoveType.Event, Data.MoveQuestId, value3: (int)QuestEventType.BossRushEvent, leavesWayBack: false);

    void Step(int step)
    {
        view.Pulls.Show(model.Pulls.Step(step));
        Data.PullCount = model.Pulls.Multiple.Count;
    }

    void UpdateBoxPage(int step)
    {
        model.ChangeBoxPage(step);
        view.ShowBox(model);
    }

    async Task GachaExec(BoxPull pull)
    {
        using (HoldBackNotices())
        {
            if (!await new BoxPuller(this, Root).Pull(pull, Data))
            {
                await Renew();
                return;
            }
            quiet.Disposable = HoldBackNotices();
        }
        await view.Opening.Play(Gone);
        await PlayEntrances(BoxPuller.Newcomers(Root.BoxGachaResultEntity!));
        await FadeOut(FadeColor.white, WhiteOutSeconds);
        Root.BeforeSubPresenterType = QuestSubPresenterType.BoxGacha;
        Root.SetSubPresenterType(QuestSubPresenterType.BoxGachaResult);
    }

    async Task UpdateBox()
    {
        if (!model.ShowsCurrent)
        {
            model.UpdateBoxPage(model.CurrentPage);
            view.ShowBox(model);
        }
        else if (await CheckDialogPopup("確認", NextBoxQuestion))
        {
            if (await TryFetch(ApiName.BoxGachaEventUpdate, Request) is not { result: var next })
            {
                await Renew();
                return;
            }
            InjectData(next);
            HeaderController.Refresh();
            SoundManager.Instance.PlaySe(Se.Unlock);
            view.ShowBox(model);
        }
    }

    public override void Dispose()
    {
        quiet.Dispose();
        base.Dispose();
    }
}
