using System.Text.Json;
using System.Text.Json.Serialization;

namespace VEM.Automation;

/// <summary>
/// A measurement of a script. The program prints each one as a line of JSON, which the bench reads. Times are in milliseconds.
/// </summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "measured")]
[JsonDerivedType(typeof(FirstPicture), "first picture")]
[JsonDerivedType(typeof(BattleStart), "battle start")]
[JsonDerivedType(typeof(FrameTime), "frames")]
[JsonDerivedType(typeof(AnswerTime), "answers")]
[JsonDerivedType(typeof(MemoryUse), "memory")]
public abstract record Measurement
{
    const string JsonStart = "{\"measured\":";

    public void Print() => Console.WriteLine(JsonSerializer.Serialize(this));

    /// <summary>Returns all measurements of one kind in the program's output.</summary>
    public static T[] Of<T>(string said)
        where T : Measurement =>
        [
            .. said.Split('\n')
                .Where(line => line.StartsWith(JsonStart))
                .Select(line => JsonSerializer.Deserialize<Measurement>(line))
                .OfType<T>(),
        ];
}

/// <param name="Time">The time since the start of the process.</param>
public sealed record FirstPicture(double Time) : Measurement;

/// <param name="Time">From the start button to the battle's first picture.</param>
public sealed record BattleStart(double Time) : Measurement;

/// <param name="Usual">The median of the frames.</param>
/// <param name="Slowest">The longest of the frames in which the player can act.</param>
/// <param name="Why">The reason why the slowest frame took so long.</param>
/// <param name="Work">
/// The time that a frame takes on all processors together, including software graphics. Other programs on the machine hardly change it.
/// </param>
public sealed record FrameTime(string Place, int Count, double Usual, double Work, double Slowest, string Why) : Measurement;

/// <param name="Path">
/// The endpoint with the longest time. Its shortest answer is measured, because a busy machine changes that least.
/// </param>
public sealed record AnswerTime(string Path, double Time) : Measurement;

/// <summary>The use of memory, in megabytes.</summary>
public sealed record MemoryUse(string Place, long Now, long Most, long Objects) : Measurement;
