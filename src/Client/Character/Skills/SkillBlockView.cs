namespace VEM.Character;

/// <summary>What every block that explains a skill has.</summary>
public abstract class SkillBlockView : Component
{
    const string RaisedColor = "#5affb7";

    [FromTemplate]
    protected SkillIconView icon = null!;

    [FromTemplate]
    protected VEMTextLabel nameText = null!;

    /// <summary>The level with its caption.</summary>
    [FromTemplate]
    protected SceneObject lvTitle = null!;

    [FromTemplate]
    protected VEMTextLabel lvText = null!;

    [FromTemplate]
    protected ScrollingText detailText = null!;

    [FromTemplate]
    protected SceneObject lockObj = null!;

    [FromTemplate]
    protected VEMTextLabel lockText = null!;

    /// <param name="number">Its place among its owner's skills, from 0.</param>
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
