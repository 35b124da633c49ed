namespace VEM.Tests;

/// <summary>The event to which the stages of a <see cref="TestFamily"/> belong.</summary>
public sealed class TestEvent : EventDataModel
{
    public int ChallengesLeft { get; set; } = 2;

    /// <summary>Changes the server's answer about the teams.</summary>
    public Action<TeamListEntity> Adjust { get; init; } = _ => { };

    public QuestMainPresenterElementsModel Way(QuestMainPresenterElementsModel toStage) =>
        toStage with
        {
            QuestCategory = QuestCategory.Camp,
            EventDataModel = this,
        };
}

/// <summary>
/// A quest family like those of the real features. It limits the number of battles, keeps its own choice of team, and has a panel with an
/// additional button.
/// </summary>
[QuestFamily(QuestCategory.Camp)]
public sealed class TestFamily(ActionPresenter owner, QuestRootModel root) : QuestFamily(owner, root)
{
    public const string PanelPath = "Assets/Prefabs/View/Team/TestPanel.prefab";
    public const string Panel = """
        <VEMTextLabel anchor="Stretch">
          <Use template="Kit/ButtonWhite" name="Refill" anchor="Bottom"><With.TeamTopButtonMark button="SoloRaidRetire"/></Use>
        </VEMTextLabel>
        """;

    TestEvent Event => (TestEvent)Root.EventDataModel!;

    public override eTeamScreenType ScreenType => eTeamScreenType.Camp;
    public override TeamTopLowerButtonType LowerRow => TeamTopLowerButtonType.Camp;
    public override SortieCost Cost => SortieCost.Challenges(Event.ChallengesLeft);
    protected override SaveManager.Key SavedTeamKey => SaveManager.Key.CampSelectTeamId;
    protected override QuestSubPresenterType BackTarget => QuestSubPresenterType.Top;

    protected override Teams CreateTeams() => new Adjusted(this, Event);

    public override async Task ShowPanel(ISortie sortie)
    {
        sortie.View.Layout.Show(SortiePart.BossUnlock, isShown: false);
        (await sortie.LoadPanel<VEMTextLabel>(PanelPath)).SetText($"{Stage.stage_name}のパネル");
    }

    public override Task? Press(TeamTopButtonType button, ISortie sortie) =>
        button == TeamTopButtonType.SoloRaidRetire ? Refill(sortie) : base.Press(button, sortie);

    async Task Refill(ISortie sortie)
    {
        await sortie.View.PlayWarning();
        if (await CheckDialogPopup("確認", "回数を回復しますか？"))
            Event.ChallengesLeft++;
        sortie.View.OffWarning();
        sortie.Redraw();
    }

    sealed class Adjusted(ActionPresenter owner, TestEvent played) : Teams(owner)
    {
        public override async Task<TeamListRepository> List()
        {
            TeamListRepository list = await base.List();
            played.Adjust(list.result);
            return list;
        }
    }
}
