using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that no request, however it is made, can crash an endpoint or bring more than was paid for.</summary>
public sealed class AbuseTests : ServerTestBase
{
    /// <summary>
    /// The number of entries that are picked at random from a longer list, for example from the changed versions of a request.
    /// </summary>
    const int Samples = 2;

    static readonly string[] kindsOfIds = ["unit_id", "sister_unit_id", "item_id", "u_equip_id", "quest_id", "stage_id", "open_id"];

    readonly Random random = new(int.Parse(Environment.GetEnvironmentVariable("ABUSE_SEED") ?? "1"));
    readonly HashSet<(ApiName, IQuestFamily?)> abused = [];
    readonly List<Errand> taken = [];

    Playthrough play = null!;
    Player stranger = null!;

    [Fact]
    public async Task No_endpoint_crashes_or_gives_what_is_not_paid_for()
    {
        await SignIn();
        stranger = Server.AddAccount(8);
        string strangersThings = $"{Server.Arrange(stranger, Holdings.Of)}";
        play = new Playthrough(Server.World, Player) { BeforeSending = Abuse };

        play.PlayADay(rounds: 3);
        Assert.Equal(strangersThings, $"{Server.Arrange(stranger, Holdings.Of)}");
        // Go on to the Sunday of the same week: the vote has its result, and the raids are in their last phase.
        Time.Now = Time.Now.AddDays(4);
        play.PlayADay(rounds: 2);

        // So far, these changed requests were undone. Now keep their effects: no later request and no later start of the server may fail
        // because of them.
        foreach (Errand twisted in taken.Where(each => !each.IsOnlyTried).GroupBy(each => each.Name).SelectMany(Some))
            play.Rehearsal.Keep(twisted);
        play.BeforeSending = (_, _, _) => { };
        play.PlayADay(rounds: 1);

        Assert.True(play.Rehearsal.Faults.Count == 0, string.Join("\n\n", play.Rehearsal.Faults.Values));
        Assert.True(!play.Unreached.Any(), $"Add to {nameof(Examples)} a good request for: {string.Join(", ", play.Unreached)}");
        // The box gacha is the only family of quests without a battle: it has teams, but no stages.
        Assert.IsType<BoxFamily>(Assert.Single(Server.World.Features.All<IQuestFamily>().Except(play.Fought)));
        await Restart();
        Assert.NotNull(Player);
    }

    IEnumerable<T> Some<T>(IEnumerable<T> all) => all.OrderBy(_ => random.Next()).Take(Samples);

    void Abuse(Errand good, Holdings fair, IQuestFamily? family)
    {
        IEnumerable<Twist> twists = new Twists(Foreign).Of(good);
        foreach (var (twisted, namesTheSame) in abused.Add((good.Name, family)) ? twists : Some(twists))
        {
            if (play.Rehearsal.Try(twisted) is not { } change)
                continue;
            taken.Add(twisted);
            if (namesTheSame && fair.HasLoss && change.CostsNoMoreThan(fair) && change.Gained > fair.Gained)
                play.Rehearsal.Fail(twisted, "gives more for no more", $"{change}\n  instead of: {fair}");
        }
    }

    IEnumerable<string> Foreign(string id) =>
        [.. Some(play.Seen.Of(id)), .. kindsOfIds.SelectMany(kind => Some(play.Seen.Of(kind)).Take(1)), stranger.OpenId, Player.OpenId];
}
