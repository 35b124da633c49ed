using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The number of the wave, and its remaining time as a clock.</summary>
[FromTemplate]
public sealed class ZORBattleTimerAndWave : BattleView
{
    const int CautionFrom = 10;

    Label currentWaveText = null!;
    Label timerText = null!;

    /// <summary>The countdown of the last seconds in a damage challenge.</summary>
    CountLabel cautionText = null!;

    (int Wave, int Left) shown;

    protected override void Update()
    {
        if (!IsBound || shown == (Fight.NowWave, Screen.Main.TicksLeft))
            return;
        (int wave, int left) = shown = (Fight.NowWave, Screen.Main.TicksLeft);
        currentWaveText.Text = $"<size=32>{wave}</size>/{SetUp.wave_list.Length}";
        timerText.Text = $"{left / 60}:{left % 60:D2}";
        timerText.Color = left <= CautionFrom ? new SKColor(255, 120, 120) : SKColors.White;
        cautionText.Object.Parent!.SetActive(Fight.Enemy.IsDamageChallenge && left is > 0 and <= CautionFrom);
        cautionText.Show(left);
    }
}
