using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>One side of a rumble: its units in strips, one above the other, and their sum.</summary>
public sealed class RumbleSide : Component
{
    const float Width = 1200;
    const float Height = 720;

    [FromTemplate]
    CutinPanel[] panels = [];

    [FromTemplate]
    RandomRumbleNum number = null!;

    /// <summary>Where the faces stand, from the middle of the side.</summary>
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

    /// <summary>Greys the losers: enemies wince, and characters fall back on their guard.</summary>
    public void Lose()
    {
        foreach (CutinPanel panel in panels)
        {
            panel.enemy.SetFacial(SkeletonFacialType.Damage);
            panel.enemy.SetSelectedColor(selected: false);
            panel.scene.Falter();
        }
    }

    void Frame(CutinPanel panel, int place, int count)
    {
        (float middle, float height, float seen) = CutinPanel.Share(Height, count - 1 - place, count);
        // In a tall strip the face stands high, so that her weapon is seen too.
        var face = new Vector2(FaceX, seen + Math.Max(0.3f * Height / count - 100, 10));
        panel.Frame(new Vector2(0, middle), new Vector2(Width, height), face, zoom: 1.05f - 0.06f * count);
    }
}
