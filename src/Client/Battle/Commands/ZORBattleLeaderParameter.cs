using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The panel of an attack's leader, with her attack, her status, her EX skills and her awakening gauge.</summary>
[FromTemplate]
public sealed class ZORBattleLeaderParameter : BattleView
{
    NoteAttributeView attributeIcon = null!;
    Image roleIcon = null!;
    Label charcterName = null!;
    Label attackText = null!;
    Label apolloMode = null!;
    ExSkillButton[] skillButtons = [];
    ButtonWrapper specificButton = null!;
    ZORBattleSpecificGaugeView specificGaugeView = null!;

    /// <summary>The leader's status icons. Usually they are above her card, but this panel covers the card.</summary>
    ZORBattleStatusIcon status = null!;

    ZORBattleNote noteData = null!;

    /// <summary>Raised when the player wants to see the details of the leader's skills.</summary>
    public Observable<SkillModel[]> OnSkillDetail =>
        skillButtons.Select(skill => skill.button.OnClick).Merge().Where(_ => Screen.commandSelect.IsFree).Select(_ => Skills());

    public Observable<BattleStartSpecificGaugeData> OnGaugeDetail =>
        specificButton.OnClick.Where(_ => Screen.commandSelect.IsFree).Select(_ => noteData.UnitData.SpecificGaugeData);

    public void Initialize(ZORBattleNote note)
    {
        attributeIcon.Note = status.Note = noteData = note;
        specificGaugeView.Follow(note);
        roleIcon.Sprite = Pictures.Get($"Kit/Role{Math.Clamp(note.UnitData.Role, 1, 5)}");
        charcterName.Text = note.UnitData.CharacterName;
        attackText.Text = $"{note.GetAttack()}";
        specificButton.Object.SetActive(note.SpecificSkillData.MaxGauge > 0);
        apolloMode.Object.Parent!.SetActive(note.IsApolloModeChange);
        apolloMode.Text =
            note.Effects.Has(SkillType.ModeChangeB) ? "MODE B"
            : note.Effects.Has(SkillType.ModeChange) ? "構え中"
            : "通常";
        for (int slot = 0; slot < skillButtons.Length; slot++)
            skillButtons[slot].Show(note, slot);
    }

    SkillModel[] Skills() => [.. noteData.UnitData.ExSkillData.Take(skillButtons.Length).Select(Describe)];

    SkillModel Describe(BattleStartSkillDatumEntity skill, int slot)
    {
        ZORBattleUnit unit = noteData.UnitData;
        BattleStartSkillDatumEntity? awakened = unit
            .SpecificGaugeData.effect_list.Where(effect => effect.effect_type == 1)
            .Select(effect => slot == 0 ? effect.effect_value_1 : effect.effect_value_2)
            .Where(id => id > 0)
            .Select(unit.SpecificSkill)
            .LastOrDefault();
        return new SkillModel
        {
            Type = (SkillKind)skill.skill_data_type,
            Id = skill.m_skill_id,
            Name = skill.skill_name,
            Detail = skill.detail,
            IllustId = skill.icon_id,
            Lv = skill.lv,
            MaxLv = skill.max_lv,
            LvEnable = true,
            CostExGauge = noteData.GetShownCost(skill),
            IsUnlocked = skill.is_unlock == 1,
            UnlockCondition = skill.unlock_condition,
            SpecificName = awakened?.skill_name ?? "",
            SpecificDetail = awakened?.detail ?? "",
            SpecificCostExGauge = awakened is null ? 0 : noteData.GetShownCost(awakened),
        };
    }
}
