namespace VEM.Development;

public static class SoundTest
{
    const int Pause = 20_000;
    const float FadeTime = 10;

    /// <summary>Switches between two pieces of music again and again, with a cross-fade.</summary>
    public static async Task BgmChangeTest(CancellationToken stop)
    {
        for (int id = 1; ; id = 1 - id)
        {
            await Clock.Delay(Pause, stop);
            SoundManager.Instance.SetBgmCrossFade(id, FadeTime);
        }
    }
}
