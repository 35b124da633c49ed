/*
 * Checks the row of an event against what its kind requires and describes each fault as a message
 * instead of throwing. A dictionary holds the requirements of each kind, and `FaultsOf` picks the
 * entry for the event. It then joins the results of three iterators: counts and host, stages, and
 * reward tracks. An empty result means that these checks found nothing.
 */
namespace VEM.Server;

/// <summary>What the row of an event must have, because the screens and the battles of its kind rely on it.</summary>
/// <param name="LeastTabs">The smallest number of tabs; <paramref name="MostTabs"/>: the largest.</param>
/// <param name="Items">How many of its own items it needs.</param>
/// <param name="HasHost">Whether its top screen shows a character.</param>
sealed record EventNeeds(int LeastTabs, int MostTabs, int Items = 0, int Tracks = 0, bool HasHost = false)
{
    /// <summary>
    /// A stage's id is its quest times 1000 plus its number, so a larger number would run into the
    /// next quest: 200001 with number 1001 gives 200002001, which is stage 1 of quest 200002.
    /// </summary>
    const int MostStages = 999;

    /// <summary>The pattern of a subdue event that also counts the bosses beaten by all players.</summary>
    const int CountingPattern = 2;

    static readonly Dictionary<EventKind, EventNeeds> all = new()
    {
        [EventKind.Camp] = new(1, 1),
        [EventKind.Story] = new(3, 3, HasHost: true),
        [EventKind.Subdue] = new(1, 2, Items: 1, Tracks: 1),
        [EventKind.Versus] = new(0, 0),
        [EventKind.Box] = new(0, 0, Items: 1, HasHost: true),
        [EventKind.BossRush] = new(1, 3, HasHost: true),
        [EventKind.Theme] = new(1, 2, HasHost: true),
        [EventKind.MiniCollection] = new(0, 0, Items: 1, Tracks: 2, HasHost: true),
        [EventKind.WorldRaid] = new(4, 4, HasHost: true),
        [EventKind.SoloRaid] = new(2, 2),
        [EventKind.Weekly] = new(1, 1),
        [EventKind.Stampede] = new(2, 2, Tracks: 1, HasHost: true),
    };

    /// <summary>
    /// A kind without an entry yields just the one message, since there are no needs to compare
    /// with.
    /// </summary>
    public static IEnumerable<string> FaultsOf(GameEvent of) =>
        all.TryGetValue(of.Kind, out EventNeeds? needs)
            ? [.. needs.MissingIn(of), .. StageFaults(of), .. TrackFaults(of)]
            : [$"There is no kind of event whose ids begin with {of.Id / 100}."];

    IEnumerable<string> MissingIn(GameEvent of)
    {
        if (of.Tabs.Length < LeastTabs || of.Tabs.Length > MostTabs)
        {
            string count = LeastTabs == MostTabs ? $"{LeastTabs}" : $"{LeastTabs} to {MostTabs}";
            yield return $"An event of the kind {of.Kind} needs {count} \"tabs\", not {of.Tabs.Length}.";
        }
        if (of.Items.Length < Items)
            yield return $"An event of the kind {of.Kind} needs an item in \"items\".";
        // The pattern overrides the kind's own entry here: a subdue event needs one track, but two
        // with the counting pattern.
        int tracks = of is { Kind: EventKind.Subdue, Pattern: CountingPattern } ? 2 : Tracks;
        if (of.Tracks.Length < tracks)
            yield return $"An event of the kind {of.Kind} and the pattern {of.Pattern} needs {tracks} of \"tracks\", not {of.Tracks.Length}.";
        if (HasHost && of.Host is null)
            yield return $"An event of the kind {of.Kind} needs a \"host\".";
        // The count is tested first so that `Tabs[^1]` exists and really is the third tab. With a
        // wrong count, only the message about the count appears.
        if (of.Kind == EventKind.Story && of.Tabs.Length == MostTabs && of.Tabs[^1].Stages.Any(stage => stage.Cost is null))
            yield return "Each stage of the last tab needs a \"cost\": it holds the bosses, who are fought for tickets.";
    }

    static IEnumerable<string> StageFaults(GameEvent of)
    {
        // Duplicates are kept, because the count per number below depends on them.
        int[] numbers = [.. of.Stages.Select(stage => stage.No)];
        foreach (EventTab tab in of.Tabs)
        {
            if (tab.Stages.Length == 0)
                yield return $"The tab {tab.Name} has no stages.";
            if (tab.After > 0 && !numbers.Contains(tab.After))
                yield return $"The tab {tab.Name} comes \"after\" {tab.After}, but there is no such stage.";
        }
        foreach (var (number, count) in numbers.CountBy(number => number))
        {
            if (count > 1)
                yield return $"{count} stages have the \"no\" {number}.";
            if (number is < 1 or > MostStages)
                yield return $"The \"no\" of a stage is from 1 to {MostStages}, not {number}.";
        }
        foreach (EventStage stage in of.Stages)
        {
            // Null means the previous stage in the tab. It fails the comparison with 0, so `Value`
            // is read only when a number is set.
            if (stage.After > 0 && !numbers.Contains(stage.After.Value))
                yield return $"The stage {stage.No} comes \"after\" {stage.After}, but there is no such stage.";
            if (!Ascend(stage.Steps.Select(step => step.Need)))
                yield return $"The \"steps\" of the stage {stage.No} must ascend.";
            // Names only the first reward that is not an item, even if the stage has several.
            if (stage.Steps.SelectMany(step => step.Rewards).FirstOrDefault(reward => reward.Kind != RewardKind.Item) is { } reward)
                yield return $"The \"steps\" of the stage {stage.No} can only give items, not {reward}.";
        }
    }

    static IEnumerable<string> TrackFaults(GameEvent of)
    {
        foreach (RewardTrack track in of.Tracks)
        {
            // The empty case needs its own test because `Ascend` accepts an empty sequence. The
            // next branch can then rely on a last step that has the highest need. Residents of 0
            // skip that check; with a last need of 1000, 1001 passes and 1000 is reported.
            if (track.Steps.Length == 0 || !Ascend(track.Steps.Select(step => step.Need)))
                yield return $"The \"steps\" of the track {track.Type} must ascend, and there must be one.";
            else if (track.Residents > 0 && track.Residents <= track.Steps[^1].Need)
                yield return $"The \"residents\" of the track {track.Type} must reach its last step, {track.Steps[^1].Need}.";
        }
        // Progress stores the steps given by track type, so two tracks with the same type would
        // share one count.
        if (of.Tracks.DistinctBy(track => track.Type).Count() < of.Tracks.Length)
            yield return "Each of the \"tracks\" needs a \"type\" of its own.";
    }

    /// <summary>
    /// Compares the sequence with its sorted copy: 100, 300, 200 fails, while equal neighbours
    /// pass.
    /// </summary>
    static bool Ascend(IEnumerable<long> needs) => needs.SequenceEqual(needs.Order());
}
