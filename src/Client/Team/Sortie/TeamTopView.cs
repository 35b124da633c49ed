namespace VEM.Team;

/// <summary>The view of the sortie screen: the team and, in a quest, the stage and the start buttons.</summary>
[FromTemplate]
public sealed class TeamTopView : SubViewBase
{
    readonly Subject<TeamTopButtonType> onClickBtn = new();
    readonly Dictionary<TeamTopButtonType, ButtonWrapper> btns = [];

    TeamPanelView team = null!;

    [FromTemplate(Optional = true)]
    StagePanelView? stage;

    [FromTemplate(Optional = true)]
    DepartureView? departure;

    DisplaySettingButtonView autoSellBtn = null!;

    /// <summary>The note for a team with a member who has already fought.</summary>
    [FromTemplate(Optional = true)]
    SceneObject? usedText;

    [FromTemplate(Optional = true)]
    SceneObject? prohibitedText;

    [FromTemplate(Optional = true)]
    TimelinePlayer? warning;

    public TeamPanelView Team => team;
    public StagePanelView Stage => stage ?? throw new InvalidOperationException("The team menu has no stage.");
    public DepartureView Departure => departure ?? throw new InvalidOperationException("The team menu has no start.");
    public TeamTopTypeChange Layout => field ??= new(Object);

    public Observable<TeamTopButtonType> OnClickBtn => onClickBtn;
    public Observable<Unit> OnClickAutoSell => autoSellBtn.OnClick;

    public override void Initialize()
    {
        team.Initialize();
        TakeButtons(Object);
    }

    void TakeButtons(SceneObject root)
    {
        foreach (TeamTopButtonMark mark in root.GetAllInChildren<TeamTopButtonMark>())
        {
            ButtonWrapper button = btns[mark.Button] = mark.Object.GetInChildren<ButtonWrapper>()!;
            button.OnClick.WithoutDoubles().Where(_ => Takes(mark.Button)).Subscribe(_ => onClickBtn.OnNext(mark.Button));
        }
    }

    /// <summary>
    /// Returns whether a button takes the current click. The start button lies where players tap through a battle's result, or on a stage, and
    /// they would pay for a battle that they haven't seen.
    /// </summary>
    bool Takes(TeamTopButtonType button) => button != TeamTopButtonType.Start || Guard.HasPaused;

    /// <summary>Resets whatever the previous kind of quest has shown or locked. Called each time the screen opens.</summary>
    public void Reset(eTeamScreenType type)
    {
        foreach (TeamTopButtonMark mark in stage?.Panel?.GetAllInChildren<TeamTopButtonMark>() ?? [])
            btns.Remove(mark.Button);
        stage?.Reset();
        foreach (ButtonWrapper button in btns.Values)
        {
            button.Object.SetActive(true);
            button.UpdateInteractable(true);
        }
        Layout.UpdateObjectShow(type);
        OffWarning();
        UpdateAutoSell();
    }

    /// <summary>Adds a panel that only one kind of quest has. Its buttons are reported like the screen's own buttons.</summary>
    public T AddPanel<T>(Template template)
        where T : Component
    {
        SceneObject panel = Stage.AddPanel(template);
        TakeButtons(panel);
        return panel.Get<T>()!;
    }

    public ButtonWrapper GetBtn(TeamTopButtonType type) => btns[type];

    /// <summary>Disables all buttons but one.</summary>
    public void AllButtonInteractable(TeamTopButtonType only)
    {
        foreach (var (type, button) in btns)
            button.UpdateInteractable(type == only);
        autoSellBtn.UpdateInteractatble(false);
    }

    public void UpdateAutoSell() =>
        autoSellBtn.SetFilterIcon(
            AutoSell.FromSettings() is { equip_auto_sell_flg: > 0, rarity_list.Length: > 0, equip_part_list.Length: > 0 }
        );

    public void UpdateReadiness(Readiness ready)
    {
        Departure.UpdateCost(ready.Cost);
        Departure.UpdateSkipLock(isLocked: !ready.Skip.UnlockSkip);
        btns[TeamTopButtonType.Start].UpdateInteractable(ready.CanPressStart);
        btns[TeamTopButtonType.Start].SetGrayOut(!ready.CanStart);
        btns[TeamTopButtonType.MockBattle].UpdateInteractable(ready.HasMembers);
        btns[TeamTopButtonType.Skip].UpdateActive(ready.Skip.IsSkip);
        // A locked skip button is grey but can be pressed: it then shows how to unlock skipping.
        btns[TeamTopButtonType.Skip].UpdateInteractable(ready.CanSkip || !ready.Skip.UnlockSkip);
        btns[TeamTopButtonType.Skip].SetGrayOut(!ready.CanSkip);
        prohibitedText?.SetActive(ready.HasProhibited);
        usedText?.SetActive(ready.HasUsed && !ready.HasProhibited);
    }

    /// <summary>Plays the warning that announces a boss. The warning stays until <see cref="OffWarning"/> is called.</summary>
    public Task PlayWarning()
    {
        BattleSe.Play(SoundData.BattleSe.Warning);
        warning?.Object.SetActive(true);
        return warning?.PlayToEnd() ?? Task.CompletedTask;
    }

    public void OffWarning() => warning?.Object.SetActive(false);
}
