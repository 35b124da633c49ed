using VEM.Novel;
using VEM.Story;

namespace VEM.Harness;

public sealed partial class PlayHost
{
    /// <summary>Whether scenarios are played. If not, each ends as soon as it has begun.</summary>
    public bool ReadsScenarios { get; set; }

    public ScenarioEngine Novel => AdventureController.View!.AdvEngine;

    /// <summary>Starts a scenario over the current screen, and waits for its first page.</summary>
    public Task<ScenarioEnd> Read(string chapter, string label, bool loadVoice = true)
    {
        ReadsScenarios = true;
        Task<ScenarioEnd> reading = AdventureController.Preview(chapter, label, loadVoice);
        Until(() => reading.IsCompleted || IsAtPage, "the first page");
        return reading;
    }

    /// <summary>Goes on to the next page or choice. If there is a choice now, the first option is taken.</summary>
    /// <returns>False at the scenario's end.</returns>
    public bool TurnPage()
    {
        if (Novel.Choices.Offered.Count > 0)
            Novel.Choices.Select(0);
        for (ScenarioCommand? page = Novel.Player.Current; page is not null && ReferenceEquals(page, Novel.Player.Current); Host.Step())
            Novel.HasInput = true;
        Until(() => IsAtPage || !Novel.Player.IsPlaying, "the next page");
        return Novel.Player.IsPlaying;
    }

    bool IsAtPage => Novel.Player.Current?.Kind is WaitKind.Text or WaitKind.Choice;
}
