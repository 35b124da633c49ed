using VEM.Network.Domain;
using Xunit;

namespace VEM.Server.Tests;

/// <summary>
/// Plays a new account day by day, on auto and without paying money. It may read the server's world to know what the screens would show,
/// but changes it only by requests, and a refusal fails the test. <c>CAREER_SEED</c> sets other random numbers and another first day.
/// </summary>
public abstract partial class SensiblePlayer : ServerTestBase
{
    const int Success = 1000;
    const int FirstTeam = 1;
    const int TutorialDrawStep = 10;

    /// <param name="Hours">The hours at which the player visits the game.</param>
    /// <param name="Battles">The number of battles in a visit. The very first visit has twice as many.</param>
    /// <param name="IsKeen">Whether the player also climbs the tower, plays the events and uses the items that refill stamina.</param>
    protected sealed record Habits(int[] Hours, int Battles, bool IsKeen);

    protected static Habits Casual { get; } = new([20], Battles: 8, IsKeen: false);
    protected static Habits Keen { get; } = new([7, 12, 20], Battles: 12, IsKeen: true);

    Habits habits = Casual;

    protected virtual int Seed => int.TryParse(Environment.GetEnvironmentVariable("CAREER_SEED"), out int seed) ? seed : 1;

    /// <summary>The number of the current day; the first one is 1.</summary>
    protected int Day { get; private set; }

    OwnedCharacter[] Members =>
        [.. Player.Get<TeamBook>().Get(TeamSet.Ordinary, FirstTeam).Characters.Select(Player.Get<CharacterBook>().Get)];

    protected int Power => Arrange(call => Members.Sum(member => call.StatsOf(member).Power()));

    protected override ServerOptions Change(ServerOptions options) => options with { Start = Start.New, Seed = Seed };

    protected async Task Begin(Habits chosen)
    {
        habits = chosen;
        Time.Now += TimeSpan.FromDays(Seed - 1) - Time.Now.TimeOfDay + TimeSpan.FromHours(habits.Hours[0]);
        await SignIn();
        await Do(ApiName.TutorialUpdate, new TutorialUpdateRequest { tutorial_id = TutorialDrawStep });
        await Do(ApiName.TutorialGachaExec);
        await Do(ApiName.TutorialGachaFix);
        await Do(ApiName.TutorialUpdate, new TutorialUpdateRequest { tutorial_id = TutorialBook.TutorialEnd });
    }

    protected async Task PlayDay()
    {
        DateTimeOffset midnight = Time.Now - Time.Now.TimeOfDay + TimeSpan.FromDays(Day == 0 ? 0 : 1);
        Day++;
        foreach (int hour in habits.Hours)
        {
            Time.Now = midnight.AddHours(hour);
            battlesLeft = habits.Battles * (Fought.Count == 0 ? 2 : 1);
            await Visit();
        }
    }

    /// <summary>The experience that was given to characters so far or is still in the items for it. It depends little on luck.</summary>
    protected long Earned =>
        Player.Get<CharacterBook>().Characters.Sum(owned => (long)Growth.Exp.Start(owned.Level) + owned.Exp)
        + Nourishment.Values.Exp.Sum(item => (long)Held(item.Key) * item.Value);

    /// <summary>Returns the state of the account as a line for the test's output.</summary>
    protected string Standing() =>
        $"day {Day}: rank {Envelope.user_data.user_rank}, power {Power}, "
        + $"team {string.Join(' ', Members.Select(member => $"{member.Stars}★{member.Level}"))}, "
        + $"coins {Held(ItemTable.Coin)}, next {Next(Difficulty.Normal)?.Label} {Next(Difficulty.Hard)?.Label}";

    async Task Visit()
    {
        defeats.Clear();
        await Do(ApiName.LoginBonusList);
        await Do(ApiName.HomeData);
        await Prepare();
        await Advance(Difficulty.Normal);
        await Patrol();
        await Prepare();
        await Advance(Difficulty.Normal);
        await Advance(Difficulty.Hard);
        if (habits.IsKeen)
        {
            await Drink();
            await PlayEvents();
            await Climb();
        }
        await Practise();
        await SpendStamina();
        await Prepare();
        await Advance(Difficulty.Normal);
    }

    async Task Prepare()
    {
        await Collect();
        await Draw();
        await Do(ApiName.TeamAuto, new TeamAutoRequestEntity { team_id = FirstTeam });
        await Grow();
        await Equip();
    }

    Task Do(ApiName name, IRequest? request = null) => Do<CommonRepository>(name, request);

    async Task<T> Do<T>(ApiName name, IRequest? request = null)
        where T : new()
    {
        T answer = await Ask<T>(name, request);
        Assert.True(Envelope.code == Success, $"Day {Day}, {name} {WireJson.Write(request ?? new RequestBase())}: {Envelope.error_msg}");
        return answer;
    }

    bool CanPay(params Reward[]? price) => price is not null && Arrange(call => call.CanPay(price));
}
