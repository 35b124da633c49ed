namespace VEM.Character;

/// <summary>The EX skill and the ability that further stars and core levels bring.</summary>
[FromTemplate]
public sealed class LimitBreakSkillView : Component
{
    /// <summary>
    /// The height of the description if an EX skill's name is above it. <see cref="WholeRoom"/> is the height without a name.
    /// </summary>
    const float SharedRoom = 96;
    const float WholeRoom = 144;

    VEMTextLabel skillReleaseText = null!;
    SceneObject exSkillRoot = null!;
    SkillIconView exSkillIcon = null!;
    VEMTextLabel exSkillName = null!;

    /// <summary>The description of the skill, followed by the description of the ability.</summary>
    ScrollingText detail = null!;

    SceneObject exSkillNone = null!;

    public void UpdateView(CharaDetailLimitBreakModel step)
    {
        string ability = step.UniqueSkillDetail;
        skillReleaseText.SetText(
            step.IsCore ? "強化されるアビリティ"
            : step.StaysLocked ? $"★{step.ExSkill!.unlock_rarity}で解放"
            : ability == "" ? "解放されるスキル"
            : "解放されるスキル・アビリティ"
        );
        Place room = detail.Object.Place;
        room.Size = room.Size with { Y = step.ExSkill is null ? WholeRoom : SharedRoom };
        detail.SetText(
            step.ExSkill is null ? ability
            : ability == "" ? step.ExSkillDetail
            : $"{step.ExSkillDetail}\n<color=#2f9a8a>アビリティ</color>　{ability}"
        );
        exSkillNone.SetActive(step.ExSkill is null && ability == "");
        exSkillRoot.SetActive(step.ExSkill is not null);
        if (step.ExSkill is not { } skill)
            return;
        exSkillIcon.UpdateView(skill.icon_id, isUnlocked: !step.StaysLocked);
        exSkillName.SetText(skill.skill_name);
    }
}
