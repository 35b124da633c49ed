namespace VEM.Story;

public static class AdventureController
{
    public static bool SetTransform(SceneObject parent, SceneObject firstLayer, SceneObject secondLayer) => true;

    /// <summary>Whether the player has skipped the chapter that played last, or had it run fast.</summary>
    public static bool IsSkip => false;
    public static bool IsFast => false;

    /// <summary>Plays a chapter from a label on. The stream tells its end.</summary>
    public static Task<Observable<bool>> PlayAdv(string chapterKey, string scenarioLabel, bool loadVoice) =>
        Task.FromResult(Observable.Return(true));

    /// <summary>Prepares the one screen that plays all scenarios; false when it can't be built.</summary>
    public static Task<bool> Initialize(SceneObject? parent = null, SceneObject? firstLayer = null, SceneObject? secondLayer = null) =>
        Task.FromResult(true);
}
