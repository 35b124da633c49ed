namespace VEM.Battle;

/// <summary>Plays a sound effect at moments of a timeline.</summary>
public sealed class EffectSeMarker : Marker
{
    string[] cues = [];

    /// <summary>A cue, or a series such as <c>SE_0006-0010</c>, from which a random one is played each time.</summary>
    [FromTemplate]
    public string Se
    {
        get => string.Join(' ', cues);
        set => cues = Read(value);
    }

    protected override void Pass(ClipPlayer player) => BattleSe.Play(cues[Chance.Random.Next(cues.Length)]);

    static string[] Read(string text)
    {
        if (text.IndexOf('-') is var dash && dash < 0)
            return [text];
        int first = int.Parse(text.AsSpan(dash - 4, 4)),
            last = int.Parse(text.AsSpan(dash + 1));
        return [.. Enumerable.Range(first, last - first + 1).Select(number => $"{text[..(dash - 4)]}{number:D4}")];
    }
}
