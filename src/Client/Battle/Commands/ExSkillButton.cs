using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The button for one of a unit's two EX skills. It shows the cost and, if the skill can't be used, the reason.</summary>
[FromTemplate]
public sealed class ExSkillButton : BattleView
{
    const string Frames = "Assets/AssetBundles/Sprites/Skill/Base/btn_skill_";

    public ButtonWrapper button = null!;
    CanvasGroup shade = null!;
    Image frame = null!;
    Image icon = null!;
    Label cost = null!;
    Label coolTime = null!;
    SceneObject sealedImage = null!;
    SceneObject lockObject = null!;

    /// <summary>Whether the button has the frame for a skill that the player can pick now.</summary>
    public bool IsOffer { get; set; }

    protected internal override Task Prepare() =>
        Assets.LoadAll<Sprite>(
            SetUp
                .player_unit_list.Units()
                .SelectMany(unit => unit.ExSkillData.Concat(unit.SpecificExSkillData))
                .SelectMany(skill => (string[])[FrameOf(skill), SkillModel.IconPath(skill.icon_id)])
        );

    string FrameOf(BattleStartSkillDatumEntity skill)
    {
        string plain =
            skill.skill_id > 0 || SkillModel.IconBgPath(skill.icon_id) is not { Length: > 0 } ofKind ? $"{Frames}specific.png" : ofKind;
        return IsOffer ? plain.Replace(Frames, $"{Frames}select_") : plain;
    }

    /// <param name="canPick">
    /// Whether the skill can be picked; null to find out from the unit's current state. For a <see cref="SkillOffer"/> pass the offer's own
    /// value: the attack may have filled the gauge since.
    /// </param>
    public void Show(ZORBattleNote note, int slot, bool? canPick = null)
    {
        Object.SetActive(slot < note.UnitData.ExSkillData.Count);
        if (!Object.ActiveSelf)
            return;
        BattleStartSkillDatumEntity skill = note.GetSkill(slot);
        (int price, int cool) = (note.GetShownCost(skill), note.GetSkillCoolTime(slot));
        frame.Sprite = Assets.Get<Sprite>(FrameOf(skill));
        icon.Sprite = Assets.Get<Sprite>(SkillModel.IconPath(skill.icon_id));
        shade.Tint = canPick ?? note.IsSkillReady(slot) ? SKColors.White : new SKColor(84, 84, 104);
        cost.Text = $"<size=70%>EX </size>{(price == ZORBattleNote.WholeGaugeCost ? "ALL" : price)}";
        coolTime.Text = cool > 0 ? $"{cool}" : "";
        lockObject.SetActive(!note.IsUnlocked(slot));
        sealedImage.SetActive(note.IsSealed && note.IsUnlocked(slot));
    }
}
