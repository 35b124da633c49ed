namespace VEM.Battle;

/// <summary>The cut-in of a unison. Its members appear one after the other, side by side, with the leader in the middle.</summary>
[FromTemplate]
public sealed class EffectUnisonCutin : Cutin
{
    const float Width = 1280;
    const float Height = 960;
    const float Slope = 0.17f;

    static readonly string[] animations = ["cut_2", "cut_4", "cut_4", "cut_3", "cut_3"];

    /// <summary>The members from left to right. Member 0 is the leader.</summary>
    static readonly int[] order = [3, 1, 0, 2, 4];

    CutinPanel[] panels = [];

    public Task PlayCutin(IReadOnlyList<(CutinArt Art, bool ModeChange)> members)
    {
        int[] row = [.. order.Where(member => member < members.Count)];
        for (int i = 0; i < panels.Length; i++)
        {
            panels[i].Object.SetActive(i < members.Count);
            if (i >= members.Count)
                continue;
            (float middle, float width, float seen) = CutinPanel.Share(Width, Array.IndexOf(row, i), row.Length);
            // The panels are slanted, so the outer figures are moved up or down to be level with the others.
            var face = new Vector2(seen, 110 + Slope * (middle + seen));
            panels[i].Frame(new Vector2(middle, 0), new Vector2(width, Height), face, zoom: 1.04f - 0.05f * row.Length);
            panels[i].scene.Dress(members[i].Art);
            panels[i].scene.Act(members[i].Art.Ex, animations[i], members[i].ModeChange);
        }
        return Show(members.Count == panels.Length ? "Full" : "Unison");
    }
}
