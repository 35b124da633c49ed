namespace VEM.Quest;

/// <summary>
/// The panels with an enemy's EX skills, special skills and characteristics. Each is as high as its content. A panel of skills is hidden if
/// the enemy has none.
/// </summary>
[FromTemplate]
public sealed class PopupEnemySkillView : Component
{
    VerticalLayout column = null!;
    CharaSkillView skills = null!;
    ButtonWrapper spSkillButton = null!;
    SceneObject skillViewRoot = null!;

    [FromTemplate]
    Template skillViewBase = null!;

    Place rest = null!;
    ButtonWrapper characteristicBtn = null!;
    VEMTextLabel characteristicDetail = null!;

    /// <summary>The note that is shown if there are no characteristics.</summary>
    SceneObject none = null!;

    VEMTextLabel noneText = null!;

    /// <summary>The space below the text of the characteristics.</summary>
    const float Air = 14;

    /// <summary>The height of a panel without its rows.</summary>
    [FromTemplate]
    float plateFrame;

    [FromTemplate]
    float rowHeight;

    /// <summary>The height that remains below the panels.</summary>
    public float Spare { get; private set; }

    public Observable<Unit> OnClickSkills => skills.OnBtnClick;
    public Observable<Unit> OnClickSpSkills => spSkillButton.OnClick.TakeUntil(Gone);
    public Observable<Unit> OnClickCharacteristics => characteristicBtn.OnClick.TakeUntil(Gone);

    public void UpdateView(SkillModel[] exSkills, SkillModel[] spSkills, string characteristics)
    {
        skills.UpdateSkills(exSkills);
        foreach (SkillModel skill in spSkills)
            skillViewBase.Instantiate<CharaSpSkillElementView>(skillViewRoot).UpdateView(skill);
        float taken = Fit(skills.Object, Math.Min(exSkills.Length, skills.RowCount)) + Fit(spSkillButton.Object, spSkills.Length);
        float room = column.Place.Size.Y - taken;
        characteristicDetail.SetText(characteristics);
        rest.Size = rest.Size with
        {
            Y = characteristics.Length > 0 ? Math.Min(room, plateFrame + characteristicDetail.GetPreferredHeight() + Air) : room,
        };
        Spare = room - rest.Size.Y;
        characteristicBtn.Object.SetActive(characteristics.Length > 0);
        none.SetActive(characteristics.Length == 0);
        noneText.SetText(taken > 0 ? "アビリティはありません" : "スキル・アビリティはありません");
    }

    /// <returns>The height that the panel needs; 0 if it is hidden.</returns>
    float Fit(SceneObject plate, int rows)
    {
        plate.SetActive(rows > 0);
        plate.Place.Size = plate.Place.Size with { Y = plateFrame + rows * rowHeight };
        return rows > 0 ? plate.Place.Size.Y + column.Spacing : 0;
    }
}
