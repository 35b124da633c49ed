namespace VEM.Battle;

/// <summary>Receives the calls of an effect's timeline and of its markers, and raises them as events.</summary>
public sealed class EffectSignalReciver : Component
{
    public event Action? OnDamage;
    public event Action? OnInterrpt;
    public event Action<string>? OnCamera;
    public event Action<EffectImpactMarker>? OnImpact;

    public void OnSginalDamage() => OnDamage?.Invoke();

    public void OnSignalInterrpt() => OnInterrpt?.Invoke();

    public void CameraAnimation(string anim) => OnCamera?.Invoke(anim);

    public void Impact(EffectImpactMarker marker) => OnImpact?.Invoke(marker);
}
