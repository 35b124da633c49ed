namespace VEM.Quest;

/// <summary>The quest scene's first sub-screen: the guide, and a button for each kind of quest.</summary>
[SubScreen(QuestSubPresenterType.Top, "Assets/Prefabs/View/Quest/QuestTopView.prefab")]
public sealed class QuestTopPresenter(QuestTopModel model, QuestTopView view, QuestRootModel root, QuestRootView rootView)
    : PresenterBase<QuestTopModel, QuestTopView>(model, view)
{
    /// <summary>The delay between the last popup and the unlock animation, so that the player looks at the screen again.</summary>
    const int FramesBeforeUnlock = 10;

    public override bool IsTopPresenter() => true;

    protected override async Task Setup()
    {
        model.InjectData(await new QuestKinds(this).Refresh());
        ShowBars(TextType.QUEST, FooterBtnType.Quest);
        view.UpdateView(model);
        root.CreateCampaingList(model.QuestBtns.Select(button => button.Content));
        root.UseChara.Value = true;
        rootView.Guide.Greet();
        await Task.WhenAll(QuestScenery.Usual.Show(), ScreenMusic.Play(QuestRootPresenter.Music));
        SceneController.HistoryClear();
    }

    protected override void SubscribeTriggers()
    {
        On(view.OnClicKQuestBtn, Enter, Se.Go);
        Bind(view.OnHoldQuestBtn, family => rootView.Guide.Say(QuestRootModel.BalloonText(family)));
        Bind(view.OnUpQuestBtn, _ => rootView.Guide.Greet());
    }

    protected override Task Open() => OpenScene(isCharaWait: true, headerForce: true, footerForce: true);

    protected override async Task AfterOpen()
    {
        await ShowSubTutorial(SubTutorialSceneType.QuestTop);
        rootView.Guide.Speak();
        // Don't wait for the animation, so that the player can already go on.
        BreakLocks([.. model.QuestBtns.Where(button => button.IsFirstUnlock)]).Forget();
    }

    async Task BreakLocks(QuestTopButtonModel[] opened)
    {
        if (opened.Length == 0)
            return;
        await Clock.Frames(FramesBeforeUnlock, Gone);
        PlaySe(Se.Unlock);
        UnseenUnlocks.Clear();
        foreach (QuestTopButtonModel button in opened)
            button.IsFirstUnlock = false;
        await Task.WhenAll(opened.Select(button => view[button.Family].UnlockAnim()));
        StopIfOver();
        view.UpdateView(model);
    }

    async Task Enter(QuestType family)
    {
        if (family is QuestType.Finis or QuestType.Camp)
        {
            view[QuestType.Finis].Button.UpdateInteractable(false);
            await FadeOut();
        }
        if (family == QuestType.Event)
            rootView.Guide.Say(QuestRootModel.BalloonText(family));
        rootView.Guide.Silence();
        root.Enter(family);
    }
}
