using VEM.Automation;

namespace VEM.Bench;

static class StartUp
{
    const int Runs = 7;

    /// <summary>Starts the program several times, and measures how long it takes to show its first picture.</summary>
    /// <returns>The median in milliseconds.</returns>
    public static double ToFirstPicture() =>
        Enumerable
            .Range(0, Runs)
            .Select(_ => Measurement.Of<FirstPicture>(Game.Play(["pause 0.1"])).Single().Time)
            .Order()
            .ElementAt(Runs / 2);
}
