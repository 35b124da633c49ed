using System.Numerics;

namespace VEM.Engine;

/// <summary>
/// Animates values. Every animation belongs to a scene object: it pauses while the object is hidden and ends with it. It doesn't change
/// anything before its first frame.
/// </summary>
public sealed class MotionPlayer
{
    readonly List<Tween> tweens = [];

    /// <summary>Removed ones are null until the next update closes the gaps.</summary>
    readonly List<IAnimated?> animated = [];

    public void Add(IAnimated mover) => animated.Add(mover);

    public void Remove(IAnimated mover)
    {
        int place = animated.IndexOf(mover);
        if (place >= 0)
            animated[place] = null;
    }

    public void Play(SceneObject owner, float from, float to, TweenSettings settings, Action<float> apply) =>
        tweens.Add(new Tween(owner, settings, part => apply(from + (to - from) * part)));

    public void Play(SceneObject owner, Vector2 from, Vector2 to, TweenSettings settings, Action<Vector2> apply) =>
        tweens.Add(new Tween(owner, settings, part => apply(from + (to - from) * part)));

    public void Play(SceneObject owner, Vector3 from, Vector3 to, TweenSettings settings, Action<Vector3> apply) =>
        tweens.Add(new Tween(owner, settings, part => apply(from + (to - from) * part)));

    /// <summary>Shakes an object by up to the given amounts. It ends at its original position.</summary>
    public void Shake(SceneObject owner, Vector2 amount, bool local, TweenSettings settings)
    {
        Vector3? rest = null;
        var random = new Random(owner.GetHashCode());
        tweens.Add(new Tween(owner, settings with { Ease = Ease.Linear }, part =>
            {
                rest ??= local ? owner.Place.LocalPosition : owner.Place.Position;
                float left = part >= 1 ? 0 : 1 - part;
                Vector3 off = new(Throw(random) * amount.X * left, Throw(random) * amount.Y * left, 0);
                if (local)
                    owner.Place.LocalPosition = rest.Value + off;
                else
                    owner.Place.Position = rest.Value + off;
            }));
    }

    static float Throw(Random random) => random.NextSingle() * 2 - 1;

    /// <summary>Stops all animations of an object at their current values. Their completions are not called.</summary>
    public void Stop(SceneObject owner)
    {
        foreach (Tween tween in tweens)
        {
            if (tween.Owner == owner)
                tween.IsOver = true;
        }
    }

    public void StopAll()
    {
        foreach (Tween tween in tweens)
            tween.IsOver = true;
    }

    internal void Update(float gameSeconds, float realSeconds)
    {
        UpdateTweens(gameSeconds, realSeconds);
        UpdateAnimated(gameSeconds, realSeconds);
    }

    void UpdateTweens(float gameSeconds, float realSeconds)
    {
        int count = tweens.Count;
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            Tween tween = tweens[i];
            try
            {
                tween.Update(tween.RealTime ? realSeconds : gameSeconds);
            }
            catch (Exception error)
            {
                tween.IsOver = true;
                GameLoop.Current.Report(error);
            }
            if (!tween.IsOver)
                tweens[kept++] = tween;
        }
        // Completions may have added new animations after the old ones.
        tweens.RemoveRange(kept, count - kept);
    }

    // Handlers of an animation's events may show and hide other objects, and may fail.
    void UpdateAnimated(float gameSeconds, float realSeconds)
    {
        int count = animated.Count;
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            if (animated[i] is not { } mover)
                continue;
            animated[i] = null;
            animated[kept++] = mover;
            try
            {
                mover.Advance(gameSeconds, realSeconds);
            }
            catch (Exception error)
            {
                GameLoop.Current.Report(error);
            }
        }
        animated.RemoveRange(kept, count - kept);
    }

    sealed class Tween(SceneObject owner, TweenSettings settings, Action<float> apply)
    {
        const float Rounding = 0.001f;

        double elapsed = -settings.Delay;
        bool wasShown;

        public SceneObject Owner => owner;
        public bool RealTime => settings.RealTime;
        public bool IsOver { get; set; }

        public void Update(float seconds)
        {
            if (owner.IsDestroyed)
                IsOver = true;
            // "Move, wait, hide" with equal times hides the object just before the last step. That must not be left for the next time it is
            // shown.
            bool isLastStep = wasShown && settings.Loop == TweenLoop.None && elapsed + seconds >= settings.Time - Rounding;
            wasShown = owner.IsActive;
            if (IsOver || (!wasShown && !isLastStep))
                return;
            elapsed = wasShown ? elapsed + seconds : settings.Time;
            if (elapsed < 0)
                return;
            bool ends = settings.Loop == TweenLoop.None && elapsed >= settings.Time;
            apply(ends ? Easing.At(settings.Ease, 1) : Easing.At(settings.Ease, Part()));
            if (!ends)
                return;
            IsOver = true;
            settings.OnComplete?.Invoke();
        }

        float Part()
        {
            if (settings.Time <= 0)
                return 1;
            double rounds = elapsed / settings.Time;
            return (float)(
                settings.Loop switch
                {
                    TweenLoop.Loop => rounds - Math.Floor(rounds),
                    TweenLoop.PingPong => 1 - Math.Abs(rounds % 2 - 1),
                    _ => rounds,
                }
            );
        }
    }
}
