using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A part of a document: what bosses who keep their HP have suffered, by their stages.</summary>
public sealed class Wounds
{
    public Dictionary<int, long> Damage { get; set; } = [];

    public bool IsHurt(int stage) => Damage.ContainsKey(stage);

    /// <summary>A boss that is not beaten has at least one point.</summary>
    public long HpLeft(int stage, long most) => Math.Max(1, most - Damage.GetValueOrDefault(stage));

    public void Heal(int stage) => Damage.Remove(stage);

    /// <summary>Lets the last wave begin as it was left.</summary>
    public void WriteInto(BattleStartResultEntity setup, int stage) =>
        setup.wave_list[^1].enemy_team_hp = HpLeft(stage, setup.wave_list[^1].max_enemy_team_hp);

    /// <summary>Keeps what a lost battle has done to its last wave. A beaten boss comes back whole, and giving up leaves no mark.</summary>
    /// <returns>The HP that this battle has taken.</returns>
    public long Note(EndedBattle battle, long most)
    {
        int stage = battle.Start.Stage;
        long before = HpLeft(stage, most);
        if (battle.IsWon)
        {
            Heal(stage);
            return before;
        }
        long after = battle.Report.is_retire > 0 ? before : Math.Clamp(battle.LastWaveHp ?? before, 1, before);
        if (after < most)
            Damage[stage] = most - after;
        return before - after;
    }
}
