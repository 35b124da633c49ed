namespace VEM.Battle;

/// <summary>Adds shaking and a hit-stop to a moment of an effect.</summary>
public sealed class EffectImpactMarker : Marker
{
    /// <summary>How far the picture shakes, in stage units.</summary>
    public float Shake { get; set; }

    /// <summary>How long the battle nearly stops, in real seconds.</summary>
    public float HitStop { get; set; }

    protected override void Pass(ClipPlayer player) => Object.GetInParents<EffectSignalReciver>()?.Impact(this);
}
