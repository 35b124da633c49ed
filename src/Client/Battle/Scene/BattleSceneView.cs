namespace VEM.Battle;

/// <summary>
/// The parts of the battle scene that stay when a fight is restarted: the parents of its stage and of the result, and the animations for a
/// defeat.
/// </summary>
public sealed class BattleSceneView : Component, IView
{
    [FromTemplate]
    public SceneObject mainRoot = null!;

    [FromTemplate]
    public SceneObject resultRoot = null!;

    [FromTemplate]
    public TimelinePlayer loseDirector = null!;

    [FromTemplate]
    public TimelinePlayer timeOverDirector = null!;

    [FromTemplate]
    public DefeatView defeat = null!;

    /// <summary>Replaces the usual animation for a defeat by the battle's own.</summary>
    public void ReplaceLose(Template ending) =>
        loseDirector = ending.Instantiate<TimelinePlayer>(loseDirector.Object.Parent!, active: false);

    public void HideEndings()
    {
        loseDirector.Object.SetActive(false);
        timeOverDirector.Object.SetActive(false);
        defeat.Object.SetActive(false);
    }
}
