using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>Tests that the rewards of an ended run are given exactly once, even if giving them fails at first.</summary>
public sealed class RunEndTests : ServerTestBase
{
    const string Text = "test";

    readonly Faulty faulty = new();

    /// <summary>Gives a present at the end of a run, unless the test makes it fail.</summary>
    sealed class Faulty : IRunEnd
    {
        public bool Fails { get; set; }

        /// <summary>The lowest order of all, so that this class is called first.</summary>
        public int Order => -2;

        public void Settle(Call call)
        {
            call.SendPresent(Reward.Coins(1), Text);
            if (Fails)
                throw new InvalidOperationException();
        }
    }

    protected override ServerOptions Change(ServerOptions options) => options with { Extras = [faulty] };

    int Sent(string text) => Player.Get<PresentBook>().Waiting.Count(present => present.Text.Contains(text));

    [Fact]
    public async Task A_fault_in_one_costs_neither_the_game_nor_the_others_and_is_tried_again()
    {
        await SignIn();
        int before = Sent(Text);
        Tower tower = Arrange(call => call.RunningTower());
        Arrange(call => call.Ascend(tower, tower.Steps![^1].Need));
        int owed = tower.Steps!.Length - Arrange(call => call.AscentOf(tower).StepsGiven);

        (ExpectsCrash, faulty.Fails) = (true, true);
        Time.Now = Time.Now.AddDays(14);
        await Visit();
        await Visit();
        Assert.Equal((before, owed), (Sent(Text), Sent(tower.Name)));
        Assert.Single(Server.Faults);

        faulty.Fails = false;
        await Restart();
        await Visit();
        await Visit();
        Assert.Equal((before + 1, owed), (Sent(Text), Sent(tower.Name)));
    }

    [Fact]
    public async Task What_could_not_be_settled_in_time_is_given_after_the_next_run_has_begun()
    {
        await SignIn();
        GameEvent game = Arrange(call => call.RunningEvents(EventKind.Subdue).First().Event);
        Arrange(call =>
        {
            EventProgress progress = new EventVisit(call, game).Progress;
            progress.Count = game.Tracks[0].Steps[0].Need;
            progress.StepsGiven.Clear();
        });
        do
        {
            Time.Now = Time.Now.AddDays(1);
            Server.World.State.Get<RunEndBook>().SettledOn = DateOnly.FromDateTime(Time.Now.Date);
        } while (Arrange(call => new EventVisit(call, game).Progress.Count) > 0);
        Assert.Equal(0, Sent(game.Name));

        for (int days = 0; days < 2; days++)
        {
            Time.Now = Time.Now.AddDays(1);
            await Visit();
            Assert.Equal(1, Sent(game.Name));
        }
    }

    async Task Visit()
    {
        await Ask<HomeDataRepository>(ApiName.HomeData);
        Assert.Equal(1000, Envelope.code);
    }
}
