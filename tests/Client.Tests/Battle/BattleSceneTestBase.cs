using System.Text.Json;
using VEM.Battle;
using VEM.Rules.Battle;

namespace VEM.Tests;

/// <summary>A test that plays battles on the real stage, with a real server.</summary>
public abstract class BattleSceneTestBase : IDisposable
{
    const double LongestBattle = 3600;

    static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    protected readonly PlayHost play = new();

    protected static SaveManager Store => GameManager.Instance.SaveManager;

    public void Dispose()
    {
        play.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Until(Func<bool> test, double seconds = 60) => Assert.True(play.Host.RunUntil(test, seconds), play.Describe());

    /// <param name="hand">Called in every frame of the fight.</param>
    protected void PlayOut(BattleStage stage, Action? hand = null) =>
        Until(
            () =>
            {
                hand?.Invoke();
                return stage.Main.EndStatus != BattleEndStatus.None;
            },
            LongestBattle
        );

    /// <summary>Taps a leader or a target. Grey icons are left out: they can be tapped, but not chosen.</summary>
    protected void TapChoice(BattleStage stage, bool fromRight = false)
    {
        IEnumerable<string> names = stage
            .commandSelect.Object.GetAllInChildren<ZORBattleCommandUnitIcon>(activeOnly: true)
            .Where(icon => icon.Choice is not null)
            .Select(icon => icon.button.Object.Name)
            .Order();
        play.TapAny([.. fromRight ? names.Reverse() : names]);
    }

    protected void HurryTo(string button) =>
        Until(() =>
        {
            // A click only counts after the time that it takes to notice the button.
            if (play.Find(button) is not null)
                play.Host.Run(0.5);
            if (play.TapAny(button))
                return true;
            play.Host.Tap(new Vector2(0, 350));
            play.Host.Run(0.3);
            return false;
        });

    protected static void AssertSame(BattleOutcome byRules, BattleStage stage) =>
        Assert.Equal(
            (byRules.Status, JsonSerializer.Serialize(byRules.Statistics, withFields)),
            (stage.Main.EndStatus, JsonSerializer.Serialize(stage.Main.Statistics, withFields))
        );
}
