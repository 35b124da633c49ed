using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The card of one of the player's lanes. It shakes when the unit is hit, and flashes in the colour of new effects.</summary>
[FromTemplate]
public sealed class ZORBattleUnitIcon : BattleView, IBattleListener
{
    const float TintSeconds = 0.2f;

    /// <summary>The delay between the cards of a beaten team, which fall one after the other.</summary>
    const float FallSpacing = 0.07f;
    const string AwakeningSe = "SE_1025";

    CanvasGroup card = null!;
    AttributeCard attributeCard = null!;
    Image illustIamage = null!;
    NoteAttributeView attribute = null!;
    CountLabel outText = null!;
    CountLabel stunText = null!;
    SceneObject chargeMark = null!;
    ZORBattleSpecificGaugeView specificGaugeView = null!;

    /// <summary>The card's animations, with the clips "Hit", "Charge", "Awake" and "Fall".</summary>
    TimelinePlayer motion = null!;

    public SceneObject statusRoot = null!;

    Sprite? calm;
    Sprite? hurt;
    SKColor tint;
    float tintRemaining;
    int stunRemaining;
    bool isBeaten;

    public int Lane { get; set; }

    ZORBattleNote Note => Fight.Player.NoteList[Lane];

    protected internal override Task Prepare()
    {
        motion.Object.SetActive(false);
        bool[] both = [false, true];
        return Assets.LoadAll<Sprite>(
            from unit in SetUp.player_unit_list.Units()
            from isTransformed in both
            where !isTransformed || unit.SpecificGaugeData.gauge_count > 0
            from isHurt in both
            select UnitLooks.Card(unit, isTransformed, isHurt)
        );
    }

    public void UnitChanged(ZORBattleNote note)
    {
        if (note != Note)
            return;
        motion.Object.SetActive(note.HasUnit);
        attributeCard.Initialize(note.UnitData.AttrType);
        attribute.Note = note;
        specificGaugeView.Follow(note);
        LookChanged(note, isTransformed: false);
    }

    public void LookChanged(ZORBattleNote note, bool isTransformed)
    {
        if (note != Note)
            return;
        calm = Assets.Get<Sprite>(UnitLooks.Card(note.UnitData, isTransformed, isHurt: false)) ?? calm;
        hurt = Assets.Get<Sprite>(UnitLooks.Card(note.UnitData, isTransformed, isHurt: true)) ?? calm;
    }

    public void NoteFlinched(ZORBattleNote note, bool isRumble)
    {
        if (note != Note)
            return;
        (tint, tintRemaining) = (UnitLooks.Hurt, TintSeconds);
        motion.Play("Hit");
    }

    public void NoteMoved(ZORBattleNote note, NoteMotion motion, int from)
    {
        if (note == Note && motion == NoteMotion.Charge)
            this.motion.Play("Charge");
    }

    public void HpChanged(ZORBattleTeam team, HpChange change)
    {
        if (!team.IsPlayer || !team.IsTeamDead || isBeaten)
            return;
        isBeaten = true;
        After(TintSeconds + FallSpacing * Lane, () =>
        {
            motion.Hold = true;
            motion.Play("Fall");
        });
    }

    public void EffectPlaced(ZORBattleNote note, ZORBattleSkillData effect)
    {
        if (note == Note && !effect.IsEquipAbility && UnitLooks.TintOf(effect.Type) is { } color)
            (tint, tintRemaining) = (color, TintSeconds);
    }

    public void Awakened(ZORBattleNote note)
    {
        if (note != Note)
            return;
        BattleSe.Play(AwakeningSe);
        motion.Play("Awake");
    }

    protected override void Update()
    {
        if (!IsBound || Note is not { HasUnit: true } note)
            return;
        tintRemaining -= Clock.Delta;
        // A stun that ends early was cured by a skill, so flash in the colour of a cure.
        if (stunRemaining > 1 && !note.IsStun && UnitLooks.TintOf(SkillType.StunRecovery) is { } cured)
            (tint, tintRemaining) = (cured, TintSeconds);
        stunRemaining = note.StunWT;
        illustIamage.Sprite = isBeaten || note.IsStun || motion is { IsPlaying: true, Clip: "Hit" } ? hurt : calm;
        card.Tint =
            tintRemaining > 0 ? tint
            : note.IsStun || isBeaten ? UnitLooks.Stunned
            : SKColors.White;
        int beyond = note.NoteCount - ZORBattleNoteView.ScreenGridMax;
        outText.Object.Parent!.SetActive(beyond > 0);
        outText.Show(beyond + note.StunWT);
        stunText.Object.Parent!.SetActive(note.IsStun);
        stunText.Show(note.StunWT);
        chargeMark.SetActive(note.IsCharge);
    }
}
