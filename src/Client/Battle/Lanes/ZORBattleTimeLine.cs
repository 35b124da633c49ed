using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The ten half lanes with their notes, and the previews of a command's effects.</summary>
[FromTemplate]
public sealed class ZORBattleTimeLine : BattleView, IBattleListener
{
    /// <summary>The player's five half lanes, then those of the enemies.</summary>
    LaneView[] halves = [];

    /// <summary>How much the previewed command would add to the player's EX gauge.</summary>
    public int PreviewedExGain { get; private set; }

    public LaneView LaneOf(ZORBattleNote note) => halves[note.LaneId + (note.IsPlayer ? 0 : ZORBattleTeam.LaneCount)];

    protected internal override Task Prepare()
    {
        foreach (LaneView lane in halves)
            lane.Object.SetActive(false);
        return Assets.LoadAll<Sprite>(SetUp.player_unit_list.Units().Concat(SetUp.enemy_unit_list.Units()).Select(UnitLooks.Face));
    }

    public void UnitChanged(ZORBattleNote note) => LaneOf(note).Initialize(note, Assets.Get<Sprite>(UnitLooks.Face(note.UnitData)));

    public void NoteGlided(ZORBattleNote note, bool isBackwards)
    {
        if (note.HasUnit)
            LaneOf(note).Glide(isBackwards);
    }

    public void NoteMoved(ZORBattleNote note, NoteMotion motion, int from) => LaneOf(note).Move(motion);

    public void BombExploded(ZORBattleNote note) => LaneOf(note).Explode();

    // Previews -----------------------------------------------------------------------------------------------------

    /// <summary>Shows where the attackers would be placed, and how far the leader's attack would push back each enemy.</summary>
    /// <param name="target">The only enemy that is pushed back; null for all enemies.</param>
    public void PreviewAttack(IEnumerable<ZORBattleNote> attackers, ZORBattleNote leader, ZORBattleNote? target = null)
    {
        HidePreviews();
        foreach (ZORBattleNote note in attackers)
            LaneOf(note).ShowShadow(note.GetRestartCell());
        foreach (ZORBattleNote enemy in target is null ? Fight.Enemy.Units : [target])
        {
            int cells = Fight.Field.GetNoteMoveCount(enemy, KnockBack(leader, enemy));
            LaneOf(enemy).ShowShadow(Math.Clamp(enemy.NoteCount + cells, 0, ZORBattleNote.GridMax));
            LaneOf(enemy).IsSelected = enemy == target;
        }
    }

    int KnockBack(ZORBattleNote leader, ZORBattleNote enemy)
    {
        int cells = ZORBattleCalculationManager.CaluculationKnockBack(leader, enemy);
        return enemy.IsStun
            ? cells + (int)MathF.Ceiling(Rate(FieldEffectType.StunDamageUpKBUp, leader) * cells)
            : cells - (int)MathF.Floor(Rate(FieldEffectType.NotStunDamageCutKBDown, enemy) * cells);

        float Rate(FieldEffectType type, ZORBattleNote note) => CommonConstants.BattleRate(Fight.Field.Value2(type, note));
    }

    /// <summary>Shows where the group would be after a charge, the result of a rumble there, and the gain for the EX gauge.</summary>
    public void PreviewCharge(IReadOnlyList<ZORBattleNote> group)
    {
        HidePreviews();
        PreviewedExGain = group.Sum(note => note.GetChargeExGauge());
        int cell = ZORBattleNote.GetChargeWt(group);
        List<ZORBattleNote> met = Fight.Enemy.Units.FindAll(enemy => enemy.NoteCount == cell && enemy.CanJoin && !enemy.IsWait);
        bool? wins =
            met.Count == 0 || Fight.Enemy.IsFrozen
                ? null
                : ZORBattleUtility.CheckRumbleWinner(group, met.Concat(ZORBattleUtility.Waiting(Fight.Enemy)), forceCharge: true);
        foreach (ZORBattleNote note in group)
            LaneOf(note).ShowShadow(cell, winsRumble: wins, isCharge: true);
        foreach (ZORBattleNote enemy in met)
            LaneOf(enemy).ShowShadow(cell, winsRumble: !wins);
    }

    /// <summary>Shows the lanes at the time of the next arrival, with the unisons that would be possible then.</summary>
    public void PreviewUnison()
    {
        HidePreviews();
        // Ignore enemies that are frozen, because they never arrive.
        ZORBattleNote[] all = [.. Fight.Player.Units, .. Fight.Enemy.IsFrozen ? [] : Fight.Enemy.Units];
        int ahead = all.Select(note => note.GetArriveCount()).Where(count => count > 0).DefaultIfEmpty(ZORBattleNote.GridMax).Min();
        var partners = all.ToDictionary(note => note, note => ZORBattleUtility.UnisonPartner(note, ahead));
        foreach (ZORBattleNote note in all)
        {
            int? link =
                partners[note] is { } partner ? partner.LaneId - note.LaneId
                : partners.ContainsValue(note) ? 0
                : null;
            LaneOf(note).ShowShadow(note.GetCellAfter(ahead), link);
        }
    }

    public void HidePreviews()
    {
        PreviewedExGain = 0;
        foreach (LaneView lane in halves)
        {
            lane.HideShadowNote();
            lane.IsSelected = false;
        }
    }
}
