using SkiaSharp;

namespace VEM.Tests;

/// <summary>
/// More than three flashes a second can be dangerous for people with epilepsy. A flash is a change of brightness and back, on a quarter of
/// the area that the eye sees at once.
/// </summary>
public sealed class FlashTests : ClientTestBase
{
    const int Columns = 4;
    const int Rows = 3;
    const double Most = 3;
    const double Noticeable = 0.05;

    /// <summary>The scenarios in which characters come and go most often.</summary>
    [Theory]
    [InlineData("Main10502")]
    [InlineData("Main10701")]
    [InlineData("Ch10190011")]
    public void A_scenario_that_is_read_fast_does_not_flicker(string label)
    {
        using var play = new PlayHost();
        play.Read(Chapters.All().First(each => each.Value.Scenarios.ContainsKey(label)).Key, label, loadVoice: false);
        play.Host.Run(1);
        play.Novel.Config.IsSkip = true;
        var parts = Enumerable.Range(0, Columns * Rows).Select(_ => new Flicker()).ToArray();
        while (play.Novel.Player.IsPlaying)
        {
            if (play.Novel.Choices.Offered.Count > 0)
                play.Novel.Choices.Select(0);
            play.Host.Run(1 / 30.0);
            using SKImage picture = play.Host.Picture(Columns * 16, Rows * 12);
            using SKBitmap pixels = SKBitmap.FromImage(picture);
            foreach ((int i, Flicker part) in parts.Index())
                part.See(Brightness(pixels, i % Columns * 16, i / Columns * 12));
        }
        Assert.All(parts, part => Assert.InRange(part.Worst, 0, Most));
    }

    static double Brightness(SKBitmap pixels, int left, int top)
    {
        double sum = 0;
        for (int i = 0; i < 16 * 12; i++)
        {
            SKColor color = pixels.GetPixel(left + i % 16, top + i / 16);
            sum += 0.2126 * Light(color.Red) + 0.7152 * Light(color.Green) + 0.0722 * Light(color.Blue);
        }
        return sum / (16 * 12);

        static double Light(byte value) => Math.Pow(value / 255.0, 2.2);
    }

    /// <summary>Counts how often one part of the screen changes between getting brighter and getting darker.</summary>
    sealed class Flicker
    {
        readonly Queue<double> turns = [];
        double? extreme;
        int way;

        /// <summary>The highest number of flashes within one second.</summary>
        public double Worst { get; private set; }

        public void See(double brightness)
        {
            double step = brightness - (extreme ??= brightness);
            if (Math.Sign(step) != way)
            {
                if (Math.Abs(step) < Noticeable)
                    return;
                way = Math.Sign(step);
                turns.Enqueue(Clock.Now);
                while (turns.Peek() <= Clock.Now - 1)
                    turns.Dequeue();
                Worst = Math.Max(Worst, turns.Count / 2.0);
            }
            extreme = brightness;
        }
    }
}
