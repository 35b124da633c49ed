using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>One team in a rumble: its units in strips, one above the other, and their total attack.</summary>
[FromTemplate]
public sealed class RumbleSide : Component
{
    const float Width = 1200;
    const float Height = 720;

    CutinPanel[] panels = [];
    RandomRumbleNum number = null!;

    /// <summary>The horizontal position of the faces, from the middle of the team's half.</summary>
    public float FaceX { get; set; }

    public void Show(IReadOnlyList<ZORBattleNote> notes, int attack, BattleCutins cutins)
    {
        number.SetAttackValueText(attack);
        for (int i = 0; i < panels.Length; i++)
        {
            panels[i].Object.SetActive(i < notes.Count);
            if (i >= notes.Count)
                continue;
            Frame(panels[i], i, notes.Count);
            CutinArt art = cutins.manager.ArtOf(notes[i].UnitData.IllustId);
            if (art.Ex is null)
            {
                panels[i].enemy.Present(cutins.BodyOf(notes[i]));
                continue;
            }
            panels[i].scene.Dress(art);
            panels[i].scene.Act(art.Ex, "cut_5", BattleCutins.IsTransformed(notes[i]));
        }
    }

    /// <summary>Greys out the losers. Enemies wince, and characters return to their guard pose.</summary>
    public void Lose()
    {
        foreach (CutinPanel panel in panels)
        {
            panel.enemy.SetFacial(SkeletonFacialType.Damage);
            panel.enemy.SetSelectedColor(selected: false);
            panel.scene.GreyOut();
        }
    }

    void Frame(CutinPanel panel, int place, int count)
    {
        (float middle, float height, float seen) = CutinPanel.Share(Height, count - 1 - place, count);
        // In a tall strip the face is near the top, so that the weapon is visible too.
        var face = new Vector2(FaceX, seen + Math.Max(0.3f * Height / count - 100, 10));
        panel.Frame(new Vector2(0, middle), new Vector2(Width, height), face, zoom: 1.05f - 0.06f * count);
    }
}
