namespace VEM.Character;

/// <summary>The base of all blocks that explain a skill.</summary>
[FromTemplate]
public abstract class SkillBlockView : Component
{
    const string RaisedColor = "#5affb7";

    protected SkillIconView icon = null!;
    protected VEMTextLabel nameText = null!;

    /// <summary>The level with its caption.</summary>
    protected SceneObject lvTitle = null!;

    protected VEMTextLabel lvText = null!;
    protected ScrollingText detailText = null!;
    protected SceneObject lockObj = null!;
    protected VEMTextLabel lockText = null!;

    /// <param name="number">The index of the skill among its owner's skills.</param>
    public virtual void UpdateView(SkillModel skill, int number)
    {
        icon.UpdateView(skill);
        nameText.SetText(skill.Name);
        UpdateDetail(skill.Detail);
        lvTitle.SetActive(skill.LvEnable);
        lvText.SetText(
            skill.IsLvUp ? $"{skill.LvBefore}→<color={RaisedColor}>{skill.Lv}</color>/{skill.MaxLv}" : $"{skill.Lv}/{skill.MaxLv}"
        );
        lockObj.SetActive(!skill.IsUnlocked);
        lockText.SetText($"<sprite name=\"lock\"> {skill.UnlockCondition}");
    }

    public void UpdateDetail(string detail) => detailText.SetText(detail);
}
