namespace VEM.Character;

/// <summary>The skills that the popup explains. Of the given skills, only EX skills and special skills are used.</summary>
public sealed class PopupSkillDetailModel(IEnumerable<SkillModel> skills, string closeSe = Se.Cancel) : ReadingPopupModel(closeSe)
{
    public IReadOnlyList<SkillModel> Skills { get; } = [.. skills.Where(skill => skill.Type is SkillKind.Ex or SkillKind.Sp)];
}

/// <summary>One block for each skill, side by side. The size of the window depends on the blocks.</summary>
[FromTemplate]
public sealed class PopupSkillDetailView : ScrollingPopupView
{
    [FromTemplate]
    Template itemBase = null!;

    HorizontalLayout itemRoot = null!;
    SceneObject noSkill = null!;

    /// <summary>The maximum width of all blocks together. If they are wider, they are scaled down.</summary>
    [FromTemplate]
    float widest;

    public override Task UpdateView(IModel model)
    {
        IReadOnlyList<SkillModel> skills = ((PopupSkillDetailModel)model).Skills;
        foreach ((int number, SkillModel skill) in skills.Index())
            itemBase.Instantiate<SkillBlockView>(itemRoot.Object).UpdateView(skill, number);
        noSkill.SetActive(skills.Count == 0);
        if (skills.Count > 0)
            FitWindow([.. itemRoot.Object.Children.Select(block => block.Place.Size)]);
        return base.UpdateView(model);
    }

    void FitWindow(Vector2[] blocks)
    {
        var whole = new Vector2(blocks.Sum(size => size.X + itemRoot.Spacing) - itemRoot.Spacing, blocks.Max(size => size.Y));
        float scale = Math.Min(1, widest / whole.X);
        window.Place.Size += whole * scale - itemRoot.Place.Size;
        itemRoot.Place.LocalScale = new Vector3(scale);
    }
}

/// <summary>Explains what EX skills do, and what they cost.</summary>
public sealed class PopupSkillDetailPresenter()
    : PopupPresenterBase<PopupSkillDetailModel, PopupSkillDetailView>("Assets/Prefabs/Popup/Preaparation/Chara/PopupSkillDetail.prefab");
