namespace VEM.Character;

/// <summary>Celebrates raised EX skills. Each appears beside the character.</summary>
[FromTemplate]
public sealed class ExSkillStlengthnAnim : Celebration
{
    SceneObject[] skillIconRoots = [];
    SkillIconView[] icons = [];
    VEMTextLabel[] levels = [];
    VEMTextLabel[] names = [];

    public void UpdateView(IReadOnlyList<SkillModel> raised)
    {
        foreach ((int slot, SceneObject root) in skillIconRoots.Index())
        {
            root.SetActive(slot < raised.Count);
            if (slot >= raised.Count)
                continue;
            icons[slot].UpdateView(raised[slot]);
            names[slot].SetText(raised[slot].Name);
            levels[slot].SetText($"LV{raised[slot].Lv}");
        }
    }
}
