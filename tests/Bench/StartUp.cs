using VEM.Automation;

namespace VEM.Bench;

static class StartUp
{
    const int Runs = 7;

    /// <summary>Starts the program several times. Each time, the program reports how long its first picture took.</summary>
    /// <returns>The median in milliseconds.</returns>
    public static double ToFirstPicture() =>
        Enumerable
            .Range(0, Runs)
            .Select(_ => Measurement.Of<FirstPicture>(Game.Play(["pause 0.1"])).Single().Time)
            .Order()
            .ElementAt(Runs / 2);
}
