using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>One slot of the battlefield and the figure of its enemy.</summary>
[FromTemplate]
public sealed class EnemyFigure : BattleView
{
    const float BossScale = 1.5f;
    const float FadeSeconds = 0.2f;
    const float FlashSeconds = 0.3f;
    const float FallSeconds = 0.55f;
    const float Dimmed = 0.5f;

    /// <summary>How far a beaten enemy sinks while it can still be hit, as a fraction of its fall.</summary>
    const float ReelDepth = 0.42f;

    /// <summary>How far a beaten enemy sways up and down while it can still be hit, as a fraction of its fall.</summary>
    const float ReelSway = 0.05f;
    const float ReelSpeed = 3.2f;

    /// <summary>How far a further blow throws a beaten enemy up, as a fraction of its fall.</summary>
    const float Jolt = 0.24f;
    const float JoltSeconds = 0.35f;

    CharacterSkeletonObject character = null!;

    ZORBattleUnit unit = ZORBattleUnit.None;
    SKColor flash;
    float flashRemaining;
    float brightness = 1;
    float growth = 1;
    string idle = "wait";

    /// <summary>The falling animation of a beaten enemy that isn't lying on the ground yet.</summary>
    TrackEntry? reel;
    float reelSeconds;
    float joltRemaining;

    /// <summary>The note of the enemy; null while the slot is empty.</summary>
    public ZORBattleNote? Note { get; private set; }
    public bool IsDown { get; private set; }

    /// <summary>Whether the enemy is visible. It is faded out while another one acts.</summary>
    public bool IsPresent { get; set; } = true;
    public bool IsDimmed { get; set; }

    /// <summary>The opacity of the enemy, from 0 to 1. It turns white as it fades out.</summary>
    public float Visibility { get; private set; }

    public Vector3 Head => character.GetForcusCameraPostion(0);
    public Vector3 Body => character.BodyPart is null ? Place.Position : character.GetForcusCameraPostion(1);
    public Vector3 Legs => character.GetForcusCameraPostion(2);

    float Size => Note is { IsBoss: true } ? BossScale : 1;

    /// <summary>Shows the unit of a note. Normal enemies rise out of the ground.</summary>
    public void Enter(ZORBattleNote note)
    {
        Note = note;
        unit = note.UnitData;
        idle = "wait";
        IsDown = false;
        IsPresent = true;
        Visibility = 0;
        IsDimmed = false;
        brightness = 1;
        reel = null;
        growth = note.IsBoss ? 1 : 0;
        character.Object.SetActive(true);
        character.Show(unit, Assets);
        character.Place.LocalScale = new Vector3(Size, Size, 1);
        character.Place.LocalPosition = Vector3.Zero;
        if (note.IsBoss)
            character.Place.LocalPosition = character.GetBossPositionBorn();
        // Start the animation at a different time for each lane, so that enemies of the same kind don't move in step.
        character.BodyPart?.Update(note.LaneId * 0.53f);
    }

    public void Clear()
    {
        Note = null;
        character.Object.SetActive(false);
    }

    /// <summary>Lets the beaten enemy fall, and then shows the next unit of its lane, if there is one.</summary>
    public void Replace(ZORBattleNote note)
    {
        Fall();
        After(FallSeconds + FadeSeconds, () =>
        {
            if (IsDown && note.HasUnit && !note.Team.IsTeamDead)
                Enter(note);
            else if (IsDown)
                Clear();
        });
    }

    public void Strike() => Play("attack");

    public void Flinch()
    {
        Flash(UnitLooks.Hurt);
        Play("damage");
    }

    public void Flash(SKColor color) => (flash, flashRemaining) = (color, FlashSeconds);

    public void Transform(bool isTransformed)
    {
        idle = isTransformed && character.BodyPart?.Data?.FindAnimation("wait_1") is not null ? "wait_1" : "wait";
        if (!IsDown && reel is null)
            character.ChangeAnimation(idle, weapon: "");
    }

    /// <summary>
    /// Lets a beaten enemy sway between standing and lying, because it can still be hit. Each further blow throws it up a little.
    /// </summary>
    public void Reel()
    {
        if (IsDown || Note is null)
            return;
        if (reel is null)
            (reel, reelSeconds) = (Play("down", returns: false), 0);
        else
            joltRemaining = 1;
    }

    public void Fall()
    {
        if (IsDown || Note is null)
            return;
        if (reel is null)
            Play("down", returns: false);
        else
            reel.TimeScale = 1;
        IsDown = true;
        ZORBattleUnit fallen = unit;
        After(FallSeconds, () => IsPresent &= unit != fallen);
    }

    TrackEntry? Play(string animation, bool returns = true)
    {
        if (IsDown || reel is not null || character.BodyPart is not { } body || body.Data!.FindAnimation(animation) is null)
            return null;
        TrackEntry entry = body.State!.SetAnimation(0, animation, loop: false);
        if (returns)
            entry.Complete += _ => body.State.SetAnimation(0, idle, loop: true);
        return entry;
    }

    void Sway(TrackEntry fall)
    {
        reelSeconds += Clock.Delta;
        joltRemaining = Math.Max(joltRemaining - Clock.Delta / JoltSeconds, 0);
        float depth = ReelDepth + ReelSway * MathF.Sin(ReelSpeed * reelSeconds) - Jolt * joltRemaining;
        fall.TimeScale = 0;
        fall.TrackTime = Math.Min(reelSeconds, depth * fall.AnimationEnd);
    }

    protected override void Update()
    {
        if (Note is null)
            return;
        float step = Clock.Delta / FadeSeconds;
        Visibility = Math.Clamp(Visibility + (IsPresent ? step : -step), 0, 1);
        brightness = Math.Clamp(brightness + (IsDimmed ? -step : step), Dimmed, 1);
        flashRemaining = Math.Max(flashRemaining - Clock.Delta, 0);
        if (growth < 1)
        {
            growth = Math.Min(growth + step / 2, 1);
            float scale = Size * Easing.At(Ease.OutBack, growth);
            character.Place.LocalScale = new Vector3(scale, scale, 1);
        }
        character.Object.SetActive(Visibility > 0);
        if (character.BodyPart is not { } body)
            return;
        if (reel is { } fall && !IsDown)
            Sway(fall);
        float alpha = Visibility * (Note.IsStealth ? 0.55f : 1);
        character.SetSkeletonColor(new SKColorF(brightness, brightness, brightness, alpha));
        character.SetAddColor(
            flashRemaining > 0
                ? flash.WithAlpha((byte)(190 * flashRemaining / FlashSeconds))
                : SKColors.White.WithAlpha((byte)(255 * (1 - Visibility)))
        );
        body.TimeScale = Note.IsStun && !IsDown ? 0.5f : 1;
    }
}
