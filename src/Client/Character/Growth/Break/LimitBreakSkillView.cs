namespace VEM.Character;

/// <summary>The EX skill and the ability that further stars and core levels bring.</summary>
public sealed class LimitBreakSkillView : Component
{
    /// <summary>The ability's room below an EX skill, and where it stands alone.</summary>
    const float SharedRoom = 62;
    const float WholeRoom = 152;

    [FromTemplate]
    VEMTextLabel skillReleaseText = null!;

    [FromTemplate]
    SceneObject exSkillRoot = null!;

    [FromTemplate]
    SkillIconView exSkillIcon = null!;

    [FromTemplate]
    VEMTextLabel exSkillName = null!;

    [FromTemplate]
    ScrollingText exSkillDetail = null!;

    [FromTemplate]
    ScrollingText uniqueSkillDetail = null!;

    [FromTemplate]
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
        Place room = uniqueSkillDetail.Object.Place;
        room.Size = room.Size with { Y = step.ExSkill is null ? WholeRoom : SharedRoom };
        uniqueSkillDetail.SetText(ability == "" || step.IsCore ? ability : $"<color=#2f9a8a>アビリティ</color>　{ability}");
        exSkillNone.SetActive(step.ExSkill is null && ability == "");
        exSkillRoot.SetActive(step.ExSkill is not null);
        if (step.ExSkill is not { } skill)
            return;
        exSkillIcon.UpdateView(skill.icon_id, isUnlocked: !step.StaysLocked);
        exSkillName.SetText(skill.skill_name);
        exSkillDetail.SetText(step.ExSkillDetail);
    }
}
