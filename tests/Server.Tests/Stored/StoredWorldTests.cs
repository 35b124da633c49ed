using System.Text.Json.Nodes;
using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that the worlds of all earlier versions can be carried over to this one.</summary>
public sealed class StoredWorldTests : ServerTestBase
{
    const string Advice = "Players' worlds have it. Undo the change, or add a step to Upgrades.All (docs/server.md).";

    Start start = Start.Seasoned;

    protected override ServerOptions Change(ServerOptions options) => options with { Start = start };

    public static TheoryData<string> Kept => [.. KeptWorld.Names];

    /// <summary>Creates the stored world of this version if it is missing.</summary>
    [Fact]
    public async Task A_well_played_world_of_this_version_is_kept()
    {
        string name = $"world-{Upgrades.All.Version()}";
        if (KeptWorld.Names.Contains(name))
            return;
        await SignIn();
        var play = new Playthrough(Server.World, Player);
        play.PlayADay(rounds: 2);
        Time.Now = Time.Now.AddDays(1);
        play.PlayADay(rounds: 1);
        Arrange(call => call.Grant(Reward.Stamina(100)));
        Arrange(call => call.BeginBattle(new() { stage_id = MainQuestTable.Stages.First().Id, team_id = 1 }));
        await LeaveANewcomerAtTheFirstDraw();
        await Restart(meanwhile: () => KeptWorld.Save(WorldFile, name));
        Assert.Fail($"{name}.sql was missing and has been made. Commit it.");
    }

    async Task LeaveANewcomerAtTheFirstDraw()
    {
        start = Start.New;
        await Restart();
        await SignIn(8);
        await Ask<TutorialUpdateRepository>(ApiName.TutorialUpdate, new TutorialUpdateRequest { tutorial_id = Examples.TutorialDrawStep });
        await Ask<GachaExecutionRepository>(ApiName.TutorialGachaExec);
    }

    [Theory, MemberData(nameof(Kept))]
    public async Task Nothing_that_was_stored_is_lost_in_reading(string name)
    {
        await Restart(meanwhile: () => KeptWorld.Restore(name, WorldFile));

        string[] lost = [];
        await Restart(meanwhile: () =>
        {
            using var file = new WorldFile(WorldFile, Upgrades.All.Version());
            lost = [.. file.ReadAll().SelectMany(LostOf).Distinct()];
        });
        Assert.True(lost.Length == 0, $"No longer read: {string.Join(", ", lost.Take(10))}. {Advice}");
    }

    static IEnumerable<string> LostOf(StoredDocument stored) =>
        DocumentAttribute.Kinds.TryGetValue(stored.Name, out Type? type)
            ? Lost(stored.Name, JsonNode.Parse(stored.Text), JsonNode.Parse(DocumentJson.Write(DocumentJson.Read(stored.Text, type))))
            : [stored.Name];

    static IEnumerable<string> Lost(string path, JsonNode? stored, JsonNode? read) =>
        (stored, read) switch
        {
            (JsonObject before, JsonObject now) => before.SelectMany(field =>
                now.ContainsKey(field.Key) ? Lost($"{path}/{field.Key}", field.Value, now[field.Key]) : [$"{path}/{field.Key}"]
            ),
            (JsonArray before, JsonArray now) when before.Count == now.Count => before
                .Zip(now)
                .SelectMany(pair => Lost($"{path}/*", pair.First, pair.Second)),
            _ => JsonNode.DeepEquals(stored, read) ? [] : [path],
        };

    [Theory, MemberData(nameof(Kept))]
    public void No_thing_that_a_player_may_hold_has_left_the_tables(string name)
    {
        IEnumerable<Reward> retired = Upgrades.All.Select(step => step.RetiredItem).OfType<int>().Select(id => Reward.Item(id));
        Reward[] gone = [.. KeptWorld.ThingsOf(name).Except(retired).Where(thing => !thing.Exists)];
        Assert.True(gone.Length == 0, $"Gone: {string.Join<Reward>(", ", gone)}. {Advice}");
    }

    [Theory, MemberData(nameof(Kept))]
    public async Task Its_player_plays_on_in_the_same_week_and_a_year_later(string name)
    {
        await Restart(meanwhile: () => KeptWorld.Restore(name, WorldFile));
        await SignIn();
        Assert.Equal((1, 2), (Player.Id, Server.World.Accounts.All.Count));

        var play = new Playthrough(Server.World, Player);
        foreach (int days in (int[])[2, 365])
        {
            Time.Now = Time.Now.AddDays(days);
            play.Rehearsal.Keep(new Errand(ApiName.BattleEnd, []));
            play.PlayADay(rounds: 1);
        }
        Assert.True(play.Rehearsal.Faults.Count == 0, string.Join("\n\n", play.Rehearsal.Faults.Values));
    }
}
