using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The icon for one kind of effect on a unit. It blinks when the last effect of that kind is about to end.</summary>
[FromTemplate]
public sealed class ZORBattleBuffDebuffIcon : Component
{
    SpriteView iconImage = null!;
    CanvasGroup blinking = null!;
    Label lvText = null!;

    int level;

    public SkillType SkillID { get; private set; }

    public void Show(SkillType type, SkillEffectList effects)
    {
        if (type != SkillID)
            SetImageIcon(type);
        blinking.Alpha = Blink.RunningOut(CountsLeft(effects));
        int now = type == SkillType.Collapse ? effects.CollapseLevel : 0;
        if (now != level)
            lvText.Text = (level = now) > 0 ? $"{now}" : "";
    }

    void SetImageIcon(SkillType type)
    {
        SkillID = type;
        string path = $"Assets/AssetBundles/Sprites/Skill/status_{(int)type:0000}.png";
        if (AssetManager.AssetExists(path))
            iconImage.UpdateRender(path).Forget();
        else
            iconImage.UpdateToBlank();
    }

    int CountsLeft(SkillEffectList effects)
    {
        int longest = 0;
        foreach (ZORBattleSkillData effect in effects)
        {
            if (StatusPictures.Of(effect.Type) == SkillID && ZORBattleStatusIcon.HasIcon(effect))
                longest = Math.Max(longest, effect.TimeType == SkillTimeType.CT ? effect.Time : int.MaxValue);
        }
        return longest;
    }
}
