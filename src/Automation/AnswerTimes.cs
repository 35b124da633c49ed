using System.Collections.Concurrent;
using System.Diagnostics;

namespace VEM.Automation;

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

    /// <summary>Endpoints asked once count for nothing: their code had yet to be translated.</summary>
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
