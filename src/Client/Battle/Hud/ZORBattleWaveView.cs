namespace VEM.Battle;

/// <summary>The curtain that covers a beaten wave and shows the number of the next wave.</summary>
[FromTemplate]
public sealed class ZORBattleWaveView : BattleView
{
    /// <summary>The seconds that the beaten enemies take to fall.</summary>
    const float FallSeconds = 0.7f;

    /// <summary>The delay before the first wave. It has no curtain, because the scene's own cover hides its start.</summary>
    const float FirstOpenSeconds = 0.6f;

    /// <summary>The curtain, with the clips "Close" and "Open".</summary>
    TimelinePlayer curtain = null!;

    Label waveText = null!;

    public void Close(Action onClosed) => After(FallSeconds, () =>
        {
            int next = Fight.NowWave + 1;
            waveText.Text = $"WAVE <size=150%>{next}</size><size=70%> / {SetUp.wave_list.Length}</size>";
            BattleSe.Play(SoundData.BattleSe.Wave);
            curtain.Object.SetActive(true);
            curtain.Play("Close");
            After(curtain.Duration, onClosed);
        });

    public void Open(Action onOpen)
    {
        if (!curtain.Object.ActiveSelf)
        {
            After(FirstOpenSeconds, onOpen);
            return;
        }
        curtain.Play("Open");
        After(curtain.Duration, () =>
        {
            curtain.Object.SetActive(false);
            onOpen();
        });
    }
}
