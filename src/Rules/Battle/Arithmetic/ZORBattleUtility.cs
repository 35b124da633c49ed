namespace VEM.Rules.Battle;

/// <summary>Which attributes are effective against which, and which notes meet on the timeline.</summary>
public static class ZORBattleUtility
{
    /// <summary>Notes that are further from the action line are not linked yet.</summary>
    const int UnisonSight = 21;

    public static AbilityCompatibility GetAbilityCompatibility(ZORBattleNote attacker, ZORBattleNote target) =>
        attacker.IsDeity || target.Effects.Has(SkillType.ForceWeak)
            ? AbilityCompatibility.Week
            : OfAttributes(attacker.UnitData.AttrType, target.UnitData.AttrType, attacker.IsPlayer);

    public static AbilityCompatibility OfAttributes(int attacker, int target, bool isPlayerAttacking) =>
        (attacker, target) switch
        {
            (2, 1) or (3, 2) or (1, 3) => AbilityCompatibility.Week,
            (1, 2) or (2, 3) or (3, 1) => AbilityCompatibility.Resist,
            (4, 5) or (5, 4) when isPlayerAttacking => AbilityCompatibility.Week,
            _ => AbilityCompatibility.None,
        };

    /// <summary>The player's attribute that is effective against an enemy's; 0 for none.</summary>
    public static int BaneOf(int attribute) =>
        Enumerable.Range(1, 5).FirstOrDefault(ours => OfAttributes(ours, attribute, isPlayerAttacking: true) == AbilityCompatibility.Week);

    /// <summary>The next note, further down the lanes, that will be on the same cell as this one after some count ticks.</summary>
    public static ZORBattleNote? UnisonPartner(ZORBattleNote note, int lookAhead = 0)
    {
        int count = Math.Max(note.NoteCount - lookAhead, 0);
        if (!note.CanJoin || count > UnisonSight)
            return null;
        var notes = note.Team.NoteList;
        for (int lane = note.LaneId + 1; lane < notes.Count; lane++)
            if (notes[lane].CanJoin && Math.Max(notes[lane].NoteCount - lookAhead, 0) == count)
                return notes[lane];
        return null;
    }

    /// <summary>Marks the notes of a team that will arrive together. Old marks stay.</summary>
    internal static void CheckUnison(ZORBattleTeam team)
    {
        foreach (var note in team.Units)
        {
            if (UnisonPartner(note) is not { } partner)
                continue;
            note.UnisonLink = partner.LaneId - note.LaneId;
            partner.UnisonLink = 0;
        }
    }

    /// <summary>Marks the next rumble between both teams, with the result that it would have now.</summary>
    internal static void CheckRumble(ZORBattleTeam player, ZORBattleTeam enemy)
    {
        // The notes of a frozen team don't move, so the others only pass them.
        if (enemy.IsFrozen)
            return;
        int nearest = int.MaxValue;
        foreach (var note in player.Units)
        foreach (var other in enemy.Units)
            if (MayRumbleAt(note, other.NoteCount) && MayRumbleAt(other, note.NoteCount))
                nearest = Math.Min(nearest, note.NoteCount);
        if (nearest != int.MaxValue)
            MarkRumble(player, enemy, nearest);
    }

    /// <summary>Whether the player's group wins. It also wins ties.</summary>
    /// <param name="forceCharge">Treats the player's notes as charged, for the preview of a charge.</param>
    public static bool CheckRumbleWinner(
        IEnumerable<ZORBattleNote> players,
        IEnumerable<ZORBattleNote> enemies,
        bool forceCharge = false
    ) => players.Sum(note => (long)note.GetAttack(forceCharge)) >= enemies.Sum(note => (long)note.GetAttack());

    static void MarkRumble(ZORBattleTeam player, ZORBattleTeam enemy, int count)
    {
        var players = player.Units.Where(note => MayRumbleAt(note, count));
        var enemies = enemy.Units.Where(note => MayRumbleAt(note, count));
        bool isPlayerWin = CheckRumbleWinner(players.Concat(Waiting(player)), enemies.Concat(Waiting(enemy)));
        foreach (var note in players.Concat(enemies))
            note.WinsRumble = note.IsPlayer == isPlayerWin;
    }

    /// <summary>Returns the units that wait for a unison. They join the rumble.</summary>
    public static IEnumerable<ZORBattleNote> Waiting(ZORBattleTeam team) => team.Units.Where(note => note.IsWait && !note.IsParalysis);

    static bool MayRumbleAt(ZORBattleNote note, int count) => note.NoteCount == count && note.CanJoin && !note.IsWait;
}
