namespace VEM.Character;

/// <summary>The icon of a skill, in front of a background for its kind. If the skill is locked, the icon is dark and has a lock.</summary>
[FromTemplate]
public sealed class SkillIconView : Component
{
    SpriteView icon = null!;
    SpriteView iconBg = null!;
    SceneObject lockIcon = null!;

    public SKColor BtnDisabledColor { get; set; } = new(51, 51, 51);

    public void UpdateView(SkillModel skill) => UpdateView(skill.IllustId, skill.IsUnlocked);

    public void UpdateView(int iconId, bool isUnlocked = true)
    {
        if (SkillModel.IconPath(iconId) is { Length: > 0 } sign)
            icon.UpdateRender(sign).Forget();
        else
            icon.UpdateToBlank();
        if (SkillModel.IconBgPath(iconId) is { Length: > 0 } ground)
            iconBg.UpdateRender(ground, keepActive: true).Forget();
        SKColor tint = isUnlocked ? SKColors.White : BtnDisabledColor;
        icon.UpdateColor(tint);
        iconBg.UpdateColor(tint);
        lockIcon.SetActive(!isUnlocked);
    }
}
