namespace VEM.Rules.Tests;

/// <summary>
/// Creates battles with random enum values and numbers that no designer would write: zeros, gaps, empty lists, every mode.
/// </summary>
sealed class WildBattle(int seed)
{
    static readonly int[] Numbers = [-1, 0, 0, 1, 1, 2, 2, 3, 3, 4, 5, 7, 12, 31, 99, 300, 500, 2000, 5000, 15_000];

    readonly Random dice = new(seed);

    public BattleStartResultEntity Make()
    {
        var setUp = SetUp(Side(lanes: 5), Some(1, 3, () => Side(lanes: 7))).In(Any<BattleMode>());
        (setUp.battle_seed, setUp.finish_pattern) = (seed, dice.Next(3));
        setUp.player_sister_list = Some(0, 2, () => Wild().With(sister => sister.skill_cost = Number()));
        setUp.ai_list =
        [
            new() { action_pattern_list = Some(0, 3, () => new BattleStartAiPatternEntity { action_list = Some(0, 3, Action) }) },
        ];
        setUp.def_type_correction_list = Filled<BattleStartDeffenceCorrection>();
        setUp.stage_field_effect_list = [new() { wave = 1, field_effect_list = Some(0, 4, Field) }];
        foreach (var wave in setUp.wave_list)
        {
            wave.limit_turn = 120;
            wave.is_boss = dice.Next(2);
            wave.enemy_team_hp = 15_000;
            wave.max_enemy_team_hp = 15_000;
        }
        setUp.player_team_hp = 50_000;
        return setUp;
    }

    /// <summary>A player whose choices depend only on the state of the battle, so that they are the same on every stage.</summary>
    public static PlayerInput Hands { get; } =
        new()
        {
            Tap = Timing.GOOD,
            PickSkill = offer => _ = offer.SelectSkill(offer.Note.CT % 2) || offer.SelectSkill(0),
            Command = request =>
            {
                int mood = request.Notes[0].CT;
                request.Leader = request.Notes[mood % request.Notes.Count];
                _ =
                    (mood % 3 == 0 && request.Unison())
                    || (mood % 5 == 0 && request.Charge())
                    || request.Attack(request.Targets[mood % request.Targets.Count]);
            },
        };

    Unit?[] Side(int lanes)
    {
        var units = Some(5, lanes, () => dice.Next(3) == 0 ? null : Wild());
        units[dice.Next(5)] = Wild();
        return units;
    }

    Unit Wild()
    {
        var unit = Fighter([.. Some(0, 2, () => Skill(SkillDataType.Ex)), .. Some(0, 9, () => Skill(Any<SkillDataType>()))]);
        unit.attr_type = dice.Next(10);
        unit.camp = dice.Next(4);
        unit.role = dice.Next(6);
        unit.attack_type = dice.Next(4);
        unit.min_wt = dice.Next(20);
        unit.init_position_min = dice.Next(25);
        unit.hp = dice.Next(6000);
        unit.critical = Number();
        unit.weight = Number();
        unit.down_recovery_type = dice.Next(5);
        unit.rumble_win_wt = dice.Next(-1, 20);
        unit.affiliation = dice.Next(4);
        unit.unit_type = dice.Next(5) == 0 ? (int)Any<NoteUnitType>() : 0;
        unit.weak_gauge_data_list = dice.Next(4) == 0 ? Some(1, 3, WeakPhase) : [];
        unit.specific_gauge_data = dice.Next(2) == 0 ? Awakening() : null;
        return unit;
    }

    Skill Skill(SkillDataType use)
    {
        var skill = SkillOf(use, Some(0, 4, Effect));
        skill.skill_id = dice.Next(3);
        skill.cost_ex_gauge = dice.Next(10) == 0 ? 9999 : dice.Next(150);
        skill.cool_time = dice.Next(9);
        skill.trigger = Filled<BattleStartTriggerEntity>();
        skill.trigger.type = use == SkillDataType.SisterActive ? (int)Any<SisterSkillTrigger>() : (int)Any<TriggerType>();
        skill.increase = Some(0, 3, Filled<BattleSisterSkillGauge>);
        return skill;
    }

