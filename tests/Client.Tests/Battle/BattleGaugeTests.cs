using VEM.Battle;
using VEM.Rules.Battle;

namespace VEM.Tests;

public sealed class BattleGaugeTests : ClientTestBase
{
    [Fact]
    public void The_losses_of_an_action_stay_behind_the_bar_until_it_is_over()
    {
        TrailingGauge gauge = Make<TrailingGauge>("Gauges/Bar");
        gauge.Rise(1);
        Host.Run(1);
        gauge.Show(0.8f, holdsTrail: true);
        gauge.Show(0.5f, holdsTrail: true);
        Host.Run(5);
        Assert.Equal([1, 0.5f, 0, 0], Fills(gauge));
        gauge.Settle();
        Host.Run(1);
        Assert.Equal([0.5f, 0.5f, 0, 0], Fills(gauge));
    }

    [Fact]
    public void A_heal_runs_ahead_and_beyond_the_maximum_and_a_blow_cuts_it_short()
    {
        TrailingGauge gauge = Make<TrailingGauge>("Gauges/Bar");
        gauge.OverRoom = 0.5f;
        gauge.Rise(0.5f);
        Host.Run(1);
        gauge.Show(1.25f);
        Assert.Equal([1, 0.5f, 0.5f, 0], Fills(gauge));
        gauge.Show(0.75f);
        Host.Run(1);
        Assert.Equal([0.75f, 0.75f, 0, 0], Fills(gauge));
        gauge.Show(1.5f);
        Host.Run(1.5);
        Assert.True(gauge.IsOverFull);
    }

    [Theory]
    [InlineData(0, "+000")]
    [InlineData(5, "+005")]
    [InlineData(9_999_999, "+999")]
    [InlineData(-5, "-005")]
    [InlineData(-1234, "-1234")]
    public void A_rate_has_a_sign_and_three_digits(long rate, string text) => Assert.Equal(text, DamageText.RateText(rate));

    [Fact]
    public void A_series_counts_its_total_up_and_a_second_number_takes_another_line()
    {
        ZORBattleDamageTextView view = Make<ZORBattleDamageTextView>("Numbers/Place");
        view.MultistageDamageView([new Hit(100), new Hit(250), new Hit(50)]);
        Assert.Equal([100], Numbers(view));
        Host.Run(0.15);
        Assert.Equal([350], Numbers(view));
        Host.Run(0.15);
        view.RecoverView(30);
        Assert.Equal([400, 30], Numbers(view));
    }

    [Fact]
    public void A_verdict_after_its_prelude_comes_and_goes()
    {
        ShowDownAnimation banner = Make<ShowDownAnimation>("Banners/RumbleVerdict");
        Host.Await(banner.PlayIn(type: 1));
        Assert.Equal(["LOSE"], Words());
        Host.Await(banner.PlayOut());
        Assert.Empty(Words());

        IEnumerable<string> Words() => banner.Object.GetAllInChildren<Label>().Where(each => each.Alpha > 0).Select(each => each.Text);
    }

    T Make<T>(string name)
        where T : class => Templates.Get($"Assets/Prefabs/Battle/{name}.prefab")!.Instantiate<T>(Root);

    /// <summary>Returns how far each bar is filled: the trail and the bar, and then the same two for the part beyond the maximum.</summary>
    static float[] Fills(TrailingGauge gauge) =>
        [.. gauge.Object.GetAllInChildren<Image>().Select(bar => Math.Clamp(bar.FillAmount, 0, 1))];

    static long[] Numbers(Component view) => [.. view.Object.GetAllInChildren<CustomNubers>(activeOnly: true).Select(each => each.Value)];
}
