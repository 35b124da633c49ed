namespace VEM.Story;

/// <summary>
/// Manages the screen that plays all scenarios. Presenters should use <see cref="ScenarioPlayback"/>, which also reports to the server how
/// the scenario was read.
/// </summary>
public static class AdventureController
{
    const string ViewTemplate = "Prefab/Common/AdventureView";

    static SceneObject? parent;
    static AdventureView? view;

    /// <summary>The scenario screen; null until it has been created.</summary>
    public static AdventureView? View => view is { IsDestroyed: false } ? view : null;

    public static void SetTransform(SceneObject scenarioRoot) => parent = scenarioRoot;

    /// <summary>Creates the scenario screen if there is none. Returns whether there is one now.</summary>
    public static bool Initialize()
    {
        if (View is null && parent is not null)
            view = Templates.Get(ViewTemplate)?.Instantiate<AdventureView>(parent, active: false);
        return View is not null;
    }

    /// <summary>Plays a scenario, and leaves the screen black. If the scenario doesn't exist, this ends immediately.</summary>
    /// <param name="chapterKey">The chapter, such as <c>MainScenario/MainScenario0000</c>.</param>
    /// <param name="owner">A token that stops the scenario.</param>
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

    /// <summary>
    /// Plays a scenario over the current screen, which is visible again afterwards. Nothing is reported to the server. This is for tools
    /// and tests.
    /// </summary>
    public static async Task<ScenarioEnd> Preview(string chapterKey, string scenarioLabel, bool loadVoice = true)
    {
        ScenarioEnd end = await PlayAdv(chapterKey, scenarioLabel, loadVoice);
        FadeManager.Instance.FadeIn();
        return end;
    }
}

/// <param name="IsSkip">Whether the player has skipped the rest of the scenario.</param>
/// <param name="IsFast">Whether the scenario was in fast mode at its end.</param>
/// <param name="IsReported">Whether the server has received how the scenario was read. Only then does it give the rewards.</param>
public readonly record struct ScenarioEnd(bool IsSkip, bool IsFast, bool IsReported = false);
