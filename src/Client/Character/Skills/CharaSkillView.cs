namespace VEM.Character;

/// <summary>The rows of somebody's EX skills, which are one button together.</summary>
[FromTemplate]
public sealed class CharaSkillView : Component
{
    CharaSkillElementView[] elements = [];
    ButtonWrapper btn = null!;

    public int RowCount => elements.Length;
    public Observable<Unit> OnBtnClick => btn.OnClick.TakeUntil(Gone);

    /// <summary>An empty slot has no row, and neither has a skill beyond the template's rows.</summary>
    public void UpdateSkills(IReadOnlyList<SkillModel> skills)
    {
        btn.Initialize();
        foreach ((int slot, CharaSkillElementView row) in elements.Index())
        {
            bool isThere = slot < skills.Count && skills[slot].Type != SkillKind.None;
            row.Object.SetActive(isThere);
            if (isThere)
                row.UpdateView(skills[slot]);
        }
    }
}
