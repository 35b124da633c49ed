namespace VEM.Battle;

/// <summary>Plays a sound effect at moments of a timeline.</summary>
public sealed class EffectSeMarker : Marker
{
    [FromTemplate]
    public string Se { get; set; } = null!;

    protected override void Pass(ClipPlayer player) => BattleSe.Play(Se);
}
