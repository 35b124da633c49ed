namespace VEM.Server;

/// <summary>Determines which episodes a player can read. A story is open when its first episode is.</summary>
public static class EpisodeLocks
{
    public static bool HasRead(this Call call, Episode episode) => call.Player.Get<StoryBook>().Read.Contains(episode.Id);

    /// <summary>Whether the player has paid for it, or its event has unlocked it.</summary>
    public static bool HasReleased(this Call call, Episode episode) => call.Player.Get<StoryBook>().Released.Contains(episode.Id);

    public static bool IsOpen(this Call call, Episode episode) => call.LockOf(episode) is null;

    public static bool IsNew(this Call call, Episode episode) => !call.HasRead(episode) && call.IsOpen(episode);

    /// <summary>The next chapter of the main story with an unread episode, without the prologue; null if there is none.</summary>
    public static Story? NextChapter(this Call call) =>
        StoryTable.Of(StoryKind.Main).FirstOrDefault(chapter => chapter.Id > 0 && chapter.Episodes.Any(call.IsNew));

    /// <summary>The open episodes of all stories that the player has not read yet.</summary>
    public static IEnumerable<Episode> NewEpisodes(this Call call) => EpisodeTable.All.Where(call.IsNew);

    /// <summary>The conditions that the player still has to meet; null for an open episode.</summary>
    public static string? LockOf(this Call call, Episode episode)
    {
        if (episode.Story.Kind == StoryKind.Unit)
            return call.Player.Get<CharacterBook>().Find(episode.Story.Id)?.LoveLevel >= episode.Love
                ? null
                : $"親愛LV{episode.Love}で解放";
        if (episode.Key is { } key)
            return call.HasReleased(episode) ? null : $"{call.Describe(key).Name}で解放";
        List<string> missing = [];
        if (Before(episode) is { } before && !call.HasRead(before))
            missing.Add($"{Mention(before)}を{(before.Battle is null ? "読む" : "クリア")}");
        if (MainQuestTable.Find(episode.Stage) is { } stage && !call.Player.Get<MainQuestBook>().Stages.IsCleared(stage.Id))
            missing.Add($"メインクエスト {stage.Label}をクリア");
        if (EventTable.FindStage(episode.EventStage) is { } gate && !call.HasReleased(episode))
            missing.Add($"イベント「{gate.Event.Name}」の「{gate.Name}」をクリア");
        // Players who read it before this condition was added can still read it.
        if (episode.Waits is { } step && !call.HasReleased(episode) && !call.HasRead(episode))
            missing.Add(step);
        return missing.Count == 0 ? null : string.Join('\n', missing);
    }

    /// <param name="id">May come straight from a request.</param>
    /// <exception cref="Refusal">There is no such episode, or it is locked.</exception>
    internal static Episode EnterEpisode(this Call call, int id) =>
        EpisodeTable.Find(id) is { } episode && call.IsOpen(episode)
            ? episode
            : throw Refusal.Notice("このストーリーはまだ解放されていません。");

    static Episode? Before(Episode episode) =>
        EpisodeTable.Find(episode.After) ?? episode.Story.Episodes.ElementAtOrDefault(episode.Number - 2);

    static string Mention(Episode episode) =>
        $"{(episode.Story.Kind == StoryKind.Main ? $"{episode.Story.Number} " : "")}第{episode.Number}話「{episode.Title}」";
}
