namespace VEM.Rules.Battle;

/// <summary>Fills the statistics of a fight that are sent to the server. Simple counters are updated where they change.</summary>
sealed class ZORBattleResultManager
{
    public const int NoWeakGauge = -1;

    readonly Dictionary<ZORBattleNote, BattleEndUnitData> units = [];

    public BattleEndBattleDataEntity BattleEndBattleData { get; } = new() { break_count = NoWeakGauge };

    BattleEndBattleDataEntity Data => BattleEndBattleData;

    /// <summary>Creates one entry for each of the player's units, in the order of their lanes.</summary>
    public void Initialize(ZORBattleTeam player) =>
        Data.unit_data = [.. player.Units.Select(note => units[note] = new BattleEndUnitData { unit_id = note.UnitData.Id })];

    public void CountDamage(ZORBattleNote attacker, long damage) => units.GetValueOrDefault(attacker)?.total_damage += damage;

    public void CountUnison(IReadOnlyList<ZORBattleNote> members)
    {
        Data.unison_attack_count++;
        Data.max_unison_unit_count = Math.Max(Data.max_unison_unit_count, members.Count);
        foreach (var note in members)
            units[note].unison_count++;
    }

    public void CountExSkill(ZORBattleNote user, int slot, BattleStartSkillDatumEntity skill)
    {
        if (!units.TryGetValue(user, out var unit))
            return;
        if (slot == 0)
            unit.ex_1_count++;
        else
            unit.ex_2_count++;
        int kind = skill.icon_id < 1000 ? skill.icon_id / 100 : skill.icon_id / 10_000;
        if (Array.Find(Data.ex_skill_data, entry => entry.skill_effect_type == kind) is { } known)
            known.count++;
        else
            Data.ex_skill_data = [.. Data.ex_skill_data, new() { skill_effect_type = kind, count = 1 }];
    }

    /// <summary>Adds the result of a wave. Its damage includes that of the earlier waves.</summary>
    public void AddWave(ZORBattleTeam enemy, int enemyCount, int turnCount)
    {
        var wave = new BattleEndWaveResultEntity
        {
            enemy_team_hp = enemy.HP,
            defeat_count = enemyCount - enemy.DefeatCount,
            total_damage = enemy.TotalRecivedDamage,
            turn = turnCount,
        };
        Data.wave_result = [.. Data.wave_result, wave];
    }

    public void SetResultData(ZORBattleTeam player, Timing tap)
    {
        Data.player_team_hp = player.HP;
        Data.total_received_damage = player.TotalRecivedDamage;
        Data.total_ex_gauge = player.SkillGauge;
        Data.rocket_start_qte = (int)tap;
    }
}
