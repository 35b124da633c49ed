namespace VEM.Battle;

/// <summary>Gives a moment of an effect its weight.</summary>
public sealed class EffectImpactMarker : Marker
{
    /// <summary>How far the picture shakes, in units of the stage.</summary>
    public float Shake { get; set; }

    /// <summary>The real seconds for which the battle all but stands still.</summary>
    public float HitStop { get; set; }

    protected override void Pass(ClipPlayer player) => Object.GetInParents<EffectSignalReciver>()?.Impact(this);
}
