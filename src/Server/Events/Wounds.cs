using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>A part of a document: the damage of bosses who keep their HP, by stage.</summary>
public sealed class Wounds
{
    public Dictionary<int, long> Damage { get; set; } = [];

    public bool IsHurt(int stage) => Damage.ContainsKey(stage);

    /// <summary>At least 1 for a boss who has not been beaten.</summary>
    public long HpLeft(int stage, long most) => Math.Max(1, most - Damage.GetValueOrDefault(stage));

    public void Heal(int stage) => Damage.Remove(stage);

    /// <summary>Starts the last wave with the remaining HP.</summary>
    public void WriteInto(BattleStartResultEntity setup, int stage) =>
        setup.wave_list[^1].enemy_team_hp = HpLeft(stage, setup.wave_list[^1].max_enemy_team_hp);

    /// <summary>Saves the damage of a lost battle to its last wave. A beaten boss is reset, and giving up has no effect.</summary>
    /// <returns>The damage of this battle.</returns>
    public long Note(BattleReport battle, long most)
    {
        int stage = battle.Start.Stage;
        long before = HpLeft(stage, most);
        if (battle.IsWon)
        {
            Heal(stage);
            return before;
        }
        long after = battle.Report.is_retire.IsSet() ? before : Math.Clamp(battle.LastWaveHp ?? before, 1, before);
        if (after < most)
            Damage[stage] = most - after;
        return before - after;
    }
}