    Effect Effect()
    {
        var effect = Filled<Effect>();
        effect.effect_type = (int)(dice.Next(3) == 0 ? Any<SkillType>(type => (int)type is < 300 or (>= 700 and < 900)) : Any<SkillType>());
        effect.effect_target_type = (int)(dice.Next(2) == 0 ? Any<Aim>() : Any<Aim>(kind => (int)kind is (>= 1 and <= 4) or >= 100));
        (effect.effect_time_type, effect.apply_type) = (dice.Next(4), dice.Next(2) == 0 ? 0 : (int)Any<ApplyType>());

        // Keep the numbers of hits and rushes small: thousands of them would only be slow.
        if ((SkillType)effect.effect_type is AddRush or AddRushNormalAttack or (>= MultiAttack and <= MultiAttackExGauge))
            (effect.effect_value_2, effect.effect_value_3) = (dice.Next(-1, 5), dice.Next(-1, 5));
        if ((SkillType)effect.effect_type is AddRush or AddRushNormalAttack or CounterBarrier or SisterCounterBarrier or AddSubExGauge)
            effect.effect_value_1 = dice.Next(-1, 5);
        return effect;
    }

    BattleStartWeakGaugeData WeakPhase()
    {
        var phase = Phase(Any<PreTrigger>(), at: Number(), gauge: Number(), countdown: dice.Next(20));
        phase.trigger = [.. phase.trigger.Take(dice.Next(6))];
        phase.great_technique_trigger = [.. phase.great_technique_trigger.Take(dice.Next(6))];
        phase.decrease = Some(0, 5, () =>
            Filled<BattleStartWeakGaugeDecrease>().With(rule => rule.decrease_type = (int)Any<WeakGaugeDecrease>())
        );
        phase.decrease_coefficient = Some(0, 1, Filled<BattleStartWeakGaugeDecreaseCoefficient>);
        return phase;
    }

    BattleStartSpecificGaugeData Awakening()
    {
        var gauge = Filled<BattleStartSpecificGaugeData>();
        gauge.effect_list = Some(0, 3, () => new BattleStartSpecificEffect
            {
                effect_type = dice.Next(5),
                effect_value_1 = dice.Next(3),
                effect_value_2 = dice.Next(3),
            });
        gauge.increase = Some(0, 5, () => Filled<BattleStartSpecificGauge>().With(rule => rule.condition_type = (int)Any<AddCondition>()));
        gauge.decrease = Some(0, 4, Filled<BattleStartSpecificGauge>);
        return gauge;
    }

    BattleStartAiActionEntity Action() =>
        Filled<BattleStartAiActionEntity>()
            .With(action =>
            {
                (action.priority_switch_type, action.pattern_switch_type) = (dice.Next(21), dice.Next(21));
                (action.target_type_1, action.target_type_2) = (dice.Next(-1, 24), dice.Next(-1, 24));
                action.charge_rate = dice.Next(30);
                action.unison_rate = dice.Next(50);
                action.skill_rate_1 = 50;
                action.skill_rate_2 = 50;
            });

    FieldEffectListEntity Field() =>
        Filled<FieldEffectListEntity>()
            .With(effect =>
                (effect.effect_type, effect.condition_type, effect.target_type) = (
                    (int)Any<FieldEffectType>(),
                    dice.Next(11),
                    dice.Next(1, 3)
                )
            );

    T Filled<T>()
        where T : new()
    {
        var record = new T();
        foreach (var field in typeof(T).GetFields().Where(field => field.FieldType == typeof(int)))
            field.SetValue(record, Number());
        return record;
    }

    int Number() => Numbers[dice.Next(Numbers.Length)];

    T Any<T>(Func<T, bool>? such = null)
        where T : struct, Enum => dice.GetItems(Enum.GetValues<T>().Where(such ?? (_ => true)).ToArray(), 1)[0];

    T[] Some<T>(int fewest, int most, Func<T> make) => [.. Enumerable.Range(0, dice.Next(fewest, most + 1)).Select(_ => make())];
}
