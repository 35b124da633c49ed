using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server.Tests;

// How the player spends time and stamina.
public abstract partial class SensiblePlayer
{
    /// <summary>
    /// The fraction of the recommended power with which a stage is worth a try. After a day without a new stage of the main quest, the player
    /// tries the next one anyway.
    /// </summary>
    const double Daring = 0.8;

    /// <summary>After this number of defeats, the player doesn't try the stage again until the next visit to the game.</summary>
    const int MostDefeats = 2;

    const int PracticeCategory = 7;

    /// <summary>The kinds of events whose stages the player can begin by only paying their cost.</summary>
    static readonly EventKind[] plainEvents = [EventKind.Story, EventKind.BossRush, EventKind.Subdue, EventKind.Theme];

    /// <param name="Strength">The team's power as a fraction of the recommended one.</param>
    protected sealed record Attempt(int Day, Stage Stage, double Strength, bool IsWon);

    readonly List<int> defeats = [];
    int battlesLeft;
    int lastAdvance;

    protected List<Attempt> Fought { get; } = [];

    StageResults MainBook => Player.Get<MainQuestBook>().Stages;

    /// <summary>Returns the first stage that isn't cleared yet, leaving out the challenges; null at the end of the quest.</summary>
    protected MainStage? Next(Difficulty difficulty) =>
        MainQuestTable.Stages.FirstOrDefault(main =>
            main.Difficulty == difficulty && !main.Stage.IsChallenge && !MainBook.IsCleared(main.Id)
        );

    async Task Advance(Difficulty difficulty)
    {
        foreach (MainStage main in MainQuestTable.Stages.Where(main => main.Difficulty == difficulty))
        {
            if (MainBook.IsCleared(main.Id) || Player.Get<MainQuestBook>().LockOf(main) is not null)
                continue;
            if (await Conquer(main.Stage, () => MainBook.IsCleared(main.Id), daring: lastAdvance < Day - 1 ? 0 : Daring))
                lastAdvance = Day;
        }
    }

    async Task Climb()
    {
        foreach (TowerFloor floor in TowerTable.FloorsOf(TowerTable.Normal).Skip(Climbed()))
        {
            if (!await Conquer(floor.Stage, () => Climbed() >= floor.Number))
                return;
        }

        int Climbed() => Arrange(call => call.AscentOf(TowerTable.Normal).Cleared());
    }

    async Task PlayEvents()
    {
        EventStage[] stages = Arrange(call => plainEvents.SelectMany(call.RunningEvents).SelectMany(visit => visit.Event.Stages).ToArray());
        foreach (EventStage stage in stages.Where(stage => !stage.IsDamageChallenge).OrderBy(stage => stage.Level))
        {
            if (Arrange(call => new EventVisit(call, stage.Event).LockOf(stage)) is null)
                await Conquer(stage.AsStage(), () => Arrange(call => call.VisitEvent(stage.Event.Id).IsCleared(stage)), stage.Cost);
        }
    }

    /// <summary>
    /// Uses the day's attempts that cost no stamina. Of the quests for gems, the player chooses the one whose gems the team lacks most.
    /// </summary>
    async Task Patrol()
    {
        foreach (SearchKind kind in SearchTable.KindsOf(QuestKind.Patrol))
            await Search(SearchTable.QuestsOf(kind).Single());
        SearchKind gems = SearchTable.KindsOf(QuestKind.Practice).Single(kind => kind.Limit == DailyLimit.Challenges);
        CharacterAttribute wanted = Members.Select(member => member.Who.Attribute).Distinct().MinBy(Plenty);
        await Search(SearchTable.QuestsOf(gems).ElementAt((int)wanted - 1));

        double Plenty(CharacterAttribute attribute) =>
            Members.Where(member => member.Who.Attribute == attribute).Average(member => member.Releases)
            + Held(Growth.ReleaseItems[attribute].Orb) / 10.0;
    }

    /// <summary>
    /// Plays the practice quests. A keen player plays the two that bring the most. A casual one wins new stages, and then skips all quests
    /// together.
    /// </summary>
    async Task Practise()
    {
        SearchKind[] kinds = [.. SearchTable.KindsOf(QuestKind.Practice).Where(kind => kind.Limit == DailyLimit.RewardUps)];
        if (habits.IsKeen)
        {
            foreach (SearchKind kind in kinds.Reverse().Take(2))
                await Search(SearchTable.QuestsOf(kind).Single());
            return;
        }
        foreach (SearchKind kind in kinds)
            await Master(SearchTable.QuestsOf(kind).Single());
        var practices = new QuestDailySkipDataRequest { quest_category = PracticeCategory };
        DailySkipQuestDataEntity[] offered = (await Do<QuestDailySkipDataRepository>(ApiName.DailySkipData, practices)).result.quest_list;
        await Skip(
            offered.Where(row => row.clear_stage_count > 0).DistinctBy(row => row.quest_type).Select(row => (row.stage_id, row.skip_count))
        );
    }

