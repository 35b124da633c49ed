namespace VEM.Battle;

/// <summary>What outlasts a fight in the battle scene: the place of its stage, the lost endings, and the place of the result.</summary>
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

    /// <summary>Takes a battle's own picture of defeat in place of the usual one.</summary>
    public void ReplaceLose(Template ending) =>
        loseDirector = ending.Instantiate<TimelinePlayer>(loseDirector.Object.Parent!, active: false);

    public void HideEndings()
    {
        loseDirector.Object.SetActive(false);
        timeOverDirector.Object.SetActive(false);
        defeat.Object.SetActive(false);
    }
}
