namespace VEM.Character;

/// <summary>The rows of the EX skills of a character or an enemy. Together they are one button.</summary>
[FromTemplate]
public sealed class CharaSkillView : Component
{
    CharaSkillElementView[] elements = [];
    ButtonWrapper btn = null!;

    public int RowCount => elements.Length;
    public Observable<Unit> OnBtnClick => btn.OnClick.TakeUntil(Gone);

    /// <summary>Shows the skills. Empty slots, and skills for which the template has no row, are left out.</summary>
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
