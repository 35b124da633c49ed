using VEM.Network.Domain;

namespace VEM.Server.Tests;

/// <summary>
/// A rich player who uses every endpoint of the table and fights in every quest, going by what the answers tell. A new
/// feature is played without a line here.
/// </summary>
sealed class Playthrough
{
    const int RequestsAnEndpoint = 3;

    /// <summary>In one round. Events are played through, for their stages differ most.</summary>
    const int StagesAQuest = 2;

    /// <summary>For an endpoint that has taken a request already.</summary>
    const int LaterGuesses = 12;
    const int Plenty = 2000;
    const int Rank = 40;

    /// <summary>They are played by <see cref="Fight"/>; the debug draw is a gift by its nature.</summary>
    static readonly ApiName[] notGuessed =
    [
        ApiName.BattleStart,
        ApiName.BattleEnd,
        ApiName.MockBattleStart,
        ApiName.MockBattleEnd,
        ApiName.BattleSkip,
        ApiName.DebugGachaExec,
    ];

    readonly HashSet<ApiName> reached = [ApiName.DebugGachaExec];
    readonly HashSet<int> won = [];

    public Playthrough(World world, Player player)
    {
        Rehearsal = new Rehearsal(world, player);
        Seen = new Sightings(Rehearsal.Endpoints.Values.Select(each => each.Request), new Random(1));
    }

    public Rehearsal Rehearsal { get; }
    public Sightings Seen { get; }

    /// <summary>Hears of each good request before it is sent: what it will change, and for a battle's its family.</summary>
    public Action<Errand, Holdings, IQuestFamily?> BeforeSending { get; set; } = (_, _, _) => { };

    /// <summary>The endpoints that have refused all that was tried.</summary>
    public IEnumerable<ApiName> Unreached => Rehearsal.Endpoints.Keys.Except(reached).Order();

    public HashSet<IQuestFamily> Fought { get; } = [];

    /// <param name="rounds">Each goes deeper, by what the one before has seen and opened.</param>
    public void PlayADay(int rounds)
    {
        Rehearsal.Arrange(Enrich);
        foreach (Errand example in Rehearsal.Arrange(Examples.For))
            Visit(example);
        for (int round = 0; round < rounds; round++)
        {
            foreach (ApiName name in Rehearsal.Endpoints.Keys.Except(notGuessed).Order())
                UpTo(
                    RequestsAnEndpoint,
                    Seen.Guesses(name, Rehearsal.Endpoints[name].Request)
                        .TakeWhile((_, tried) => tried < LaterGuesses || !reached.Contains(name)),
                    guess => Visit(guess)
                );
            Rehearsal.Arrange(SendRentalsHome);
            foreach (var quest in Stages().Except(won).Order().GroupBy(stage => stage / 1000).ToArray())
                UpTo(EventTable.Find(quest.Key) is null ? StagesAQuest : int.MaxValue, quest, Fight);
        }
    }

    /// <summary>An event's list shows too few of its stages for the last ones to be reached.</summary>
    IEnumerable<int> Stages() =>
        Seen.Of("stage_id").Select(int.Parse).Union(EventTable.All.SelectMany(each => each.Stages).Select(stage => stage.Id));

    /// <summary>Every family is open, every mission achieved, and everything can be paid.</summary>
    static void Enrich(Call call)
    {
        int lastKey = Unlocks.All.Max(unlock => unlock.Stage);
        foreach (MainStage stage in MainQuestTable.Stages.Where(each => each.Difficulty == Difficulty.Normal && each.Id <= lastKey))
            call.Player.Get<MainQuestBook>().Stages.Note(stage.Id, rank: 1, score: 0);
        foreach (RunningMissions run in call.Missions(_ => true))
            run.Sheet.Progress = run.List.Missions.ToDictionary(mission => mission.Id, run.TargetOf);
        var profile = call.Player.Get<ProfileBook>();
        profile.Rank = Math.Max(profile.Rank, Rank);
        call.Grant([
            Reward.Coins(Plenty * Plenty),
            Reward.Stones(Plenty * 50),
            .. ItemTable.All.Select(item => Reward.Item(item.Id, Math.Max(0, Math.Min(Plenty, item.Limit / 2) - call.Held(item.Id)))),
        ]);
    }

    /// <summary>The day's few rentals would end the fighting early.</summary>
    static void SendRentalsHome(Call call)
    {
        var saved = call.Player.Get<TeamBook>();
        foreach (var (key, team) in saved.Teams.ToArray())
            saved.Teams[key] = team with { Sisters = Array.FindAll(team.Sisters, sister => !sister.IsBorrowed) };
    }

    bool Visit(Errand errand, IQuestFamily? family = null)
    {
        if (Rehearsal.Try(errand) is not { } change)
            return false;
        reached.Add(errand.Name);
        BeforeSending(errand, change, family);
        if (!errand.IsOnlyTried && Rehearsal.Keep(errand) is { } answer)
            Seen.Note(errand, answer);
        return true;
    }

    bool Fight(int stage)
    {
        IQuestFamily? family = Rehearsal.Arrange(call =>
        {
            call.Grant(Reward.Stamina(Math.Max(0, call.Player.Get<ProfileBook>().MaxStamina - call.Stamina())));
            return call.World.Features.All<IQuestFamily>().SingleOrDefault(each => each.Has(stage));
        });
        var order = new BattleStartRequestEntity
        {
            stage_id = stage,
            team_id = 1,
            wave_count = 1,
        };
        if (family is null)
            return false;
        if (!Fought.Contains(family) && Battle(Errand.Of(ApiName.MockBattleStart, order), ApiName.MockBattleEnd, family))
            Fought.Add(family);
        // Some stages have to be released first, and only then can they be given up.
        if (ErrandsAbout(stage, "StageUnlock").Any(release => Visit(release, family)))
            UpTo(1, ErrandsAbout(stage, "StageRetire"), retreat => Visit(retreat with { IsOnlyTried = true }, family));
        if (!Battle(Errand.Of(ApiName.BattleStart, order), ApiName.BattleEnd, family))
            return false;
        won.Add(stage);
        Fought.Add(family);
        Visit(
            Errand.Of(
                ApiName.BattleSkip,
                new BattleSkipRequestEntity
                {
                    stage_id = stage,
                    team_id = 1,
                    exec_count = 1,
                }
            ),
            family
        );
        return true;
    }

    IEnumerable<Errand> ErrandsAbout(int stage, string nameEnd) =>
        from name in Rehearsal.Endpoints.Keys
        where $"{name}".EndsWith(nameEnd)
        select new Errand(name, new() { ["stage_id"] = stage });

    /// <summary>Its end is tried as a request of its own; then the start is visited, which brings the victory with it.</summary>
    bool Battle(Errand start, ApiName end, IQuestFamily family)
    {
        if (Rehearsal.Peek(start) is not BattleStartResultEntity begun)
            return false;
        Errand victory = Errand.Of(end, Examples.Victory(begun)) with { Prepare = _ => Rehearsal.Send(start), IsOnlyTried = true };
        // No family hears of the end of a practice.
        Visit(victory, end == ApiName.BattleEnd ? family : null);
        return Visit(start, family);
    }

    static void UpTo<T>(int count, IEnumerable<T> all, Func<T, bool> succeeds) => _ = all.Where(succeeds).Take(count).Count();
}