    /// <summary>Wins the next stages if possible. The rest of the day's attempts is used to skip the highest cleared stage.</summary>
    async Task Search(SearchStage[] stages)
    {
        await Master(stages);
        if (stages.LastOrDefault(IsCleared) is not { } best)
            return;
        int runs = CountsLeft(best);
        await Skip([(best.Id, best.StaminaCost == 0 ? runs : Math.Min(runs, Envelope.user_data.stamina / best.StaminaCost))]);
    }

    async Task Master(SearchStage[] stages)
    {
        foreach (SearchStage stage in stages)
        {
            if (CountsLeft(stage) > 0 && Arrange(call => call.LockOf(stage)) is null)
                await Conquer(stage.Stage with { Stamina = stage.StaminaCost }, () => IsCleared(stage));
        }
    }

    async Task Skip(IEnumerable<(int Stage, int Runs)> orders)
    {
        DailySkipExecRequestEntity[] list =
        [
            .. orders
                .Where(order => order.Runs > 0)
                .Select(order => new DailySkipExecRequestEntity { stage_id = order.Stage, exec_count = order.Runs }),
        ];
        if (list.Length > 0)
            await Do(ApiName.DailySkipExec, new QuestDailySkipExecRequest { exec_list = list });
    }

    bool IsCleared(SearchStage stage) => Player.Get<SearchBook>().Stages.IsCleared(stage.Id);

    int CountsLeft(SearchStage stage) => Arrange(call => call.CountsLeft(stage.Kind));

    /// <summary>
    /// Spends the stamina on skips of the highest stage that can be skipped. Before that, one battle may make a higher stage skippable.
    /// </summary>
    async Task SpendStamina()
    {
        Stage[] cleared =
        [
            .. MainQuestTable
                .Stages.Select(main => main.Stage)
                .Where(stage => !stage.IsChallenge && MainBook.IsCleared(stage.Id))
                .OrderBy(stage => stage.Level),
        ];
        if (cleared.LastOrDefault(stage => Strength(stage) >= 1.2) is { } easy && !easy.CanBeSkipped(MainBook) && CanFight(easy))
            await Fight(easy);
        while (
            cleared.LastOrDefault(stage => stage.CanBeSkipped(MainBook)) is { } best
            && Envelope.user_data.stamina / best.Stamina is > 0 and int runs
        )
            await Do(
                ApiName.BattleSkip,
                new BattleSkipRequestEntity
                {
                    stage_id = best.Id,
                    team_id = FirstTeam,
                    exec_count = Math.Min(runs, StageRules.Values.MostSkips),
                }
            );
    }

    /// <returns>Whether the stage is cleared.</returns>
    async Task<bool> Conquer(Stage stage, Func<bool> isCleared, Reward? ticket = null, double daring = Daring)
    {
        while (!isCleared() && CanFight(stage, daring) && (ticket is null || CanPay(ticket)))
            await Fight(stage);
        return isCleared();
    }

    double Strength(Stage stage) => (double)Power / stage.Opposition().RecommendedPower;

    bool CanFight(Stage stage, double daring = Daring) =>
        battlesLeft > 0
        && defeats.Count(id => id == stage.Id) < MostDefeats
        && Envelope.user_data.stamina >= stage.Stamina
        && Strength(stage) >= daring;

    async Task Fight(Stage stage)
    {
        double strength = Strength(stage);
        var order = new BattleStartRequestEntity { stage_id = stage.Id, team_id = FirstTeam };
        BattleOutcome outcome = InstantBattle.Play((await Do<BattleStartRepository>(ApiName.BattleStart, order)).result);
        await Do(ApiName.BattleEnd, new BattleEndRequestEntity { battle_data = outcome.Statistics });
        battlesLeft--;
        Fought.Add(new(Day, stage, strength, outcome.Status == BattleEndStatus.Win));
        if (!Fought[^1].IsWon)
            defeats.Add(stage.Id);
    }
}
