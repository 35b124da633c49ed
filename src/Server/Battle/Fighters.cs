/*
 * Fills the part of a fighter's record that follows from its status, resistances and footwork, and
 * assigns fighters to their lines. Of comes first: its caller then sets what differs, as
 * EnemyAtLevel does with names, rank and skills. Positions needs the finished units, since it
 * refers to them by unit_key.
 */
using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server;

/// <summary>Shared helpers for the battle data of characters and enemies.</summary>
static class Fighters
{
    const int ExOfACharge = 100;
    const int ExOfAChargedAttack = 50;

    /// <summary>
    /// The record's HP is an int, so 3,000,000,000 becomes 2,147,483,647. The first position is the
    /// wait plus the footwork's offset, and its upper end stops at the grid's last place.
    /// </summary>
    public static BattleStartUnitListEntity Of(string key, int id, StatusEntity status, Resistances resistances, Footwork footwork) =>
        new()
        {
            unit_key = key,
            unit_id = id,
            unit_illust_id = id,
            unit_voice_id = id,
            hp = (int)Math.Min(status.hp, int.MaxValue),
            attack = status.attack,
            critical = status.critical,
            init_ex_gauge = status.init_ex_gauge,
            max_ex_gauge = status.max_ex_gauge,
            ex_gauge_rate = status.ex_gauge_rate,
            min_wt = status.min_wt,
            max_wt = status.max_wt,
            weight = status.weight,
            init_position_min = status.min_wt + footwork.EarliestStart,
            init_position_max = Math.Min(status.max_wt + footwork.LatestStart, ZORBattleNote.GridMax),
            charge_wt = footwork.ChargeWait,
            charge_ex_gauge_rate = ExOfACharge,
            charge_attack_ex_gauge_rate = ExOfAChargedAttack,
            down_recovery_turn = footwork.Stun,
            down_recovery_type = footwork.StunRecovery,
            rumble_win_wt = footwork.RumbleWinWait,
            rumble_lose_wt = footwork.RumbleLossPush,
            resist_data = resistances.AsEntity<BattleStartResistData>(),
            specific_gauge_data = new(),
        };

    /// <summary>
    /// Pairs units and lines by their order and stops at the shorter list. Muster therefore gives
    /// the lanes of the formation first and those of the reserves after them, just as its units are
    /// sorted.
    /// </summary>
    public static BattleStartTeamPositionListEntity[] Positions(IEnumerable<BattleStartUnitListEntity> units, IEnumerable<int> lines) =>
        [
            .. units
                .Zip(lines)
                .Select(
                    (each, index) =>
                        new BattleStartTeamPositionListEntity
                        {
                            entry_line = each.Second,
                            entry_no = index + 1,
                            unit_key = each.First.unit_key,
                        }
                ),
        ];
}
