namespace VEM.Quest;

/// <summary>
/// The main quest on the sortie screen. The arrows also lead to other chapters. A challenge stage can cost an item instead of stamina.
/// </summary>
[QuestFamily(QuestCategory.Main)]
public class MainFamily(ActionPresenter owner, QuestRootModel root) : QuestFamily(owner, root)
{
    MainStageRoad road = new([]);

    /// <summary>What was unlocked, as reported with the list of stages. The server reports it only once.</summary>
    ContentsUnlockListEntity[] news = [];

    public override eTeamScreenType ScreenType => Root.IsChallengeQuest ? eTeamScreenType.ChallengeQuest : eTeamScreenType.NormalQuest;
    public override SortieCost Cost => UsesItem ? Item : base.Cost;

    SortieCost Item => SortieCost.Item(Stage.cost_item_data);
    bool HasItem => Root.IsChallengeQuest && Item is { Need: > 0, IsEnough: true };
    bool UsesItem => HasItem && GameManager.Instance.SaveManager.PrefersChallengeItem;

    public override bool OffersBonusChoice => HasBoxGacha;

    /// <summary>
    /// Whether a box gacha is running. During this time, the stages give the gacha's item, and team members can have bonuses.
    /// </summary>
    bool HasBoxGacha => Root.BoxGachaQuestId >= 0;

    protected override Teams CreateTeams() => new MainTeams(this);

    async Task<QuestStageListRepository> StageList()
    {
        if (RepositoryClient.Get(ApiName.MainStageList) is not QuestStageListRepository list)
        {
            list = await Fetch<QuestStageListRepository>(ApiName.MainStageList);
            news = list.result.unlock_list;
        }
        Root.BoxGachaQuestId = list.result.box_gacha_quest_id;
        return list;
    }

    public override async Task<bool> HasArrows()
    {
        QuestStageListRepository list = await StageList();
        road = new(list.result.contents_list.FirstOrDefault(block => block.class_type == Root.SelectDifficultyType)?.quest_list ?? []);
        return road.LeadsOnFrom(Root.StageId);
    }

    public override StageChoice? Neighbour(int step) =>
        road.Beside(Root.StageId, step) is { } next ? new(next.quest_id, next.stage_id) : null;

    protected override void OnChosen() => Root.StageCondition = road.ChapterOf(Root.StageId)?.clear_status ?? Root.StageCondition;

    public override Task ShowPanel(ISortie sortie)
    {
        sortie.View.Stage.UpdateDifficulty(isHard: Root.SelectDifficultyType > QuestListModel.Normal);
        sortie.View.Layout.Show(SortiePart.AutoSale);
        sortie.View.Layout.Show(SortiePart.SpecialAttack, HasBoxGacha);
        sortie.View.Layout.Show(SortiePart.ChallengeItem, Root.IsChallengeQuest && Item.Need > 0);
        return ShowItem(sortie);
    }

    Task ShowItem(ISortie sortie) =>
        Root.IsChallengeQuest && Item.Need > 0 ? sortie.View.Departure.UpdateUseItem(Item, UsesItem) : Task.CompletedTask;

    public override void SubscribeTriggers(ISortie sortie) =>
        On(sortie.View.Departure.OnClickUseItemBtn, () => ToggleItem(sortie), Se.Select);

    Task ToggleItem(ISortie sortie)
    {
        GameManager.Instance.SaveManager.SetValue(SaveManager.Key.IsChallengeUseItem, UsesItem ? 0 : 1);
        GameManager.Instance.SaveManager.Save();
        sortie.Redraw();
        return ShowItem(sortie);
    }

    /// <summary>Shows what was unlocked. Usually the list of stages shows this, but after a battle this screen can open first.</summary>
    public override async Task AfterOpen(ISortie sortie)
    {
        (ContentsUnlockListEntity[] told, news) = (news, []);
        if (await new UnlockNotice(this).AskLink(told, nowhere: Presenter.Mission) is { Presenter: not Presenter.Mission } next)
            await sortie.Leave(next, History());
    }

    protected override void FillStart(BattleStartRequestEntity request, bool isPractice)
    {
        if (UsesItem && !isPractice)
            request.cost_type = BattleStartRequestEntity.CostTypeItem;
    }

    public override async Task AfterSkip(BattleSkipResultEntity result, int runs, ISortie sortie)
    {
        await base.AfterSkip(result, runs, sortie);
        if (!HasBoxGacha || result.active_box_gacha.IsSet())
            return;
        (await StageList()).result.box_gacha_quest_id = Root.BoxGachaQuestId = -1;
        await sortie.ShowStage(Current);
    }

    /// <summary>
    /// The ordinary teams. While a box gacha is running, they are fetched with the requests of its event, whose answers contain the
    /// bonuses.
    /// </summary>
    sealed class MainTeams(MainFamily family) : Teams(family)
    {
        public override async Task<TeamListRepository> List() => await (await Source()).List();

        public override async Task<TeamUnitListRepository> Members() => await (await Source()).Members();

        public override async Task<TeamListItemEntity> Auto(int teamId, AutoCriteria criteria) =>
            await (await Source()).Auto(teamId, criteria);

        async Task<Teams> Source() =>
            (await family.StageList()).result.box_gacha_quest_id is >= 0 and int box ? new EventTeams(family, box) : new Teams(family);
    }
}
