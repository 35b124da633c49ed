namespace VEM.Engine.Tests;

/// <summary>Records the signals and markers that it receives.</summary>
public sealed class Listener : Component, IMarkerReceiver
{
    public List<string> Heard { get; } = [];
    public Action? OnHit { get; set; }
    public Action? OnStep { get; set; }

    public void Hear(string word) => Heard.Add(word);

    public void Hit()
    {
        Hear("hit");
        OnHit?.Invoke();
    }

    public void OnNotify(Marker marker) => Hear(((Note)marker).Word);

    protected internal override void FixedUpdate() => OnStep?.Invoke();
}

public sealed class Note : Marker
{
    public string Word { get; set; } = "";
}
