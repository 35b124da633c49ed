using System.Collections.Concurrent;
using System.Diagnostics;

namespace VEM.Automation;

/// <summary>Measures how long the server takes until it begins to answer the game's requests.</summary>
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
    /// Returns the endpoint with the longest time. Endpoints that were asked only once are left out, because the first request includes the
    /// time for compiling their code.
    /// </summary>
    public AnswerTime Worst() =>
        answers
            .GroupBy(answer => answer.Path)
            .Where(all => all.Count() > 1)
            .Select(all => new AnswerTime(all.Key, Math.Round(all.Min(answer => answer.Time), 1)))
            .DefaultIfEmpty(new AnswerTime("nothing", 0))
            .MaxBy(answer => answer.Time)!;

    void Add(Activity request)
    {
        if (request.GetTagItem("http.request.method") is "POST" && request.GetTagItem("url.full") is string address)
            answers.Enqueue((new Uri(address).AbsolutePath, request.Duration.TotalMilliseconds));
    }
}
