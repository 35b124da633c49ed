using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.Automation;

/// <summary>
/// What a script measures. The program prints each as a line of JSON, and the bench reads them back. Times are milliseconds.
/// </summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "measured")]
[JsonDerivedType(typeof(FirstPicture), "first picture")]
[JsonDerivedType(typeof(BattleStart), "battle start")]
[JsonDerivedType(typeof(FrameTime), "frames")]
[JsonDerivedType(typeof(AnswerTime), "answers")]
[JsonDerivedType(typeof(MemoryUse), "memory")]
public abstract record Measurement
{
    const string Beginning = "{\"measured\":";

    public void Print() => Console.WriteLine(JsonSerializer.Serialize(this));

    /// <summary>All of one kind in what the program has said.</summary>
    public static T[] Of<T>(string said)
        where T : Measurement =>
        [
            .. said.Split('\n')
                .Where(line => line.StartsWith(Beginning))
                .Select(line => JsonSerializer.Deserialize<Measurement>(line))
                .OfType<T>(),
        ];
}

/// <param name="Time">Since the start of the process.</param>
public sealed record FirstPicture(double Time) : Measurement;

/// <param name="Time">From the start button to the battle's first picture.</param>
public sealed record BattleStart(double Time) : Measurement;

/// <param name="Usual">The frame in the middle.</param>
/// <param name="Slowest">Of those in which the player can act.</param>
/// <param name="Why">What the slowest one did.</param>
/// <param name="Work">
/// What a frame takes of all processors' time, software graphics included. Other programs on the machine hardly change it.
/// </param>
public sealed record FrameTime(string Place, int Count, double Usual, double Work, double Slowest, string Why) : Measurement;

/// <param name="Path">The endpoint that has been slowest even at its best, which a busy machine changes least.</param>
public sealed record AnswerTime(string Path, double Time) : Measurement;

/// <summary>In megabytes.</summary>
public sealed record MemoryUse(string Place, long Now, long Most, long Objects) : Measurement;
