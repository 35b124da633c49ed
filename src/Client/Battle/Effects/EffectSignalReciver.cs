namespace VEM.Battle;

/// <summary>What an effect's timeline calls, and what its markers report to.</summary>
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
