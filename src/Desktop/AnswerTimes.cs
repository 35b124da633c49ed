using System.Collections.Concurrent;
using System.Diagnostics;

namespace VEM.Desktop;

/// <summary>How long the game's requests take until their answers begin, as the framework reports it.</summary>
sealed class AnswerTimes
{
    readonly ConcurrentQueue<(string Path, double Time)> answers = [];

    public AnswerTimes() =>
        ActivitySource.AddActivityListener(
            new ActivityListener
            {
                ShouldListenTo = source => source.Name == "System.Net.Http",
                Sample = (ref _) => ActivitySamplingResult.AllData,
                ActivityStopped = Add,
            }
        );

    /// <summary>
    /// Tells of the endpoint that has been slowest even at its best, which a busy machine changes least. Those asked once count for
    /// nothing: their code had yet to be translated.
    /// </summary>
    public string Worst()
    {
        (string path, double time) = answers
            .GroupBy(answer => answer.Path)
            .Where(all => all.Count() > 1)
            .Select(all => all.MinBy(answer => answer.Time))
            .DefaultIfEmpty(("nothing", 0))
            .MaxBy(answer => answer.Item2);
        return $"{time:0.0} ms for {path}";
    }

    void Add(Activity request)
    {
        if (request.GetTagItem("http.request.method") is "POST" && request.GetTagItem("url.full") is string address)
            answers.Enqueue((new Uri(address).AbsolutePath, request.Duration.TotalMilliseconds));
    }
}
