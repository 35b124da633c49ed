using VEM.Automation;

namespace VEM.Bench;

static class StartUp
{
    const int Runs = 7;

    /// <summary>Starts the program a few times, as it tells the time itself.</summary>
    /// <returns>Milliseconds of the run in the middle.</returns>
    public static double ToFirstPicture() =>
        Enumerable
            .Range(0, Runs)
            .Select(_ => Measurement.Of<FirstPicture>(Game.Play(["pause 0.1"])).Single().Time)
            .Order()
            .ElementAt(Runs / 2);
}
