namespace VEM.Story;

/// <summary>The way to the one screen that plays all scenarios. Presenters say <c>PlayScenario</c>, which also reports the reading.</summary>
public static class AdventureController
{
    const string ViewTemplate = "Prefab/Common/AdventureView";

    static SceneObject? parent;
    static AdventureView? view;

    /// <summary>Null until it is built.</summary>
    public static AdventureView? View => view is { IsDestroyed: false } ? view : null;

    public static void SetTransform(SceneObject scenarioRoot) => parent = scenarioRoot;

    /// <summary>Builds the screen, unless it is there; false when it can't be built.</summary>
    public static bool Initialize()
    {
        if (View is null && parent is not null)
            view = Templates.Get(ViewTemplate)?.Instantiate<AdventureView>(parent, active: false);
        return View is not null;
    }

    /// <summary>Plays a scenario to its end, and leaves the picture covered with black. One that is not there ends at once.</summary>
    /// <param name="chapterKey">Such as <c>MainScenario/MainScenario0000</c>.</param>
    /// <param name="owner">Breaks it off.</param>
    public static async Task<ScenarioEnd> PlayAdv(
        string chapterKey,
        string scenarioLabel,
        bool loadVoice,
        CancellationToken owner = default
    )
    {
        if (!Initialize())
            return default;
        using var presenter = new AdventurePresenter(view!);
        using CancellationTokenRegistration ending = owner.Register(presenter.EndVisit);
        return await presenter.Play($"Adventure/{chapterKey}.chapter.asset", scenarioLabel, loadVoice);
    }

    /// <summary>Plays a scenario over whatever is shown and uncovers that again, without a word to the server: for tools and tests.</summary>
    public static async Task<ScenarioEnd> Preview(string chapterKey, string scenarioLabel, bool loadVoice = true)
    {
        ScenarioEnd end = await PlayAdv(chapterKey, scenarioLabel, loadVoice);
        FadeManager.Instance.FadeIn();
        return end;
    }
}

/// <param name="IsSkip">The reader has left by the skip button.</param>
/// <param name="IsFast">It ran fast at its end.</param>
public readonly record struct ScenarioEnd(bool IsSkip, bool IsFast);
