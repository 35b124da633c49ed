namespace VEM.Rules.Battle;

// From the set-up to the first step of the timeline, for the whole battle and for each wave.
public sealed partial class ZORBattleMain
{
    const float BossPauseSeconds = 0.5f;

    /// <summary>The enemies of this wave that don't have a lane yet.</summary>
    Queue<BattleStartTeamPositionListEntity> reserve = [];
    Timing qteTimingResult;

    /// <summary>The current wave or, after the end, the last one.</summary>
    public BattleStartWaveListEntity Wave => SetUp.wave_list[Fight.NowWave - 1];

    BattleStartResultEntity SetUp => Fight.SetUp;

    /// <summary>Whether a boss's entrance is shown. Its enemies, and in the first wave also the player's team, are set up then.</summary>
    bool HasBossAppearance => Wave.is_boss != 0 && !(Fight.NowWave == 1 && Fight.Tutorial.SkipsOpening);

    void Initialize()
    {
        foreach (var (index, unit) in SetUp.player_unit_list.Index())
            if (Array.Find(SetUp.player_team_position_list, place => place.unit_key == unit.unit_key) is { } place && IsLane(place))
                Player
                    .NoteList[place.entry_line]
                    .Initialize(new ZORBattleUnit(unit, SetUp.ai_list) { FixedStart = Fight.Tutorial.StartOf(TeamType.Player, index) });
        Fight.Result.Initialize(Player);
        if (!HasBossAppearance)
            InitializePlayerTeam();
        if (Fight.Tutorial.IsPlaying)
            Fight.IsAuto = Fight.Tutorial.IsDemo;
        Fight.Sisters.Initialize();
        Scene = MainScene.WaveInitialize;
    }

    void WaveInitialize()
    {
        Scene = MainScene.WaveInitializeWait;
        Fight.TurnCount = 0;
        ClearArrivals();
        Fight.Field.FieldEffect = Array.Find(SetUp.stage_field_effect_list, field => field.wave == Fight.NowWave)?.field_effect_list ?? [];

        var places = Wave.enemy_team_position_list;
        reserve = new(places.Where(place => place.entry_line >= ZORBattleTeam.LaneCount));
        // A sister's support can beat an enemy while it is placed, which lowers this number.
        if (Enemy.HasOwnHp)
            Enemy.DefeatCount = places.Length;
        foreach (var note in Enemy.NoteList)
            note.Initialize(ZORBattleUnit.None);
        foreach (var place in places.Where(IsLane))
            Enemy.NoteList[place.entry_line].Initialize(EnemyAt(place));
        if (!HasBossAppearance)
            InitializeEnemyTeam();
        Stage.OpenWave(Wave, GoTo(HasBossAppearance ? MainScene.BossEffect : Opening));
    }

    MainScene Opening => Fight.NowWave == 1 && !Fight.Tutorial.SkipsOpening ? MainScene.StartQTE : MainScene.MoveStart;

    void BossEffect()
    {
        Scene = MainScene.BossEffectWait;
        if (Fight.NowWave == 1)
        {
            InitializePlayerTeam();
            InitializeEnemyTeam();
        }
        var boss = Enemy.Units.Find(note => note.IsBoss) ?? Enemy.FirstUnit;
        BattleVoice? greeting =
            !boss.IsSpecialBoss ? null
            : Fight.Random.Range(0, 101) < 50 ? BattleVoice.BossGreeting2
            : BattleVoice.BossGreeting1;
        Stage.BossAppearance(boss, greeting, Fight.Once(OnEnded));

        void OnEnded()
        {
            if (Fight.NowWave > 1)
                InitializeEnemyTeam();
            Pause(BossPauseSeconds, GoTo(Opening));
        }
    }

    /// <summary>
    /// Draws the starting cells of the player's notes again, because passives and the sisters' support may have changed their waits.
    /// </summary>
    void StartQTE()
    {
        Scene = MainScene.UpdateQTE;
        Fight.Sisters.ExecuteSupportSkill();
        Player.Units.ForEach(note => note.InitializeNotePosition());
        Stage.TimingTap(QTEResutl);
        Fight.Tutorial.Run(TutorialPhase.Battle_2_Qte);
    }

    void QTEResutl(Timing timing)
    {
        if (Scene != MainScene.UpdateQTE)
            return;
        qteTimingResult = timing;
        Player.Units.ForEach(note => note.SetRocketStart(TimingTap.RocketStartOffset(timing)));
        long heal = Player.Units.Sum(note =>
            note.UnitData.EquipSkillData.SelectMany(ZORBattleSkillData.Of)
                .Where(effect => effect.Type == SkillType.EnchantFirstOverHeal)
                .Sum(enchant => PerTenThousand.Truncated(enchant.SkillValue1, note.MaxHP))
        );
        if (heal > 0)
            Player.SetHeal(heal, canOverHeal: true);
        Scene = MainScene.MoveStart;
    }

    void InitializePlayerTeam() =>
        Player.Initialize(
            SetUp.player_team_hp,
            SetUp.player_team_hp,
            SetUp.player_stun_gauge,
            Fight.Tutorial.IsDemo ? 0 : SetUp.player_hp_over_heal_rate
        );

    void InitializeEnemyTeam() => Enemy.Initialize(Wave.enemy_team_hp, Wave.max_enemy_team_hp, Wave.enemy_stun_gauge);

    /// <exception cref="InvalidDataException">The set-up contains the position of an enemy, but not its data.</exception>
    ZORBattleUnit EnemyAt(BattleStartTeamPositionListEntity place)
    {
        int index = Array.FindIndex(SetUp.enemy_unit_list, unit => unit.unit_key == place.unit_key);
        return index < 0
            ? throw new InvalidDataException($"No enemy has the key '{place.unit_key}'.")
            : new ZORBattleUnit(SetUp.enemy_unit_list[index], SetUp.ai_list) { FixedStart = Fight.Tutorial.StartOf(TeamType.Enemy, index) };
    }

    static bool IsLane(BattleStartTeamPositionListEntity place) => place.entry_line is >= 0 and < ZORBattleTeam.LaneCount;
}
