/*
 * Resolves a clash between notes of both teams, from the comparison of their attacks to their new
 * places on the timeline. The constructor fixes the groups, the winner and the attack totals, and
 * Play then runs the rest through callbacks of the stage. After the clash animation, sister skills
 * are raised and the effect starts, which signals Land for gauges, damage and stuns, and
 * PlaceAgain for moving the notes. Land uses the values from the constructor, so changes to the
 * notes in between don't alter the winner or the winning attack.
 */
namespace VEM.Rules.Battle;

/// <summary>
/// Notes of both teams have arrived together. The group with the higher total attack wins. The losers are stunned and pushed back.
/// </summary>
public sealed class Rumble
{
    readonly Fight fight;

    internal Rumble(Fight fight, IEnumerable<ZORBattleNote> players, IEnumerable<ZORBattleNote> enemies)
    {
        this.fight = fight;
        // Copied into lists, because the sequences passed in may be lazy filters whose results
        // change once notes are stunned or moved.
        Players = [.. players];
        Enemies = [.. enemies];
        (PlayerAttack, EnemyAttack) = (Players.Sum(note => note.GetAttack()), Enemies.Sum(note => note.GetAttack()));
        // Must be set before the next two lines, since Winners depends on it. The player wins
        // ties.
        IsPlayerWin = ZORBattleUtility.CheckRumbleWinner(Players, Enemies);
        WinningBaseAttack = Winners.Sum(note => note.GetBaseAttack());
        // Kept from before the clash, so the rush that this rumble adds in Land doesn't raise its
        // own damage.
        RushCount = Winners[0].Team.RushCount;
    }

    public IReadOnlyList<ZORBattleNote> Players { get; }
    public IReadOnlyList<ZORBattleNote> Enemies { get; }
    public int PlayerAttack { get; }
    public int EnemyAttack { get; }
    public bool IsPlayerWin { get; }
    public IReadOnlyList<ZORBattleNote> Winners => IsPlayerWin ? Players : Enemies;
    public IReadOnlyList<ZORBattleNote> Losers => IsPlayerWin ? Enemies : Players;

    /// <summary>The unit that comments on the result.</summary>
    public ZORBattleNote Speaker => Enemies.FirstOrDefault(note => note.IsSpecialBoss) ?? Players[0];
    /// <summary>
    /// The voice takes the speaker's side: a special boss says RumbleWon when the player loses.
    /// </summary>
    public BattleVoice ResultVoice => Speaker.IsPlayer == IsPlayerWin ? BattleVoice.RumbleWon : BattleVoice.RumbleLost;

    internal int WinningAttack => IsPlayerWin ? PlayerAttack : EnemyAttack;
    internal int WinningBaseAttack { get; }
    internal int RushCount { get; }

    internal void Play(Action onEnd)
    {
        fight.Statistics.rumble_attack_count++;
        if (IsPlayerWin)
            fight.Statistics.rumble_win_count++;
        foreach (var note in Players)
            note.Say(BattleVoice.Rumble);
        fight.Stage.RumbleClash(this, fight.Once(OnClashEnd));

        void OnClashEnd()
        {
            // When the player loses, this trigger comes before the damage is calculated, so what
            // it changes on the losers can still count.
            fight.Sisters.Raise(IsPlayerWin ? SisterSkillTrigger.AllyRumbleWin : SisterSkillTrigger.EnemyAttackBefor, Players[0]);
            fight.Stage.RumbleEffect(this, new EffectSignals(fight, Land, onNext: PlaceAgain, onEnd));
        }
    }

    void Land()
    {
        var (winner, team) = (Winners[0], Losers[0].Team);
        var gains = ZORBattleCalculationManager.CalculateRumbleGauge(this);
        winner.SendAddTeamExGauge(gains.Winners);
        Losers[0].SendAddTeamExGauge(gains.Losers);

        // Runs before LoseRumble and AddRushCount, so the damage comes from the state before
        // either of them.
        var total = StrikeEach(out long drain);
        team.LoseRumble();
        fight.Attack.AddRushCount(winner, Losers[0], RushKind.Rumble, isCollapse: Losers.Any(note => note.Effects.Has(SkillType.Collapse)));
        // A tutorial can replace the team's total damage. The hits already stored on the losers,
        // the rate and the drain keep their calculated values.
        team.SetDamage(total with { Damage = fight.Tutorial.RumbleDamage() ?? total.Damage }, HpChange.Drop);
        team.WeakGauge.ShowNoEffect();
        fight.Listener?.CompatibilityShown(team, AbilityCompatibility.None);
        team.HealDrained(drain);
        foreach (var note in Winners)
            note.SpecificSkillData.CheckAddCondition(AddCondition.RumbleWin);
        TriggerSisters();
        fight.Defences.ShowEffect();
        // Draws from the fight's generator even with a single loser, so removing this line would
        // shift all later random results.
        fight.Random.Pick(Losers).Say(BattleVoice.Hurt);
        fight.CheckFinish(DamageAttackType.UnisonRumble, team);
    }

    Hit StrikeEach(out long drained)
    {
        // Only a charge of the player's team matters to guards, no matter which team wins.
        bool isCharged = Players.Any(note => note.IsCharge);
        long damage = 0;
        long rates = 0;
        drained = 0;
        foreach (var loser in Losers)
        {
            // Each loser draws its own fluctuation, so the order of Losers decides who gets which
            // number.
            var hit = fight.Calculation.CaluculationRumbleDamage(this, loser, isCharged);
            // Skills correct the damage only, and the rate remains that of the formula.
            hit = hit with { Damage = fight.Attack.GetSkillCorrectionDamage(hit.Damage, Winners[0], loser, out long drain) };
            loser.SetRumbleStun();
            loser.SetRumbleDamageStatus(hit);
            loser.CheckHitDamageSkill();
            damage += hit.Damage;
            rates += hit.Rate;
            drained += drain;
        }
        // The team loses the sum of the damage but shows the average rate, in whole percent: 50
        // and 25 give 37.
        return new Hit(damage, rates / Losers.Count);
    }

    /// <summary>The sisters' gauges rise with every rumble, won or lost.</summary>
    void TriggerSisters()
    {
        // A loss counts as damage to the player's side, in addition to the gauge trigger below
        // that both results share.
        if (!IsPlayerWin)
        {
            fight.Sisters.CheckActiveSkillGauge(SisterGaugeUpTrigger.Damage);
            fight.Sisters.Raise(SisterSkillTrigger.AllyDamage, Players[0], Enemies[0]);
        }
        fight.Sisters.CheckActiveSkillGauge(SisterGaugeUpTrigger.RumbleWin);
        if (IsPlayerWin)
            fight.Sisters.AnswerEnemyStun(Enemies[0]);
    }

    void PlaceAgain()
    {
        if (IsPlayerWin && fight.Tutorial.IsPlaying)
            foreach (var note in Players.Concat(Enemies))
                note.IsTutorialPlay = true;
        foreach (var note in Winners)
        {
            // Only the player's winners trigger these passives, and they do so before they are
            // placed again.
            if (IsPlayerWin)
                note.TriggerPassives([ApplyType.EquipRumbleWin]);
            note.RumbleWinNote();
        }
        // Both group sizes are passed on because the push of a lost rumble depends on how far the
        // winners outnumber the losers.
        foreach (var note in Losers)
            note.RumbleLoseNote(Winners.Count, Losers.Count);
    }
}
