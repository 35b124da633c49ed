namespace VEM.Rules.Tests;

/// <summary>
/// Creates battle data with short calls. Everything that isn't given is neutral: no attribute advantage, no criticals, no skills.
/// </summary>
static class Make
{
    public const int PlayerHp = 10_000;
    public const int EnemyHp = 100_000;
    public const int Lasting = (int)ReleaseKind.Ordinary;
    public const int Inborn = (int)ReleaseKind.Passive;

    /// <summary>Creates an effect that is aimed at the main target and never ends.</summary>
    public static Effect EffectOf(SkillType type, int v1 = 0, int v2 = 0, int v3 = 0, int v4 = 0, int v5 = 0) =>
        new()
        {
            effect_type = (int)type,
            effect_value_1 = v1,
            effect_value_2 = v2,
            effect_value_3 = v3,
            effect_value_4 = v4,
            effect_value_5 = v5,
            effect_time = 99_999,
            effect_target_type = (int)Aim.EnemySingle,
        };

    /// <summary>Creates an attack that does exactly this damage, but can be stopped by a barrier.</summary>
    public static Effect Fixed(int damage, int stun = 0) => EffectOf(AttackValue, damage, 3, stun);

    public static Effect On(this Effect effect, Aim target, int x = 0, int y = 0) =>
        effect.With(e => (e.effect_target_type, e.effect_target_value, e.effect_target_value_2) = ((int)target, x, y));

    public static Effect OnSelf(this Effect effect) => effect.On(Aim.Self);

    public static Effect For(this Effect effect, int time, SkillTimeType counted = SkillTimeType.CT) =>
        effect.With(e => (e.effect_time, e.effect_time_type) = (time, (int)counted));

    public static Effect If(this Effect effect, ApplyType condition, int a1 = 0, int a2 = 0, int a3 = 0, int rate = 10_000) =>
        effect.With(e =>
            (e.apply_type, e.apply_value_1, e.apply_value_2, e.apply_value_3, e.apply_rate) = ((int)condition, a1, a2, a3, rate)
        );

    public static Skill SkillOf(SkillDataType use, params Effect[] effects) =>
        new()
        {
            skill_data_type = (int)use,
            is_unlock = 1,
            icon_id = 101,
            skill_effect = effects,
        };

    public static Skill Ex(int cost, params Effect[] effects) =>
        SkillOf(SkillDataType.Ex, effects).With(skill => skill.cost_ex_gauge = cost);

    public static Skill Ability(TriggerType trigger, int value, params Effect[] effects) =>
        SkillOf(SkillDataType.Enemy, effects)
            .With(skill =>
                skill.trigger = new()
                {
                    type = (int)trigger,
                    rate = 10_000,
                    value_1 = value,
                }
            );

    public static Unit Fighter(params Skill[] skills) =>
        new()
        {
            attr_type = 1,
            attack_type = 1,
            camp = 1,
            role = 1,
            hp = 1000,
            attack = 1000,
            ex_gauge_rate = 50,
            weight = 30,
            init_position_min = 25,
            init_position_max = 25,
            min_wt = 18,
            max_wt = 18,
            charge_wt = 6,
            charge_ex_gauge_rate = 100,
            charge_attack_ex_gauge_rate = 50,
            down_recovery_turn = 10,
            down_recovery_type = 1,
            rumble_win_wt = 12,
            rumble_lose_wt = 8,
            resist_data = new()
            {
                poison = 3,
                paralysis = 3,
                confusion = 3,
                atrophy = 3,
                seal = 3,
                burn = 3,
                flostbite = 3,
            },
            skill_data = skills,
        };

    public static Unit[] Fighters(int count) => [.. Enumerable.Range(0, count).Select(_ => Fighter())];

    public static Unit At(this Unit unit, int cell) => unit.With(u => u.init_position_min = u.init_position_max = cell);

    /// <summary>Creates a sister whose gauge is full after one normal attack.</summary>
    public static Unit Sister(SisterSkillTrigger trigger, params Effect[] effects)
    {
        var skill = SkillOf(SkillDataType.SisterActive, effects);
        skill.trigger.type = (int)trigger;
        skill.increase =
        [
            new()
            {
                condition_type = (int)SisterGaugeUpTrigger.NormalAttack,
                value_1 = 100,
                value_2 = 100,
            },
        ];
        return new Unit { skill_cost = 100, skill_data = [skill] };
    }

