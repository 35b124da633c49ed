namespace VEM.Battle;

/// <summary>
/// The parts of the battle scene that stay when a fight is restarted: the parents of its stage and of the result, and the animations for a
/// defeat.
/// </summary>
[FromTemplate]
public sealed class BattleSceneView : Component, IView
{
    public SceneObject mainRoot = null!;
    public SceneObject resultRoot = null!;
    public TimelinePlayer loseDirector = null!;
    public TimelinePlayer timeOverDirector = null!;
    public DefeatView defeat = null!;

    /// <summary>Replaces the usual animation for a defeat with the battle's own.</summary>
    public void ReplaceDefeatAnimation(Template ending) =>
        loseDirector = ending.Instantiate<TimelinePlayer>(loseDirector.Object.Parent!, active: false);

    public void HideEndings()
    {
        loseDirector.Object.SetActive(false);
        timeOverDirector.Object.SetActive(false);
        defeat.Object.SetActive(false);
    }
}
