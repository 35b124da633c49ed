namespace VEM.Battle;

static class ResultMotion
{
    /// <summary>Calls <paramref name="show"/> in each frame with the elapsed fraction of the time, from 0 to 1.</summary>
    public static async Task Run(float seconds, Action<float> show, CancellationToken stop)
    {
        for (float time = 0; time < seconds; time += Clock.Delta)
        {
            show(time / seconds);
            await Clock.NextFrame(stop);
        }
        show(1);
    }
}