    /// <summary>Creates a phase of a weak gauge. A hit of attribute 1 takes one point for every 100 of damage.</summary>
    public static BattleStartWeakGaugeData Phase(PreTrigger trigger, long at, int gauge = 30, int countdown = 12) =>
        new()
        {
            gauge_count = gauge,
            gauge_recovery_time = 2,
            decrease_limit = 50,
            trigger = [new() { warning_trigger_type = (int)trigger, warning_trigger_value_1 = at }],
            decrease =
            [
                new()
                {
                    decrease_type = (int)WeakGaugeDecrease.DamageType,
                    decrease_value_1 = 100,
                    decrease_value_2 = 1,
                },
            ],
            great_technique_trigger =
            [
                new() { great_technique_trigger_type = (int)ActiveTrigger.CT, great_technique_trigger_value_1 = countdown },
            ],
        };

    public static Unit Boss(BattleStartWeakGaugeData[] phases, params Skill[] skills) =>
        Fighter(skills).At(500).With(unit => (unit.unit_type, unit.weak_gauge_data_list) = ((int)NoteUnitType.Boss, phases));

    /// <summary>Creates a battle. Units are given by lane, with null for an empty one. Enemies after the fifth are reserves.</summary>
    public static BattleStartResultEntity SetUp(Unit?[] players, params Unit?[][] waves) =>
        new()
        {
            battle_mode = (int)BattleMode.Normal,
            player_team_hp = PlayerHp,
            player_hp_over_heal_rate = 2000,
            player_stun_gauge = 5,
            player_team_position_list = Places(players, "player", NoteUnitType.Player),
            player_unit_list = [.. players.OfType<Unit>()],
            enemy_unit_list = [.. waves.SelectMany(wave => wave).OfType<Unit>()],
            wave_list = [.. waves.Select(WaveOf)],
            base_rush_correction = 10_000,
            rumble_lose_stun_time_list = [new() { stun_ct = 4 }, new() { stun_ct = 7 }],
        };

    public static BattleStartResultEntity In(this BattleStartResultEntity setUp, BattleMode mode) =>
        setUp.With(s => s.battle_mode = (int)mode);

    public static BattleStartResultEntity Helped(this BattleStartResultEntity setUp, params Unit[] sisters) =>
        setUp.With(s => s.player_sister_list = sisters);

    public static BattleStartResultEntity Under(this BattleStartResultEntity setUp, TeamType side, FieldEffectType type, int v1, int v2 = 0)
    {
        var effect = new FieldEffectListEntity
        {
            target_type = (int)side + 1,
            effect_type = (int)type,
            effect_value_1 = v1,
            effect_value_2 = v2,
        };
        return setUp.With(s => s.stage_field_effect_list = [new() { wave = 1, field_effect_list = [effect] }]);
    }

    /// <summary>Gives all units the same list of actions for auto battle.</summary>
    public static BattleStartResultEntity Driven(this BattleStartResultEntity setUp, params BattleStartAiActionEntity[] actions) =>
        setUp.With(s => s.ai_list = [new() { action_pattern_list = [new() { action_list = actions }] }]);

    public static T With<T>(this T value, Action<T> change)
    {
        change(value);
        return value;
    }

    static BattleStartWaveListEntity WaveOf(Unit?[] enemies, int index) =>
        new()
        {
            wave = index + 1,
            limit_turn = 999,
            enemy_team_hp = EnemyHp,
            max_enemy_team_hp = EnemyHp,
            enemy_stun_gauge = 5,
            enemy_team_position_list = Places(enemies, $"wave{index}", NoteUnitType.Enemy),
        };

    static BattleStartTeamPositionListEntity[] Places(Unit?[] units, string side, NoteUnitType type) =>
        [
            .. units
                .Index()
                .Where(place => place.Item != null)
                .Select(place =>
                {
                    var unit = place.Item!;
                    (unit.unit_key, unit.unit_id) = ($"{side}_{place.Index}", place.Index + 1);
                    unit.unit_type = unit.unit_type == 0 ? (int)type : unit.unit_type;
                    return new BattleStartTeamPositionListEntity { entry_line = place.Index, unit_key = unit.unit_key };
                }),
        ];
}
