using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Plays the effects of attacks and skills, and passes their signals on to the rules in the same frame.</summary>
public sealed class ZORBattleAttackView : BattleView, IBattleListener
{
    /// <summary>The clip of a normal attack during which an EX skill can be picked. The battle waits meanwhile.</summary>
    public const string OfferClip = "Offer";

    /// <summary>How long the cut-in of a normal attack is still visible after the start of its effect.</summary>
    const float CutinTail = 0.2f;

    static readonly SKColor fieldInShade = new(120, 120, 150);
    static readonly Vector2 struckEnemy = new(0, 90);
    static readonly Vector2 enemiesBesideLanes = new(200, 90);
    static readonly Vector2 cards = new(42, -190);

    [FromTemplate]
    BattleCameraWork cameraWork = null!;

    [FromTemplate]
    ZORBattleFinish finish = null!;

    [FromTemplate]
    SceneObject effectRoot = null!;

    /// <summary>The effects of the current attacks, the latest last.</summary>
    readonly List<EffectAttackBase> attacks = [];

    EffectAttackBase? weakGaugeBarrierEffect;
    EffectAttackBase? normalAttack;
    bool tutorialWait;

    /// <summary>Returns where effects on a whole team are shown.</summary>
    public Vector2 MiddleOf(ZORBattleTeam team) =>
        team.IsPlayer ? cards
        : attacks.Count > 0 ? struckEnemy
        : enemiesBesideLanes;

    protected internal override Task Prepare() =>
        Task.WhenAll(EffectManager.AttacksOf(SetUp).Concat(EffectManager.Flashes).Distinct().Select(Preload));

    /// <summary>
    /// Creates an effect once while loading. The first instance reads the template and its pictures, which would take too long during an
    /// attack.
    /// </summary>
    async Task Preload(string path)
    {
        if (await Assets.Load<Template>(path) is { } template && !IsDestroyed)
            template.Instantiate(effectRoot, active: false).DestroyNow();
    }

    public void NormalAttackEffect(NormalBlow attack, EffectSignals signals)
    {
        (ZORBattleUnit unit, bool isPlayer) = (attack.Attacker.UnitData, attack.Attacker.IsPlayer);
        cameraWork.Play(BattleCameraWork.NormalClip(unit.AttackKind, isPlayer));
        if (Strike(EffectManager.NormalAttack(unit.AttrType, unit.AttackKind, isPlayer), isPlayer, signals) is not { } effect)
            return;
        Aim(normalAttack = effect, attack.Target);
        if (attack.IsCritical)
            effect.SetHitEffect(0);
        if (isPlayer && attack.CanSkill)
            effect.Clip = OfferClip;
        effect.Play();
    }

    public void ExSkillEffect(ExSkillUse use, EffectSignals signals)
    {
        string name = use.Skill.effect_id_main ?? "";
        if (Strike(EffectManager.PathOf(name), use.User.IsPlayer, signals) is not { } effect)
            return;
        Aim(effect, use.Target);
        if (!use.User.IsPlayer && !name.Contains("_e"))
            effect.Place.LocalScale = new Vector3(-1, 1, 1);
        if (effect.IsForTeam)
            Screen.panels.ShowCards(isShown: true);
        if (use.Slot > 0 || use.IsBurst)
            effect.SetHitEffect(0);
        effect.Play();
    }

    public void UnisonEffect(ZORBattleNote leader, int unitCount, EffectSignals signals)
    {
        BattleSounds.Say(leader, (int)SoundData.Voice.UnisonAttackEffect);
        if (Strike(EffectManager.Unison(leader.UnitData.AttrType, leader.IsPlayer), leader.IsPlayer, signals) is not { } effect)
            return;
        effect.AimAt(leader.IsPlayer ? Vector2.Zero : cards - struckEnemy);
        effect.SetHitEffect(
            unitCount switch
            {
                ZORBattleTeam.LaneCount => 0,
                >= 3 => 1,
                _ => 2,
            }
        );
        effect.Play();
    }

    public void RumbleEffect(Rumble rumble, EffectSignals signals) =>
        Strike(EffectManager.Rumble(rumble.IsPlayerWin), rumble.IsPlayerWin, signals)?.Play();

    public void TimeUpEffect(EffectSignals signals) => Strike(EffectManager.TimeUp, isPlayer: true, signals)?.Play();

    /// <summary>
    /// Sets whether the current or the next normal attack stops as soon as its cut-in is over. A stopped attack sends no signals.
    /// </summary>
    public void SetTutorialWait(bool wait)
    {
        tutorialWait = wait;
        if (wait || normalAttack is not { IsPaused: true })
            return;
        normalAttack.Object.ResumeAll();
        cameraWork.Hold(false);
    }

    public void DefenceShown(ZORBattleTeam team, string effectName) => Flash(EffectManager.PathOf(effectName), MiddleOf(team));

    public void BombExploded(ZORBattleNote note) => Flash(EffectManager.Bomb, Screen.PointOf(note));

    public void WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change)
    {
        if (change == WeakGaugeChange.Broken)
            Flash(EffectManager.WeakGaugeBroken, MiddleOf(Fight.Enemy));
        else if ((change is WeakGaugeChange.Worn or WeakGaugeChange.Held) && weakGaugeBarrierEffect is not { IsPlaying: true })
            weakGaugeBarrierEffect = Flash(EffectManager.WeakGaugeHeld, MiddleOf(Fight.Enemy));
    }

    void Aim(EffectAttackBase effect, ZORBattleNote target) =>
        effect.AimAt(target.IsPlayer ? Screen.PointOf(target) - struckEnemy : default);

    /// <summary>Prepares an effect that the rules wait for. If it is missing, the battle continues without it.</summary>
    EffectAttackBase? Strike(string path, bool isPlayer, EffectSignals signals)
    {
        if (Make(path, struckEnemy) is not { } effect)
        {
            After(0, signals.End);
            return null;
        }
        attacks.Add(effect);
        effect.Signals.OnCamera += anim => cameraWork.Play(BattleCameraWork.ExClip(anim, isPlayer));
        effect.Signals.OnDamage += signals.Damage;
        effect.Signals.OnInterrpt += signals.Next;
        effect.OnEffectEnded += () =>
        {
            attacks.Remove(effect);
            signals.End();
        };
        return effect;
    }

    EffectAttackBase? Flash(string path, Vector2 at)
    {
        EffectAttackBase? effect = Make(path, at);
        effect?.Play();
        return effect;
    }

    EffectAttackBase? Make(string path, Vector2 at)
    {
        if (Assets.Get<Template>(path)?.Instantiate<EffectAttackBase>(effectRoot) is not { } effect)
            return null;
        effect.Place.AnchoredPosition = at;
        effect.Signals.OnImpact += cameraWork.Impact;
        return effect;
    }

    protected override void LateUpdate()
    {
        if (!IsBound)
            return;
        if (tutorialWait && normalAttack is { IsPlaying: true, Time: >= CutinTail })
        {
            normalAttack.Object.PauseAll();
            cameraWork.Hold(true);
        }
        effectRoot.Place.AnchoredPosition = cameraWork.Offset;
        EffectAttackBase? latest = attacks.Count > 0 ? attacks[^1] : null;
        StageLight.On(Screen.battleBg).Color = finish.Light ?? latest?.Ground ?? SKColors.White;
        StageLight.On(Screen.enemyView).Color = latest is { IsForTeam: true } ? fieldInShade : SKColors.White;
    }
}
