using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The icons of the latest five kinds of effects on a unit, the newest last, and its HP if it has its own.</summary>
[FromTemplate]
public sealed class ZORBattleStatusIcon : Component
{
    const float WidestStep = 28;

    /// <summary>The distance from the icons to the gauge of an enemy with its own HP.</summary>
    const float GaugeDistance = 22;

    ZORBattleBuffDebuffIcon[] iconViewList = [];
    TrailingGauge personalHp = null!;

    readonly List<SkillType> skillType = [];
    ZORBattleUnit? unit;

    public ZORBattleNote? Note { get; set; }

    /// <summary>
    /// Returns whether an effect has an icon. Passives and the support of sisters have none, because they last for the whole battle.
    /// </summary>
    public static bool HasIcon(ZORBattleSkillData effect) =>
        HasIcon(effect.Type) && !effect.IsEquipAbility && effect.Release != ReleaseKind.Kept;

    /// <summary>
    /// Returns whether effects of this type have an icon. Those without one, such as barriers, are shown elsewhere or not at all.
    /// </summary>
    public static bool HasIcon(SkillType type) =>
        type
            is not (
                SkillType.Barrier
                or SkillType.HPBarrier
                or SkillType.HPBarrierValue
                or SkillType.CounterBarrier
                or SkillType.Charge
                or SkillType.SubType
                or SkillType.AddDeityAttribute
            )
        && (int)type is not (>= 900 and < 1100 or >= 2000 and < 2100);

    protected override void LateUpdate()
    {
        if (Note is null)
            return;
        ShowIcons(Note.Effects);
        personalHp.Object.SetActive(Note is { HasUnit: true, IsDead: false, Team.HasOwnHp: true });
        if (!personalHp.Object.ActiveSelf)
            return;
        // Keep the gauge next to the name, whether the row of icons is below or above it.
        float side = Object.Parent!.Place.AnchoredPosition.Y < 0 ? 1 : -1;
        personalHp.Place.AnchoredPosition = new Vector2(0, side * GaugeDistance);
        float share = Math.Max((float)Note.CurrentHP / Math.Max(Note.MaxHP, 1), 0);
        if (unit == Note.UnitData)
            personalHp.Show(share);
        else
            personalHp.Rise(share);
        unit = Note.UnitData;
    }

    void ShowIcons(SkillEffectList effects)
    {
        skillType.Clear();
        foreach (ZORBattleSkillData effect in effects)
        {
            if (!HasIcon(effect))
                continue;
            SkillType picture = StatusPictures.Of(effect.Type);
            skillType.Remove(picture);
            skillType.Add(picture);
        }
        int count = Math.Min(skillType.Count, iconViewList.Length);
        float step = Math.Min(WidestStep, Place.Size.X / Math.Max(count, 1));
        for (int i = 0; i < iconViewList.Length; i++)
        {
            ZORBattleBuffDebuffIcon icon = iconViewList[i];
            icon.Object.SetActive(i < count);
            if (i >= count)
                continue;
            icon.Place.AnchoredPosition = new Vector2(step * (i - (count - 1) / 2f), 0);
            icon.Show(skillType[skillType.Count - count + i], effects);
        }
    }
}
