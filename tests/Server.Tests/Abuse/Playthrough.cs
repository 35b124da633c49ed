using VEM.Network.Domain;

namespace VEM.Server.Tests;

/// <summary>
/// Plays as a rich player who uses every endpoint and fights in every quest. The requests are made from what earlier answers contain, so
/// new features are included automatically.
/// </summary>
sealed class Playthrough
{
    const int RequestsAnEndpoint = 3;

    /// <summary>
    /// The number of stages that are played of each quest in one round. Events are played completely, because their stages differ most.
    /// </summary>
    const int StagesAQuest = 2;

    /// <summary>The number of requests that are guessed for an endpoint once it has accepted one.</summary>
    const int LaterGuesses = 12;
    const int Plenty = 2000;
    const int Rank = 40;

    /// <summary>
    /// The endpoints for which no requests are guessed. <see cref="Fight"/> uses those for battles, and the debug draw is free on purpose.
    /// </summary>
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

    /// <summary>
    /// Called before each valid request, with what the player will gain and lose by this request. For requests of a battle, the battle's
    /// family of quests is passed too.
    /// </summary>
    public Action<Errand, Holdings, IQuestFamily?> BeforeSending { get; set; } = (_, _, _) => { };

    /// <summary>The endpoints that haven't accepted any request yet.</summary>
    public IEnumerable<ApiName> Unreached => Rehearsal.Endpoints.Keys.Except(reached).Order();

    public HashSet<IQuestFamily> Fought { get; } = [];

    /// <param name="rounds">
    /// How often all endpoints and quests are tried. Each round gets further, because it uses what the previous one has seen and unlocked.
    /// </param>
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

    /// <summary>
    /// Returns the stages to play: those in the server's answers, and all stages of events, because the answers list only some of them.
    /// </summary>
    IEnumerable<int> Stages() =>
        Seen.Of("stage_id").Select(int.Parse).Union(EventTable.All.SelectMany(each => each.Stages).Select(stage => stage.Id));

    /// <summary>Unlocks every family of quests, achieves every mission, and gives the player enough to pay for everything.</summary>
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

    /// <summary>
    /// Removes borrowed sisters from the teams. A sister can be borrowed only a few times a day, and after that, her team couldn't fight.
    /// </summary>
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
        // Some stages must be released before a battle, and only a released stage can be given up.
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

    /// <summary>Tries the request that ends the battle, and undoes it. Then plays the battle, which is won immediately.</summary>
    bool Battle(Errand start, ApiName end, IQuestFamily family)
    {
        if (Rehearsal.Peek(start) is not BattleStartResultEntity begun)
            return false;
        Errand victory = Errand.Of(end, Examples.Victory(begun)) with { Prepare = _ => Rehearsal.Send(start), IsOnlyTried = true };
        // The end of a practice battle is not reported to the family of quests.
        Visit(victory, end == ApiName.BattleEnd ? family : null);
        return Visit(start, family);
    }

    static void UpTo<T>(int count, IEnumerable<T> all, Func<T, bool> succeeds) => _ = all.Where(succeeds).Take(count).Count();
}
